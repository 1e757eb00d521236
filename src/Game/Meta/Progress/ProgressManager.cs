namespace Game;

/// <summary>
/// The progress that is kept in the preferences, and what drives the profile over time. This part starts it and books battles;
/// the others hold its values, timers, chest keys and daily offers.
/// </summary>
public sealed partial class ProgressManager : Script, ISaveMigratable, IAsyncInitializable, IPostInitializable
{
    /// <summary>Raised whenever <see cref="CanShowTreasurePopup"/> is set, for a land may have been won since it was refused.</summary>
    public static Signal OnCanShowTreasurePopup { get; } = new();

    [Dormant] public Signal OnAnyAbilityUsed { get; } = new();

    [Dormant] public static RobotNameType TrophyRobotType { get; set; }
    [Dormant] public static int RobotCardsCountInTrophy { get; set; }

    /// <summary>Not stored.</summary>
    public bool CanShowTreasurePopup
    {
        get;
        set
        {
            field = value;
            if (value) OnCanShowTreasurePopup.Raise();
        }
    }

    public static PlayerProgressionModelController Progression => PlayerProfile.GetModelController<PlayerProgressionModelController>();
    static AdModelController Ads => AdErrand.Ads;

    /// <summary>Counts the battle of the level save and reports it; a win is also announced.</summary>
    public static void FinishBattle(bool isWin, int xpLevel)
    {
        var totals = Progression.GetProgressionData();
        totals.BattleCount++;
        if (isWin) totals.WinCount++;
        Progression.MarkAsDirty();

        var level = CurrentRun.Controller;
        var battle = level.GetLevelData();
        ServiceLocator.GetManager<AnalyticsManager>().TrackGameLevelComplete(
            battle.LocationId, battle.MadnessMode ? "insanityMode" : "normalMode", isWin,
            $"{battle.Robot}", battle.RobotLevel, totals.WinCount, totals.BattleCount, xpLevel);
        if (isWin) level.OnVictoryInvoke();
    }

    public Task MigrateAsync(CancellationToken token)
    {
        ProgressMigrations.MigrateCurrencies();
        ProgressMigrations.MigratePlayerProgression();
        ProgressMigrations.MigrateLastMatchData("lastLevelData.dat", "lastMatchResult.dat", "lastMatchKillCount");
        return Task.CompletedTask;
    }

    public Task InitializeAsync()
    {
        var totals = Progression.GetProgressionData();
        if (totals.FirstExactTime == DateTime.MinValue) totals.FirstExactTime = Clock.Utc;
        Progression.MarkAsDirty();
        CanShowTreasurePopup = false;
        return Task.CompletedTask;
    }

    public Task PostInitializeAsync()
    {
        InitializeEnergyTimer();
        Run(TimerUpdateRoutine());
        return Task.CompletedTask;
    }

    [Dormant]
    public void InvokeOnAnyAbilityUsedEvent() => OnAnyAbilityUsed.Raise();

    public void IncSessionCount() => TotalSessionsCount++;

    protected override void OnActivated() =>
        Listen(ApplicationManager.OnGameLoaded, CountSessionSoon);

    // Whoever else hears that the game has loaded finds the number of earlier sessions.
    void CountSessionSoon() => this.CallAfter(0, unscaled: false, IncSessionCount);
}
