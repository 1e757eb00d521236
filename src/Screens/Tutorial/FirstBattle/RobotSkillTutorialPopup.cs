/*
 * Teaches the skill control by laying a button over the use-skill stick and passing presses on to
 * it. The stick is looked up once, on creation; while the popup is active the button is tied to it
 * and follows its place. A click, or the loss of the stick, ends the lesson.
 */
namespace Screens;

/// <summary>Shows the robot's skill. The press that ends the lesson uses it.</summary>
public sealed class RobotSkillTutorialPopup() : ControlLessonPopup("skill")
{
    /// <summary>Lies over the skill's own button, and works that.</summary>
    TranslatingButton useSkillButton = null!;

    TouchJoystick? joystick;

    public static SceneObject Build()
    {
        var lesson = new RobotSkillTutorialPopup();
        var spot = Ui.Spot(Ui.Shades(), Keycaps.ForHands(Keycaps.Letter(Key.Q), Keycaps.Letter("LT"))).As(out lesson.useSkillButton)
            .With(new ButtonKeys { Keys = [Key.Q, Key.PadLeftTrigger] });
        spot.Require<TapHint>().Explain("guide.skill");
        var popup = Ui.Overlay(PopupType.RobotSkillTutorialPopup, Ui.Box("Pictures").Stretched().Holding(spot), lesson).Dimming(0)
            .With(new PopupZoom());
        popup.Require<FocusScope>().HearsBusyHands = true;
        return popup;
    }

    protected override void OnCreated() => joystick = ControlsManager.FindStick(PlayerControlsType.UseSkill);

    protected override void OnActivated()
    {
        base.OnActivated();
        ReportStep();
        if (joystick is not null) useSkillButton.SetTargetButton(new TouchJoystickWrapper(joystick));
        useSkillButton.Clicked.Add(Finish);
    }

    protected override void OnDeactivated()
    {
        ReportStep();
        useSkillButton.SetTargetButton(null);
        // Activation adds Finish anew, so a handler left here would run it twice per click.
        useSkillButton.Clicked.RemoveAll();
    }

    protected override void OnFrame(float dt)
    {
        // A stick that is missing, gone or not running cannot take the press, so the lesson ends
        // rather than wait for it.
        if (joystick.Live() is not { IsRunning: true }) Finish();
        base.OnFrame(dt);
    }

    protected override void OnLateFrame(float dt)
    {
        if (joystick.IsLive()) useSkillButton.UiRect.LayOver(joystick.UiRect);
    }
}
