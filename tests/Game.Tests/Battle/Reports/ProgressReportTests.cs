/*
 * Plays past the first minute and groups the game's analytics reports by name. Sixty-one seconds
 * cover the marks at 30 and 60, and a repeated report would lengthen the lists.
 */
namespace Game.Tests;

public class ProgressReportTests : BattleTest
{
    [Fact]
    public void Progress_is_reported_every_half_minute_and_each_wave_once()
    {
        Robot.Health!.Immune = true;
        Pilot.PlayUntil(() => Spawns.ElapsedTime > 61);

        var reports = ((AnalyticsJournal)Manager<AnalyticsManager>().Services)[AnalyticsService.Game].ToLookup(report => report.Name);
        Assert.Equal(["1"], reports["GameWaveCompleted"].Select(report => report["CompletedWave"]));
        Assert.Equal(["30", "60"], reports["GameLevelProgressionBySeconds"].Select(report => report["ElapsedSeconds"]));
    }
}
