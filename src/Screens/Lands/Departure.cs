namespace Screens;

/// <summary>
/// The step from the lobby into a battle. The equipped robot goes, whichever the garage shows. The price is taken when the battle stands,
/// and saved together with it: it is not lost if the game closes or fails on the way there, nor won back if it closes right afterwards.
/// </summary>
public static class Departure
{
    public const int EnergyCost = 5;

    static ApplicationManager Application => ServiceLocator.GetManager<ApplicationManager>();

    /// <param name="energyCost">With less, the player is offered more instead.</param>
    public static async Task Try(Land land, bool isMadness, int energyCost)
    {
        if (Navigation.State == GameState.Game) return;

        bool isRandom = land.LandVisual.LandType == LandType.Random;
        string? location = isRandom
            ? ServiceLocator.GetManager<LandsManager>().GetRandomLocationId(CurrentRun.Record.LocationId)
            : land.LocationId;
        var price = Price.Energy(energyCost);
        if (!Application.CanSwitchToLocation(location) || !Till.CanPayOrTell(price)) return;

        await Go(location, isMadness, isRandom, pay: () => Till.TryPay(price));
    }

    public static async Task TryEscort(int missionIndex)
    {
        if (Navigation.State == GameState.Game) return;
        var attempts = EscortModeManager.Progression;
        attempts.UpdateAttempts();
        if (attempts.RemainingAttempts == 0)
        {
            GUIManager.ShowRefusal(Texts.Translate("escort.noAttempts"));
            return;
        }
        var escort = ServiceLocator.GetManager<EscortModeManager>();
        string location = escort.GetMission(missionIndex).LocationId;
        if (!Application.CanSwitchToLocation(location)) return;

        // A battle that was left belongs to another mission.
        CurrentRun.Controller.ClearLevelData();
        escort.SelectedMissionIndex = missionIndex;
        await Go(location, isMadness: false, isRandom: false, pay: attempts.UseAttempt);
    }

    static async Task Go(string? location, bool isMadness, bool isRandom, Func<bool> pay)
    {
        Navigation.State = GameState.Game;

        // Its level may have risen since it was equipped.
        var robot = GarageManager.EquippedRobot;
        CurrentRun.Controller.SetRobot(new RobotStanding(robot).IsUnlocked ? robot : RobotNameType.Rocky);
        CurrentRun.Record.MadnessMode = isMadness;
        CurrentRun.Controller.IsRandomLocation = isRandom;
        CurrentRun.Controller.MarkAsDirty();
        if (!await Application.SwitchToLocation(location, needResetLevelData: true)) return;
        pay();
        Objects.First<LevelSaver>()?.Save();
    }
}
