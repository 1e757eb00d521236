/*
 * Covers two components for trying out levels: a loader that opens a map by itself, and a base
 * level that switches on its test pool. Both are built by hand on bare objects and judged by what
 * they leave in the scene, the run record or the log.
 */
using ActionKit;

namespace Game.Tests;

public class TestLevelTests : ProfileTest
{
    [Theory]
    [InlineData(true, true, true), InlineData(true, false, false), InlineData(false, true, false)]
    public void A_configured_loader_that_starts_by_itself_opens_its_map_and_saves_its_robot(bool starts, bool configured, bool loads)
    {
        Assets.Catalogue.AddScene("Desert", () => Objects.New("Dune"));
        RestartProfile();
        var before = (CurrentRun.Record.RobotTypeIndex, CurrentRun.Record.RobotLevel);

        Objects.New("Loader").Add(new LevelLoader
        {
            StartOnCreate = starts, Config = configured ? new() : null, Map = LevelMap.Desert, Robot = (RobotNameType)2, RobotLevel = 7,
        });
        Play(0.5f);

        Assert.Equal(loads, Objects.Named("Dune") is not null);
        // Restarting reads the record anew, so the numbers below must have been saved and not just
        // set.
        RestartProfile();
        Assert.Equal(loads ? (2, 7) : before, (CurrentRun.Record.RobotTypeIndex, CurrentRun.Record.RobotLevel));
    }

    [Fact]
    public void A_test_level_switches_on_only_the_test_spiders_and_warns_without_a_pool()
    {
        SimplePool spiders = PoolOf("SpiderTest"), golems = PoolOf("Golem");
        Objects.New("Level").With(new MultiPool { Pools = [spiders, golems] }).With(new BaseLevel());
        Objects.New("Bare").With(new BaseLevel());
        Step();

        Assert.Equal((true, false), (spiders.Enabled, golems.Enabled));
        // Single also proves that the level with pools stays silent.
        Assert.StartsWith("Bare : ", Assert.Single(Lines, line => line.Text.Contains("no object pooler")).Text);

        // Begins disabled, so an enabled pool was switched on by the level.
        static SimplePool PoolOf(string name) =>
            Objects.New("Pool").Add(new SimplePool { Template = Objects.New(name).Inactive(), Size = 1, Enabled = false });
    }
}
