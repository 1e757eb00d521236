namespace Screens;

/// <summary>The step from the lobby into a battle. Nothing is spent unless the battle can begin.</summary>
public static class Departure
{
    public const int EnergyCost = 5;

    /// <param name="robot">Rocky goes instead of one that is locked.</param>
    /// <param name="energyCost">With less, the player is offered more instead.</param>
    public static void Try(LandsData land, RobotNameType robot, bool isMadness, int energyCost)
    {
        var application = ServiceLocator.GetManager<ApplicationManager>();
        if (application.CurrentGameState == GameState.Game) return;
        ChooseRobot(robot);

        UIEffectManager.PlayClickDefaultButtonEffects();

        bool isRandom = land.LandVisual.LandType == LandType.Random;
        string? location = isRandom
            ? ServiceLocator.GetManager<LandsManager>().GetRandomLocationId(CurrentRun.Record.LocationId)
            : land.LocationId;
        if (!application.CanSwitchToLocation(location) || !Till.TryPay(Price.Energy(energyCost))) return;

        Go(location, isMadness, isRandom).Forget();
    }

    /// <summary>
    /// The attempt is spent when the battle stands, and saved together with it: it is not lost if the game closes or fails on the way
    /// there, nor won back if it closes right afterwards.
    /// </summary>
    public static async Task TryEscort(int missionIndex)
    {
        var application = ServiceLocator.GetManager<ApplicationManager>();
        if (application.CurrentGameState == GameState.Game) return;
        var attempts = PlayerProfile.GetModelController<EscortModeProgressionModelController>();
        attempts.UpdateAttempts();
        if (attempts.RemainingAttempts == 0)
        {
            GUIManager.ShowRefusal(Texts.Translate("escort.noAttempts"));
            return;
        }

        UIEffectManager.PlayClickDefaultButtonEffects();
        var escort = ServiceLocator.GetManager<EscortModeManager>();
        string location = escort.GetMission(missionIndex).LocationId;
        if (!application.CanSwitchToLocation(location)) return;

        // A battle that was left belongs to another mission.
        CurrentRun.Controller.ClearLevelData();
        escort.SelectedMissionIndex = missionIndex;
        ChooseRobot(ServiceLocator.GetManager<VehicleManager>().GetSelectedRobot());
        if (!await Go(location, isMadness: false, isRandom: false)) return;
        attempts.UseAttempt();
        Objects.First<LevelSaver>()?.Save();
        PlayerProfile.SaveSoon();
    }

    static void ChooseRobot(RobotNameType robot) => CurrentRun.Controller.SetRobot(
        ServiceLocator.GetManager<VehicleManager>().IsRobotUnlocked(robot) ? robot : RobotNameType.Rocky);

    static Task<bool> Go(string? location, bool isMadness, bool isRandom)
    {
        var application = ServiceLocator.GetManager<ApplicationManager>();
        application.CurrentGameState = GameState.Game;
        CurrentRun.Record.MadnessMode = isMadness;
        CurrentRun.Controller.IsRandomLocation = isRandom;
        CurrentRun.Controller.MarkAsDirty();
        return application.SwitchToLocation(location, needResetLevelData: true);
    }
}
