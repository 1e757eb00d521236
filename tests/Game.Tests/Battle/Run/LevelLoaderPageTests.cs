/*
 * Drives the level loader page by its buttons and checks that the battle or dungeon it starts has
 * the chosen robot, level and map. Choose opens the page's sample, presses the named buttons in
 * order and then Start, after which each test waits for the scene before it reads any state.
 */
namespace Game.Tests;

public class LevelLoaderPageTests() : GameTest(catalogue: LevelLoaderPage.Catalogue())
{
    [Fact]
    public void The_chosen_robot_fights_on_the_chosen_map_at_the_chosen_level()
    {
        Choose("robot.forward", "level.forward", "level.forward", "map.forward", "map.forward");
        PlayUntil(() => BattleTest.IsInBattle && BattleTest.Spawns.HasEnemies, mostSeconds: 20);

        var run = CurrentRun.Record;
        Assert.Equal((RobotNameType.Jackie, 3, "desert"), (run.Robot, run.RobotLevel, run.LocationId));
        // The page begins at level 1, so two presses give 3, while GetStats counts from zero and
        // takes 2.
        Assert.Equal(Manager<VehicleManager>().GetStats(RobotNameType.Jackie, 2).Health, BattleTest.Robot.Health!.Maximum);
        ReturnToLobby();
        Assert.True(BattleTest.IsInLobby);
    }

    [Fact]
    public void The_last_map_is_the_dungeon()
    {
        // One step back from the first map wraps round to the last.
        Choose("robot.back", "level.forward", "map.back");
        PlayUntil(() => !Application.IsLoading && DungeonTest.Robot is not null, mostSeconds: 20);

        Assert.NotNull(DungeonTest.Rooms.InChildren<BossRoom>());
        Assert.Equal((RobotNameType.Alfa, 2), (PlainRobot.Type, PlainRobot.Level));
        Assert.Equal(Manager<VehicleManager>().GetStats(RobotNameType.Alfa, 1).Health, DungeonTest.Robot!.Health!.Current);
    }

    void Choose(params string[] buttons)
    {
        Finish(new SampleStage(WallClock).Open(LevelLoaderPage.Sample));
        foreach (string button in buttons.Append("Start"))
        {
            Press(button);
            Play(0.2f);
        }
    }
}
