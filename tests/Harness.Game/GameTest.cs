using Game;
using Xunit;

namespace Harness;

/// <summary>The whole real game without a window, started on a fresh data folder: in the lobby, with the tutorial passed.</summary>
public abstract class GameTest : EngineTest
{
    /// <summary>Longer than the game waits for a manager that is stuck.</summary>
    const float MostLoadingSeconds = 60;

    /// <param name="start">False for a test that prepares files or content first, and then calls <see cref="StartGame"/>.</param>
    /// <param name="keepsFirstGift">Its popup opens over whatever a test presses, so as a rule it is taken away.</param>
    /// <param name="catalogue">None for the game's own; <c>WithShelf</c> adds what nothing in that leads to.</param>
    /// <param name="teaches">True to begin as a new player does, in the tutorial's first stage.</param>
    protected GameTest(bool start = true, bool keepsFirstGift = false, Catalogue? catalogue = null, bool teaches = false)
        : base(Prepared(catalogue ?? GameContent.Catalogue(), teaches))
    {
        BeforeFrame = KeepGiftsShut;
        if (!Tool.IsRunning) BeforeFrame += UnmarkedChange.Watch;
        if (!start) return;
        try
        {
            StartGame();
            if (!keepsFirstGift) Controller<PathToFameModelController>().CollectPathToFameElement(0);

            // The seven days' gifts would do the same as soon as the test wins its second land.
            OpensDayGifts = keepsFirstGift;
        }
        catch
        {
            // Nobody disposes a test whose constructor threw, and its engine would fail all the tests after it.
            Dispose();
            throw;
        }
    }

    /// <summary>What the next save could have lost fails the test.</summary>
    public override void Dispose()
    {
        if (!Tool.IsRunning && UnmarkedChange.Find() is { } lost) Log.Error(lost);
        GC.SuppressFinalize(this);
        base.Dispose();
    }

    static Catalogue Prepared(Catalogue catalogue, bool teaches) => teaches ? catalogue : catalogue.WithoutTutorial();

    /// <summary>The calendar opens over whatever a test presses, so as a rule it is kept shut. Set this before a start.</summary>
    protected bool OpensCalendar { get; set; }

    /// <summary>Whether the popup of the seven days' gifts opens in the lobby while one waits.</summary>
    protected bool OpensDayGifts { get; set; } = true;

    protected static ApplicationManager Application => Manager<ApplicationManager>();

    /// <summary>Ask again after a restart, and after a new player's first switch: the managers are new then.</summary>
    protected static T Manager<T>() where T : Component => ServiceLocator.GetManager<T>();

    protected static T Controller<T>() where T : class => PlayerProfile.GetModelController<T>();

    /// <summary>Plays until the loading screen has gone.</summary>
    protected static void StartGame()
    {
        BeginStart();
        Assert.Null(AwaitLoading());
    }

    /// <summary>Plays only until the loading screen is up.</summary>
    protected static void BeginStart()
    {
        var load = Scenes.LoadAsync(GameContent.FirstScene);
        PlayUntil(() => load.IsDone);
        load.GetAwaiter().GetResult();
    }

    /// <summary>Plays until the loading screen has gone, or gives the error that it shows instead.</summary>
    protected static string? AwaitLoading()
    {
        PlayUntil(() => !Application.IsLoading || Application.LoadScreen.Error is not null, MostLoadingSeconds);
        return Application.LoadScreen.Error;
    }

    /// <summary>Quits as a player does, which saves, and starts again on the same files. What that would lose fails the test.</summary>
    /// <param name="whileClosed">Moves the clock, or tampers with the files.</param>
    protected void RestartGame(Action? whileClosed = null, Func<EngineOptions, EngineOptions>? change = null)
    {
        string? lost = UnmarkedChange.Find();
        Assert.True(lost is null, lost);
        Restart(change);
        whileClosed?.Invoke();
        StartGame();
    }

    /// <summary>The process dies instead of quitting, so nothing more reaches the disk, and the game is started again.</summary>
    protected void KillAndStartAgain()
    {
        Disk.ChangesLeft = -1;
        Restart();
        Lines.RemoveAll(line => line.Text.Contains("The disk was cut off."));
        StartGame();
    }

    /// <summary>Goes to the battle of a location as the lobby's buttons do, but spends nothing.</summary>
    /// <param name="robot">None for the one that fought last.</param>
    /// <param name="withBoosters">Their offer stops the battle, so as a rule there is none.</param>
    protected internal static void EnterBattle(string locationId, RobotNameType? robot = null, bool withBoosters = false)
    {
        CurrentRun.Controller.SetRobot(robot ?? CurrentRun.Record.Robot);
        var arrival = SwitchToBattle(locationId);
        PlayUntil(() =>
        {
            if (!withBoosters) Objects.First<BoosterController>()?.TotalAvailableBoosters = 0;
            return arrival.IsCompleted;
        });
        Assert.True(Finish(arrival), $"The battle of \"{locationId}\" did not load.");
    }

    /// <summary>Begins the switch to a new battle, and leaves the stepping to the caller.</summary>
    internal static Task<bool> SwitchToBattle(string locationId)
    {
        var arrival = Application.SwitchToLocation(locationId, needResetLevelData: true);
        Application.CurrentGameState = GameState.Game;
        return arrival;
    }

    protected internal static void ReturnToLobby(GameState state = GameState.Lobby) =>
        Assert.True(Finish(Application.SwitchToLobby(state)), "The lobby did not load.");

    /// <summary>Gives the player that level, with its rewards already taken.</summary>
    /// <param name="isGuided">False leaves the guides to what has opened still to come.</param>
    protected static void RiseTo(int level, bool isGuided = true)
    {
        var road = Controller<PathToFameModelController>();
        road.SetTrophies(Manager<TrophyManager>().GetSquadData()[level - 1].TrophyCount);
        for (int step = 0; step < level; step++) road.CollectPathToFameElement(step);
        if (isGuided) PassGuides();
    }

    /// <summary>No guide will lead to what opens with a level.</summary>
    protected static void PassGuides()
    {
        var guides = Controller<TutorialModelController>().GetTutorialData();
        guides.TalentsGuided = guides.EquipmentGuided = guides.MergeGuided = true;
        Controller<TutorialModelController>().MarkAsDirty();
    }

    /// <summary>Shows while something waits behind that button of the lobby.</summary>
    protected static NewItemsIndicator LobbyMark(string button) =>
        Objects.All<Button>().Find(one => one.Object.Name == button)!.InChildren<NewItemsIndicator>(inactiveToo: true)!;

    /// <summary>At once, and without what their closing would do.</summary>
    public static void RemovePopups()
    {
        foreach (var popup in Objects.All<GUIPopup>()) Objects.DestroyNow(popup.Object);
    }

    /// <summary>Offers greet only at the first start of a day: the next one counts as that.</summary>
    protected static void ForgetVisit() => CustomPlayerPrefs.DeleteKey(ApplicationStateManager.VisitDayKey);

    void KeepGiftsShut()
    {
        if (!OpensDayGifts && CustomPlayerPrefs.GetBool(GamePrefs.SHOULD_SHOW_SEVENDAYS_DAILY_REWARD))
            CustomPlayerPrefs.SetBool(GamePrefs.SHOULD_SHOW_SEVENDAYS_DAILY_REWARD, false);
        if (!OpensCalendar && CustomPlayerPrefs.GetBool(GamePrefs.SHOULD_SHOW_DAILY_REWARD))
            CustomPlayerPrefs.SetBool(GamePrefs.SHOULD_SHOW_DAILY_REWARD, false);
    }
}
