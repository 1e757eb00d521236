namespace Screens;

/// <summary>Points a newcomer at one button of its screen at a time, each time the screen opens.</summary>
public abstract class ScreenTutorialController : Script
{
    public SingleSpotTouchBlocker TouchBlocker = null!;

    /// <summary>The step that opening the screen completes.</summary>
    public string AppearTutorialAction = "";

    /// <summary>As it was when the screen was made.</summary>
    protected bool IsTutorial { get; private set; }

    /// <summary>
    /// A newcomer buys one level and fights on. All guides judge by the same level, or two of them would send the player back and forth.
    /// </summary>
    protected static bool ShouldUpgradeRobot
    {
        get
        {
            var vehicles = ServiceLocator.GetManager<VehicleManager>();
            return VehicleManager.Robots.GetGlobalLevel() < 2
                && vehicles.CanUpgradeRobot(vehicles.GetSelectedRobot());
        }
    }

    protected abstract Button TargetButton { get; }

    public void UpdateTargetButton()
    {
        TouchBlocker.Object.Active = true;
        TouchBlocker.SetButton(TargetButton);
        TouchBlocker.StartFollowing();
    }

    public void DisableTutorialController() => TouchBlocker.Object.Active = false;

    protected override void OnCreated() => IsTutorial = CurrentRun.IsTutorial;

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
}
