/*
 * Keeps the lifetime totals in the progression model of the profile, and the count of starts in
 * the preferences. Whoever changes the totals must mark the model as dirty afterwards. Battles
 * arrive through the static FinishBattle, starts through the game-loaded event.
 */
namespace Game;

/// <summary>Books battles and starts of the game into the player's record of all time.</summary>
public sealed class ProgressManager : Script, ISaveMigratable, IAsyncInitializable
{
    public static PlayerProgressionModelController Progression => PlayerProfile.GetModelController<PlayerProgressionModelController>();

    /// <summary>Counts the battle of the level save and reports it; a win is also announced.</summary>
    public static void FinishBattle(bool isWin, int xpLevel)
    {
        var totals = Progression.GetProgressionData();
        // Raised before the report, so that it includes this battle: after 9 battles and 4 wins, a
        // win reports 10 and 5.
        totals.BattleCount++;
        if (isWin) totals.WinCount++;
        Progression.MarkAsDirty();

        var level = CurrentRun.Controller;
        var battle = level.GetLevelData();
        ServiceLocator.GetManager<AnalyticsManager>().TrackGameLevelComplete(
            battle.LocationId, battle.MadnessMode ? "insanityMode" : "normalMode", isWin,
            $"{battle.Robot}", battle.RobotLevel, totals.WinCount, totals.BattleCount, xpLevel);
        // Comes last, so that whoever hears of the victory finds it already counted.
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
        // MinValue means not set yet, so the first start writes the time and later ones keep it.
        if (totals.FirstExactTime == DateTime.MinValue) totals.FirstExactTime = Clock.Utc;
        Progression.MarkAsDirty();
        return Task.CompletedTask;
    }

    protected override void OnActivated() => Listen(ApplicationManager.OnGameLoaded, CountStart);

    static void CountStart() =>
        CustomPlayerPrefs.SetInt(GamePrefs.TOTAL_SESSIONS_COUNT, CustomPlayerPrefs.GetInt(GamePrefs.TOTAL_SESSIONS_COUNT) + 1);
}
