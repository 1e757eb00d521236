using Game;
using Microsoft.Extensions.Time.Testing;
using static Game.PlayerProfile;
using static Game.ServiceLocator;

namespace Harness;

/// <summary>Opens a sample in a game that has just started on a throwaway profile, and has what samples need to prepare it.</summary>
public sealed class SampleStage(FakeTimeProvider clock)
{
    /// <summary>Seconds within which the lobby has opened all that it opens by itself.</summary>
    const float LobbyGreeting = 1.3f;

    /// <summary>Seconds in which a screen gives way to the next.</summary>
    const float ScreenChange = 0.5f;

    /// <summary>The popup or the screen, from the moment that it has opened.</summary>
    public Script Shown { get; private set; } = null!;

    /// <summary>From the moment that all is prepared and the sample itself is asked for.</summary>
    public bool HasBegun { get; private set; }

    static ApplicationManager Application => GetManager<ApplicationManager>();
    static GUIPopupManager Popups => GUIPopupManager.Instance!;

    /// <summary>Ends when the sample has come to rest.</summary>
    public async Task Open(Sample sample)
    {
        await Tasks.Until(() => TryGetManager(out ApplicationManager? game) && !game.IsLoading);
        GetModelController<PathToFameModelController>().CollectPathToFameElement(0);
        var guides = GetModelController<TutorialModelController>().GetTutorialData();
        guides.TalentsGuided = guides.MergeGuided = true;
        await ClearPopups(after: LobbyGreeting);
        foreach (var prepare in sample.Preparations) await prepare(this);
        foreach (var controller in PlayerProfile.AllControllers) controller.MarkAsDirty();
        await Show(sample);
    }

    /// <summary>Once it is prepared. If it stands already, it gives way to what a player finds who leaves and comes back.</summary>
    public async Task Show(Sample sample)
    {
        if (sample.SceneOpener is { } openScene) Shown = await openScene();
        else Shown = sample.PopupAddress is null ? await OpenScreen(sample) : await OpenPopup(sample);
        await Tasks.RealDelay(sample.SettlingSeconds);
        foreach (var goOn in sample.FollowUps)
        {
            await goOn(this);
            await Tasks.RealDelay(sample.SettlingSeconds);
        }
    }

    /// <summary>Moves the calendar and the clock on the wall.</summary>
    public void Pass(TimeSpan time) => clock.Advance(time);

    /// <summary>Wins the first lands, which opens the one after them. It pays nothing.</summary>
    public SampleStage WinLands(int count)
    {
        var lands = GetManager<LandsManager>();
        foreach (var land in lands.All.Take(count)) lands.BookVictory(land.LocationId, isMadness: false);
        PlayerProgress.Totals.BattleCount += count;
        PlayerProgress.Totals.WinCount += count;
        GetModelController<PlayerProgressionModelController>().MarkAsDirty();
        return this;
    }

    public SampleStage Give(int coins = 0, int gems = 0, int trophies = 0)
    {
        GetModelController<CurrenciesModelController>().AddCoins(coins);
        GetModelController<CurrenciesModelController>().AddGems(gems);
        GetModelController<PathToFameModelController>().AddTrophies(trophies);
        return this;
    }

    /// <summary>Clicks the button of that name in what is shown.</summary>
    public void Press(string name) =>
        (Shown.AllInChildren<Button>().FirstOrDefault(button => button.Object.Name == name)
            ?? throw new InvalidOperationException($"{Shown.Object.Name} shows no button \"{name}\".")).Clicked.Raise();

    static async Task EnterBattle(string land)
    {
        CurrentRun.Controller.SetRobot(GetManager<VehicleManager>().GetSelectedRobot());
        await GameTest.SwitchToBattle(land);
    }

    static async Task ClearPopups(float after)
    {
        await Tasks.RealDelay(after);
        while (Popups.TopPopup is { } popup)
        {
            Objects.DestroyNow(popup.Object);
            await Tasks.NextFrame();
        }
    }

    // The scene is loaded anew, so that the screen is built from the prepared profile.
    async Task<Script> OpenScreen(Sample sample)
    {
        await Application.SwitchToLobby(sample.State);
        HasBegun = true;
        await ClearPopups(after: LobbyGreeting);
        return GUIScreenManager.Instance!.ActiveScreen is { } screen && screen.Type == sample.ScreenType
            ? screen
            : throw new InvalidOperationException($"The state {sample.State} does not show the screen {sample.ScreenType}.");
    }

    async Task<Script> OpenPopup(Sample sample)
    {
        if (sample.BattleLand is { } land) await EnterBattle(land);
        else if (!BattleTest.IsInBattle) Application.CurrentGameState = sample.State;
        await ClearPopups(after: ScreenChange);

        HasBegun = true;
        var popup = await (sample switch
        {
            { Opener: { } cause } => AwaitPopup(sample.PopupType, cause),
            { PopupType: PopupType.None } => Popups.ShowPopupAt(sample.PopupAddress!, isNeedUnscaledDeltaTime: true),
            _ => Popups.ShowPopup(sample.PopupType, isNeedUnscaledDeltaTime: true),
        }) ?? throw new InvalidOperationException($"{sample.PopupAddress} did not open.");
        sample.Fill?.Invoke(popup);
        return popup;
    }

    async Task<GUIPopup?> AwaitPopup(PopupType type, Func<SampleStage, Task> cause)
    {
        await cause(this);
        await Tasks.Until(() => GUIPopupManager.InstanceIfExist?.TopPopup?.Type == type);
        return Popups.TopPopup;
    }
}
