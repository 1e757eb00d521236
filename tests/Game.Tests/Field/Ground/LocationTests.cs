/*
 * Checks how LocationManager answers from its configured locations: whether madness comes with a
 * location, and which enemies can be met so far. Both tests put hand-made locations into the
 * config and register the manager before asking; the second also opens lands, because a location's
 * place in the list decides whether it is open yet.
 */
namespace Game.Tests;

public class LocationTests : ProfileTest
{
    [Theory]
    [InlineData(GameModeType.Arcade, true, true)]
    [InlineData(GameModeType.InfinityMap, true, true)]
    [InlineData(GameModeType.Arcade, false, false)]
    [InlineData(GameModeType.Escort, true, false)]
    public void Madness_is_offered_only_when_asked_for_and_only_on_lands(GameModeType mode, bool asked, bool offered)
    {
        var authored = new Location { Id = "field", GameModeType = mode };
        authored.SetMadnessModifiers([MadnessModifier.Storm]);
        var locations = AddManager(new LocationManager { Config = new() { Locations = [authored] } });

        var found = locations.GetLocation("field", asked)!;

        Assert.Equal(offered, found.AvailableMadness is not null);
        Assert.Equal(offered ? MadnessWaveMode.Instantaneous : MadnessWaveMode.Cumulative, found.WaveMode);
        // The answer may lack madness, but the configured location has to keep its own, or one
        // plain request would spoil a later mad one.
        Assert.NotNull(authored.AvailableMadness);
        Assert.Null(locations.GetLocation("Field", asked));
    }

    [Fact]
    public void Only_the_enemies_of_open_lands_can_be_found()
    {
        List<Location> lands = [With(ConcreteEnemyType.Spider), new() { Id = "bare" }, With(ConcreteEnemyType.Golem)];
        var locations = AddManager(new LocationManager { Config = new() { Locations = lands } });
        var open = Controller<LandsModelController>();
        while (open.LandsCount < 2) open.OpenNewLand();

        // Two lands are open by now, the spider's and the bare one that sets no timeline, so the
        // golem in third place stays out of reach.
        locations.RefreshAvailableEnemies();

        Assert.Equal((true, false), (locations.CanFindEnemy(ConcreteEnemyType.Spider), locations.CanFindEnemy(ConcreteEnemyType.Golem)));

        static Location With(ConcreteEnemyType enemy)
        {
            var source = new SingleTimeLineSource { Timeline = { Enemies = [new(0, 1, enemy, new BurstSpawnData())] } };
            return new() { Id = $"{enemy}", Timeline = new() { TimelineSource = source } };
        }
    }
}
