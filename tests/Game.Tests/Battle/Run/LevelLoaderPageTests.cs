namespace Game.Tests;

public class LevelLoaderPageTests() : GameTest(catalogue: LevelLoaderPage.Catalogue())
{
    [Fact]
    public void The_chosen_robot_fights_on_the_chosen_map_at_the_chosen_level()
    {
        Finish(new SampleStage(WallClock).Open(LevelLoaderPage.Sample));
        foreach (string button in new[] { "robot.forward", "level.forward", "level.forward", "map.back", "Start" })
        {
            Press(button);
            Play(0.2f);
        }
        PlayUntil(() => BattleTest.IsInBattle && BattleTest.Spawns.HasEnemies, mostSeconds: 20);

        var run = CurrentRun.Record;
        Assert.Equal((RobotNameType.Jackie, 3, "desert"), ((RobotNameType)run.RobotTypeIndex, run.RobotLevel, run.LocationId));
        ReturnToLobby();
        Assert.True(BattleTest.IsInLobby);
    }
}
