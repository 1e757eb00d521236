namespace Game;

/// <summary>The step from the map into a battle. Nothing is spent unless the battle can begin.</summary>
public static class Departure
{
    public const int EnergyCost = 5;

    /// <param name="robot">Rocky goes instead of one that is locked.</param>
    /// <param name="energyCost">With less, the player is offered more instead.</param>
    public static void Try(LandsData land, RobotNameType robot, bool isMadness, int energyCost)
    {
        var application = ServiceLocator.GetManager<ApplicationManager>();
        if (application.CurrentGameState == GameState.Game) return;
        CurrentRun.Controller.SetRobot(ServiceLocator.GetManager<VehicleManager>().IsRobotUnlocked(robot) ? robot : RobotNameType.Rocky);

        UIEffectManager.PlayClickDefaultButtonEffects();

        bool isRandom = land.LandVisual.LandType == LandType.Random;
        string? location = isRandom
            ? ServiceLocator.GetManager<LandsManager>().GetRandomLocationId(CurrentRun.Record.LocationId)
            : land.LocationId;
        if (!application.CanSwitchToLocation(location) || !Till.TryPay(Price.Energy(energyCost))) return;

        application.CurrentGameState = GameState.Game;
        (CurrentRun.Record.MadnessMode, CurrentRun.Controller.IsRandomLocation) = (isMadness, isRandom);
        CurrentRun.Controller.MarkAsDirty();
        application.SwitchToLocation(location, needResetLevelData: true).Forget();
    }
}
