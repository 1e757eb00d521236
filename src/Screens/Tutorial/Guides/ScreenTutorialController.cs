namespace Screens;

/// <summary>Points a newcomer at one button of its screen at a time, each time the screen opens.</summary>
public abstract class ScreenTutorialController(SingleSpotTouchBlocker touchBlocker) : Script
{
    /// <summary>The step that opening the screen completes.</summary>
    public virtual string AppearTutorialAction => "";

    protected SingleSpotTouchBlocker TouchBlocker => touchBlocker;

    /// <summary>As it was when the screen was made.</summary>
    protected bool IsTutorial { get; private set; }

    /// <summary>
    /// A newcomer buys one level and fights on. All guides judge by the same level, or two of them would send the player back and forth.
    /// </summary>
    protected static bool ShouldUpgradeRobot =>
        new RobotStanding(ServiceLocator.GetManager<VehicleManager>().GetSelectedRobot()) is { Level: 1, CanPayLevel: true };

    protected abstract Button TargetButton { get; }

    public void UpdateTargetButton()
    {
        touchBlocker.Object.Active = true;
        touchBlocker.SetButton(TargetButton);
        touchBlocker.StartFollowing();
    }

    protected override void OnCreated() => IsTutorial = PlayerProgress.IsTutorial;

    protected override void OnActivated()
    {
        if (!IsTutorial)
        {
            DisableTutorialController();
            return;
        }
        Report(AppearTutorialAction);
        UpdateTargetButton();
    }

    protected static void Report(string step) => ServiceLocator.GetManager<TutorialManager>().TriggerActionCompleted(step);

    void DisableTutorialController() => touchBlocker.Object.Active = false;
}
