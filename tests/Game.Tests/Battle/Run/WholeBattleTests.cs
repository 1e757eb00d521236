/*
 * Plays battles from start to end, with Pilot standing in for the player. One test goes from the
 * lobby's buttons through a win to the result screen, one loses by standing still, and a theory
 * runs through the lands and robots looking for warnings. The tests enter their battles
 * themselves, since the base class is told not to.
 */
using Content;

namespace Game.Tests;

public class WholeBattleTests() : BattleTest(enter: false)
{
    /// <summary>Ten, and the random one.</summary>
    const int LandCount = 11;

    static readonly RobotNameType[] Robots = [.. RobotTemplates.All];

    /// <summary>
    /// The robots repeat when there are more lands than robots. The list is made without a running
    /// game, which is why it relies on LandCount.
    /// </summary>
    public static TheoryData<int, RobotNameType> LandsAndRobots =>
        [.. Enumerable.Range(0, LandCount).Select(land => (land, Robots[land % Robots.Length]))];

    [Fact]
    public void A_simple_player_wins_the_first_land_and_opens_the_second()
    {
        Play(1);
        Press("Play");
        Play(1);
        Press("forest/Island");
        Play(1);
        Press("LandInformationPopup/Fight");
        PlayUntil(() => IsInBattle);
        // A new robot wins only now and then, and this must not depend on the cards that it draws.
        Robot.Health!.DamageMultiplier = 0.1f;
        var outcome = Outcome;
        // Stops on death too, so that a loss is reported with its time below instead of running
        // on.
        Pilot.PlayUntil(() => outcome.ExitType is not null || Robot.IsDead);

        Assert.False(Robot.IsDead, $"The robot died at {Spawns.ElapsedTime} s.");
        var result = Controller<MatchResultModelController>().GetResultData()!;
        var detail = CompactJson.Read<ArcadeResultData>(result.Data)!;
        Assert.Equal((GameExitType.Win, FirstLand), (result.GameExitType, result.LocationID));
        Assert.Equal((3, 1), (detail.WaveCompleted, detail.DefeatedBossCount));
        Assert.True(result.XpLevel >= 3, $"The robot reached only level {result.XpLevel}.");
        Assert.Contains(result.Loot, loot => loot.LootType == EarnedReward.Trophy);

        PlayUntil(() => outcome.VictorySplash.Object.Active);
        Assert.Empty(Objects.All<BossType>());
        PlayUntil(() => Objects.Named("Firework") is not null, mostSeconds: 1);

        Pilot.PlayUntil(() => IsInLobby, mostSeconds: 20);
        Play(1);
        Assert.Equal(ScreenType.Result, GUIScreenManager.Instance!.ActiveScreen!.Type);
        Assert.False(CurrentRun.Controller.HasLoadedLevelData);
        var totals = PlayerProgress.Totals;
        // One battle, one win, and two lands: the first and the one that the win opened.
        Assert.Equal((1, 1, 2), (totals.BattleCount, totals.WinCount, Controller<LandsModelController>().LandsCount));
    }

    [Fact]
    public void A_player_who_never_moves_loses_and_has_no_battle_left_to_continue()
    {
        EnterBattle(FirstLand);
        // The pilot still plays the battle on but no longer moves the robot.
        Pilot.Steers = false;
        Pilot.PlayUntil(() => IsInLobby);

        // A lost battle counts as fought but not as won.
        Assert.Equal((1, 0), (PlayerProgress.Totals.BattleCount, PlayerProgress.Totals.WinCount));
        Assert.Equal(GameState.Lobby, Application.CurrentGameState);
        Assert.False(Controller<MatchResultModelController>().HasResultData);
        Assert.False(CurrentRun.Controller.HasLoadedLevelData);
    }

    [Theory, MemberData(nameof(LandsAndRobots))]
    public void Every_land_and_every_robot_fights_without_a_complaint_in_the_log(int landIndex, RobotNameType robot)
    {
        var lands = Manager<LandsManager>().All;
        // Fails when a land is added or removed without a change to LandCount, which would leave
        // lands untested or run past the end.
        Assert.Equal(LandCount, lands.Count);
        Controller<RobotsModelController>().UnlockRobot(robot);
        CurrentRun.Controller.SetRobot(robot);
        Departure.Try(lands[landIndex], false, Departure.EnergyCost);
        PlayUntil(() => IsInBattle);
        // Keeps a weak robot alive long enough in a hard land.
        Robot.Health!.Immune = true;

        Pilot.PlayUntil(() => Spawns.HasEnemies, mostSeconds: 30);
        // The ten seconds are measured on the spawner's clock from the first enemies on, so a slow
        // start does not shorten the fight.
        float start = Spawns.ElapsedTime;
        Pilot.PlayUntil(() => Spawns.ElapsedTime > start + 10, mostSeconds: 60);
        Assert.DoesNotContain(Lines, line => line.Level >= LogLevel.Warning);
    }
}
