using ActionKit;
using Content;
using Game;

namespace Harness;

/// <summary>The whole game, in a fresh battle on the first land, with a <see cref="Harness.Pilot"/> at hand.</summary>
public class BattleTest : GameTest
{
    public const string FirstLand = "forest";

    /// <param name="enter">False to stay in the lobby.</param>
    /// <param name="keepsFirstGift">True for a profile that nothing has touched.</param>
    /// <param name="catalogue">None for the game's own.</param>
    /// <param name="teaches">True to begin as a new player does, on the training ground.</param>
    public BattleTest(bool enter = true, bool keepsFirstGift = false, Catalogue? catalogue = null, bool teaches = false)
        : base(keepsFirstGift: keepsFirstGift, catalogue: catalogue, teaches: teaches)
    {
        Pilot = new Pilot(Hands);
        if (!enter) return;
        try
        {
            EnterBattle(FirstLand);
        }
        catch
        {
            Dispose();
            throw;
        }
    }

    public Pilot Pilot { get; }

    public static Character Robot => LevelManager.Player!;
    public static EnemySpawnContext Spawns => Objects.First<EnemySpawnContext>()!;
    public static GameplayStatesManager States => Objects.First<GameplayStatesManager>()!;
    public static BattleOutcome Outcome => Objects.First<BattleOutcome>()!;

    /// <summary>The training ground is none.</summary>
    public static bool IsInBattle => !Application.IsLoading && Scenes.Active.Address != GameScenes.Training
        && GameScenes.Battles.SceneReferenceByMode.ContainsValue(Scenes.Active.Address);
    public static bool IsInLobby => !Application.IsLoading && Scenes.Active.Address == GameScenes.Lobby;

    /// <summary>The game's content, with every location changed.</summary>
    protected static Catalogue WithLocations(Converter<Location, Location> change)
    {
        var catalogue = GameContent.Catalogue();
        var authored = catalogue.Find(GameTables.Locations)!;
        catalogue.Remove(authored.Address);
        catalogue.Add(authored.Address, () =>
            new LocationsConfig { Locations = ((LocationsConfig)authored.Build()).Locations.ConvertAll(change) });
        return catalogue;
    }

    /// <summary>Leaves the robot alone on the field: no enemy stays, and none comes.</summary>
    protected internal static void ClearField()
    {
        Spawns.Object.Active = false;
        foreach (var enemy in Objects.All<EnemyTypeMarker>()) enemy.Object.Active = false;
    }

    /// <summary>Brings the location's boss before its time.</summary>
    public static void SpawnBoss() =>
        Spawns.SpawnBoss(Spawns.AllSpawnElements.OfType<BossSpawnElement>().First().Strategy.EnemyType, default);

    /// <summary>Plays through the waves, in which nobody lives long, to the boss whom the timeline brings.</summary>
    protected void ReachBoss()
    {
        Spawns.CustomTimeScale = 10;
        Pilot.PlayUntil(() =>
        {
            Spawns.KillEnemies();
            return States.CurrentLivingBoss is not null;
        });
    }

    /// <summary>Ends the running wave, and plays until the next has begun.</summary>
    public void NextWave()
    {
        int next = Spawns.CurrentStageIndex + 1;
        Pilot.PlayUntil(() =>
        {
            if (Spawns.CurrentStageIndex >= next) return true;
            Spawns.KillEnemies();
            Spawns.ElapsedTime = Spawns.GetWaves()[next].StartTime + FrameTime;
            return false;
        }, mostSeconds: 20);
    }

    public static void LetRobotFire(bool fires)
    {
        foreach (var hand in Robot.AllInChildren<WeaponHandler>()) hand.Enabled = fires;
    }

    /// <summary>Leaves the result screen by whichever of its two buttons there is.</summary>
    protected void PressContinue()
    {
        var result = Objects.First<ResultScreen>()!;
        Press(result.BigContinueButton.IsReachable ? result.BigContinueButton : result.SmallContinueButton);
    }

    /// <summary>Starts the game again, continues the saved battle and plays until its robot is back, under the loading screen.</summary>
    /// <param name="killed">The process dies instead of quitting: nothing more reaches the disk.</param>
    /// <param name="waits">The battle begins with its pause, as a player meets it; as a rule it goes on at once.</param>
    protected void RestartIntoBattle(bool killed = false, bool waits = false, Func<EngineOptions, EngineOptions>? change = null)
    {
        if (killed) KillAndStartAgain();
        else RestartGame(change: change);
        PlayUntil(() => Objects.First<ContinueGamePopup>() is { IsHidden: false });
        Press("ContinueGamePopup/yes");

        bool isBack = false;
        var listener = BattleSetup.Place(new TopDownEventListener { EventKind = LevelEventKind.PlayerInitialized });
        listener.Object.SurviveLoads();
        listener.LevelEventHeard.Add(() => isBack = true);
        PlayUntil(() => isBack, mostSeconds: 20);
        Objects.Destroy(listener.Object);
        Objects.First<WelcomeBack>()!.Enabled = waits;
    }
}
