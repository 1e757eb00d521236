namespace Screens;

/// <summary>The screen of the chest state. All that is seen belongs to the garage's <see cref="RobotWonStage"/>.</summary>
public sealed class ChestScreen : GUIScreen
{
    public static SceneObject Build() => Ui.Screen(ScreenType.Chest, Ui.Box(), new ChestScreen());

    public override void AndroidBackButtonPressed() => Objects.First<RobotWonStage>()?.CloseScreen();

    protected override void OnActivated() => NotificationService.RequestPermissionUnlessSwitchedOff().Forget();
}
