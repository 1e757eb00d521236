/*
 * Tests what is kept about kills and about the level in progress. Kills are reported only to the
 * bestiary's controller, which keeps the total and also feeds the list of the last battle. The
 * tests clear, replace or reload one side and check that the other is not disturbed.
 */
namespace Game.Tests;

public sealed class RunStateTests : ProfileTest
{
    static readonly EnemyTierType Imp = new(TierType.Tier2, ConcreteEnemyType.Imp), Ghost = new(TierType.Tier2, ConcreteEnemyType.Ghost);

    static BestiaryEnemyKillsModelController Bestiary => Controller<BestiaryEnemyKillsModelController>();
    static LastMatchKillModelController Battle => Controller<LastMatchKillModelController>();
    /// <summary>
    /// Turns the records into tuples, which are compared by value.
    /// </summary>
    static IEnumerable<(EnemyTierType, int)> Kills => Battle.GetLastMatchKills().Select(kills => (kills.EnemyTierType, kills.Count));

    [Fact]
    public void Kills_add_up_in_the_bestiary_for_good_and_in_the_battle_until_it_is_cleared()
    {
        Bestiary.AddEnemyKills(Imp, 2);
        Bestiary.AddEnemyKills(Ghost, 1);
        RestartProfile();
        Bestiary.AddEnemyKills(Imp, 3);
        // The 2 from before the restart and the 3 after it make 5, and the enemies stay in the
        // order of their first kill.
        Assert.Equal([(Imp, 5), (Ghost, 1)], Kills);

        Battle.ClearLastMatchKills();
        Bestiary.AddEnemyKills(Imp, 1);

        Assert.Equal([(Imp, 1)], Kills);
        // The total went on from 5 to 6 although the battle was cleared. The mastery level is -1
        // as long as none has been gained.
        Assert.Equal((6, -1), (Bestiary.GetMasteryKill(Imp).KillCount.Count, Bestiary.GetMasteryKill(Imp).MasteryLevel));
    }

    [Fact]
    public void Kills_are_counted_on_after_their_list_was_replaced_even_by_itself()
    {
        Bestiary.AddEnemyKills(Imp, 2);
        Battle.SetLastMatchKills([EnemyKillCount.For(Ghost)]);
        // Hands the controller the list that it gave out itself. If it emptied its own list before
        // copying, the Ghost would be lost here.
        Battle.SetLastMatchKills(Battle.GetLastMatchKills());

        Bestiary.AddEnemyKills(Imp, 1);

        // The Imp starts again at 1, not 3, since the replacement dropped its entry.
        Assert.Equal([(Ghost, 0), (Imp, 1)], Kills);
    }

    [Fact]
    public void Clearing_a_battle_keeps_the_choice_of_place_and_robot()
    {
        var run = Controller<LoadedLevelModelController>();
        Assert.Equal((false, 1, 1), (run.HasLoadedLevelData, run.GetLevelData().RobotTypeIndex, run.GetLevelData().RobotLevel));
        run.SetLevelData(new() { LocationId = "desert", RobotTypeIndex = 4, LevelDataJson = "{}", RobotSaveDataJson = "{}" });
        // Set only so that the clearing has revivals to remove.
        CurrentRun.Revivals.ForGems = 3;
        Assert.True(run.HasLoadedLevelData);

        run.ClearLevelData();

        Assert.False(run.HasLoadedLevelData);
        Assert.True(run.GetLevelData() is { LocationId: "desert", RobotTypeIndex: 4, RobotSaveDataJson: "", Revivals: null });
    }

    [Theory]
    [InlineData("""{"LevelData":{"LocationId":"desert","LevelDataJson":"{}"}}""", 0, false)]
    [InlineData("""{"LevelData":{"Revivals":null,"LocationId":"desert"}}""", 0, false)]
    [InlineData("""{"LevelData":{"Revivals":{"IsRobotDown":true,"ForGems":2},"LocationId":"desert"},"IsRandomLocation":true}""", 2, true)]
    public void Revivals_are_read_wherever_they_stand_and_may_be_missing(string json, int forGems, bool isAwaited)
    {
        // The rows have the revivals absent, null, and filled in ahead of LocationId. The place
        // must be read in each case, so the reader may not lose its position after the revivals.
        var run = ProfileJson.Read<LoadedLevelModel>(json)!.LevelData;
        Assert.Equal(("desert", forGems, isAwaited), (run.LocationId, run.Revivals?.ForGems ?? 0, run.Revivals?.IsAwaited ?? false));
    }
}
