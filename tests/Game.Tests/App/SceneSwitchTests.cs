/*
 * Plays the switches between lobby and battle scenes and checks what they rebuild, keep, refuse
 * and clean up. The base class is told not to start the game, so the tests start it themselves:
 * StartGame does it in one go, while BeginStart and AwaitLoading leave a gap in which managers can
 * be added. A switch returns a task of bool, which Finish plays to its end. UseEntry swaps the
 * arcade scene for one whose entry runs a given action, and it has to be called before the switch.
 */
namespace Game.Tests;

public class SceneSwitchTests() : GameTest(start: false)
{
    static LevelSaveData Level => Controller<LoadedLevelModelController>().GetLevelData();

    [Fact]
    public void Managers_are_rebuilt_once_after_the_tutorial_but_for_those_that_last()
    {
        BeginStart();
        // The probes have to go in between BeginStart and AwaitLoading, so that they are built
        // along with the managers of the game.
        Tampering.AddManagers(() => new Probe(_ => Task.CompletedTask), () => new LastingProbe(_ => Task.CompletedTask));
        AwaitLoading();
        var (first, lasting) = (Manager<Probe>(), Manager<LastingProbe>());

        EnterBattle("forest");
        var second = Manager<Probe>();
        ReturnToLobby();

        Assert.True(first.IsDestroyed);
        // The lasting probe is still the same instance, and the only other one is the probe seen
        // in battle. So entering the battle rebuilt it, and the return to the lobby did not build
        // it again.
        Assert.Equal([lasting, second], Objects.All<Probe>());
        Assert.False(ServiceLocator.HasManager<EntityStorage>());
    }

    /// <summary>
    /// A new battle empties the saved text, while a continued one must find "saved" untouched.
    /// </summary>
    [Theory]
    [InlineData(true, "")]
    [InlineData(false, "saved")]
    public void A_new_battle_forgets_the_interrupted_one(bool isNew, string left)
    {
        StartGame();
        Level.LevelDataJson = "saved";
        // An empty scene takes the place of the battle, so that nothing in it can write level data
        // and the assertion sees what the switch itself left.
        Tampering.Replace(GameScenes.Arcade, () => new SceneDefinition(() => { }));
        Assert.True(Finish(Application.SwitchToLocation("desert", isNew)));
        Assert.Equal(("desert", left), (Level.LocationId, Level.LevelDataJson));
    }

    [Fact]
    public void An_unknown_location_or_a_mode_without_a_scene_starts_nothing()
    {
        StartGame();
        string? chosen = Level.LocationId;
        // With no scene known for any mode, "desert" passes the lookup of locations and fails at
        // its scene, while "moon" already fails as a location.
        Application.ScenesContainer = new();

        // Result is read without playing a frame, so the refusal has to be decided at once.
        Assert.False(Application.SwitchToLocation("moon", true).Result);
        Assert.False(Application.SwitchToLocation("desert", true).Result);

        Assert.Equal((false, chosen), (Application.IsLoading, Level.LocationId));
        ExpectError("Location \"moon\" not found");
        ExpectError("Scene \"desert\" reference with game mode\"Arcade\" not found");
    }

    [Fact]
    public void A_second_switch_is_refused_while_one_runs()
    {
        StartGame();
        var first = Application.SwitchToLocation("forest", true);
        Assert.False(Application.SwitchToLobby(GameState.Result).Result);
        Assert.True(Finish(first));
        Assert.Equal(GameScenes.Arcade, Scenes.Active.Address);
    }

    [Fact]
    public void The_lobby_hears_its_state_after_the_loading_screen_even_when_it_is_the_old_one()
    {
        StartGame();
        List<(GameState, bool)> heard = [];
        ApplicationManager.OnGameStateChanged.Add((_, state) => heard.Add((state, Application.LoadScreen.Object.Active)));
        // Gives the state the value it will have after the trip, so the listener must be called
        // although nothing changes. The false in the expected pair says that the loading screen
        // was gone by then.
        Application.CurrentGameState = GameState.Lobby;
        ReturnToLobby();
        Assert.Equal([(GameState.Lobby, false)], heard);
    }

    [Fact]
    public void A_battle_that_stops_time_as_it_begins_is_still_uncovered()
    {
        StartGame();
        // Whatever waited for scaled time after this would wait forever, so the real check is that
        // EnterBattle comes back.
        UseEntry(() => Clock.Scale = 0);
        EnterBattle("forest");
        Assert.Equal(0, Clock.Scale);
    }

    [Fact]
    public void A_battle_that_cannot_be_built_leads_back_to_the_lobby()
    {
        StartGame();
        UseEntry(() => throw new ContentException("no robot"));
        var arrival = Application.SwitchToLocation("forest", true);
        // Set by hand while the switch is under way, so that the lobby state at the end must come
        // from the way back and cannot be left over from the start.
        Application.CurrentGameState = GameState.Game;

        Assert.False(Finish(arrival));
        Assert.Equal((GameScenes.Lobby, GameState.Lobby, 1f), (Scenes.Active.Address, Application.CurrentGameState, Clock.Scale));
        Assert.False(ServiceLocator.HasManager<EntityStorage>());
        Assert.Contains(Objects.All<Label>(), label => label.Text == Texts.Translate("ui.notice.switchFailed"));
        ExpectError("no robot");
    }

    /// <summary>
    /// With one failure the second attempt succeeds and no error stays on the screen; with two,
    /// both attempts are used up and the message is shown. The switch answers false in both cases.
    /// </summary>
    [Theory]
    [InlineData(1, null)]
    [InlineData(2, "no luck")]
    public void A_rebuild_that_fails_is_tried_once_more_and_then_explained(int failures, string? shown)
    {
        // Not positive while the game starts, so the first probe is built without trouble. Later
        // each attempt takes one off: from 1, the first attempt throws and the second finds 0 and
        // passes.
        int left = 0;
        BeginStart();
        Tampering.AddManagers(() => new Probe(_ => left-- > 0 ? throw new InvalidOperationException("no luck") : Task.CompletedTask));
        AwaitLoading();
        left = failures;

        Assert.False(Finish(Application.SwitchToLocation("forest", true)));
        Assert.Equal(shown, Application.LoadScreen.Error);
        Assert.Equal(shown is not null, Application.LoadScreen.Object.Active);
        Assert.Single(Objects.All<Probe>());
        ExpectError("no luck");
    }

    [Fact]
    public void A_hundred_battles_leave_nothing_behind()
    {
        // In a quarter of the trips. One lobby that stayed in memory for each would be many times this.
        const long MostGrowth = 125_000;
        StartGame();

        // A few trips come first, so that what is built only once is there before the first
        // census.
        Travel(5);
        var lobby = FirstRoot();
        var (objects, bytes) = Census();

        List<long> growth = [];
        for (int quarter = 0; quarter < 4; quarter++)
        {
            Travel(25);
            var after = Census();
            // The number of objects must match exactly, while memory gets some room because it
            // also moves for harmless reasons.
            Assert.Equal(objects, after.Objects);
            growth.Add(after.Bytes - bytes);
            bytes = after.Bytes;
        }

        Assert.False(lobby.IsAlive, "Something holds on to an old lobby.");
        // A leak grows all the way; a pool or a table that widens once shows in a single quarter.
        Assert.True(growth.Count(grown => grown > MostGrowth) <= 1, $"Memory grew by {string.Join(", ", growth)} bytes.");

        // Made in a function of its own, so that no local variable of the test keeps the lobby
        // alive.
        static WeakReference FirstRoot() => new(Objects.First<GarageSceneBoot>());

        static (int Objects, long Bytes) Census()
        {
            // The journal keeps its latest reports on purpose, and takes about a hundred trips to fill.
            Manager<AnalyticsManager>().Services = new AnalyticsJournal();
            // Passing true lets a collection run before the bytes are read, and inactive objects
            // are counted so that hidden ones cannot pile up unseen.
            return (Objects.All<Transform>(inactiveToo: true).Count, GC.GetTotalMemory(true));
        }

        static void Travel(int trips)
        {
            for (int trip = 0; trip < trips; trip++)
            {
                EnterBattle("forest");
                ReturnToLobby();
            }
        }
    }

    /// <summary>
    /// The action runs in PostEnter, so a throw or a stopped clock strikes when the battle is about
    /// to begin and not while the scene is being put together.
    /// </summary>
    static void UseEntry(Action enter) => Tampering.Replace(GameScenes.Arcade, () => new SceneDefinition(() =>
        Objects.New("Boot").With(new Entry(enter)).As(out Entry entry)
            .With(new GameSceneBoot { ManagersContainer = GameManagers.Battle.Container, LevelEntryPoint = entry })));

    sealed class Entry(Action enter) : LevelEntryPoint
    {
        public override Task Enter() => Tasks.NextFrame();
        public override void PostEnter() => enter();
    }
}
