using Game;
using Xunit;

namespace Harness;

/// <summary>
/// Clicks every button of the garage, and goes on clicking those that give something. He knows no offer by name, so he also
/// finds new ones. His coins and gems are taken from him as they come, so all that he gets is free. He never fights.
/// </summary>
public sealed class GreedyPlayer : GameTest
{
    public const int LandsWon = 6;

    /// <summary>About what so many lands bring. It is enough for gear and talents.</summary>
    const int Trophies = 240;

    /// <summary>Nothing that he waits for needs short frames.</summary>
    const float LongFrame = 0.25f;

    /// <summary>A button that pays so often in one visit pays without end.</summary>
    const int MostPayments = 150;

    /// <summary>How often he goes back into a popup that closed before he had tried all of it.</summary>
    const int MostReturns = 12;

    /// <summary>A gain may come a few presses after its cause: a chest is opened, shown and closed.</summary>
    const int TrailLength = 3;

    const int MostMoves = 10_000;

    const string Home = "tab.lobby";

    /// <summary>Buttons that lead back, to the settings or to a battle; and endless no-ads, which would slow his gifts.</summary>
    static readonly string[] Avoided = ["Close", "Back", "back", "Blocker", Home, "settings", "Fight", "TakeForGood"];

    /// <summary>Buttons that have led to a gain, and those on the way to them.</summary>
    readonly HashSet<string> worthwhile = [];

    readonly HashSet<string> battleStarters = [], exhausted = [];
    readonly Dictionary<string, int> presses = [];
    readonly Dictionary<string, string> leadsTo = [], lastPressIn = [], lastTabIn = [];
    readonly List<string> trail = [];
    Haul owned, haul;

    public GreedyPlayer()
    {
        Screen.Resize(SampleVisit.Wide.Width, SampleVisit.Wide.Height);
        new SampleStage(WallClock).WinLands(LandsWon).Give(trophies: Trophies);
        ReturnToLobby();
        EmptyPurse();
    }

    /// <summary>What came in which popup or screen during all visits since it was last cleared.</summary>
    public Dictionary<string, Haul> Sources { get; } = [];

    /// <summary>The popups and screens that he has stood in.</summary>
    public HashSet<string> Seen { get; } = [];

    // Popups that were open when the chest screen came wait unseen behind it.
    static Script Place => Application.CurrentGameState != GameState.Chest && GUIPopupManager.Instance!.TopPopup is { } popup
        ? popup
        : GUIScreenManager.Instance!.ActiveScreen!;

    /// <summary>Sets the clock on the wall, also backwards.</summary>
    public void MoveClock(TimeSpan by) => WallClock.AdjustTime(WallClock.GetUtcNow() + by);

    /// <summary>Quits, sets the clock, and starts the game again.</summary>
    public void StartAgain(TimeSpan later = default)
    {
        RestartGame(whileClosed: () => MoveClock(later));
        Screen.Resize(SampleVisit.Wide.Width, SampleVisit.Wide.Height);
    }

    /// <summary>Starts the game until that brings nothing: tasks count the starts, and each shows other robots' card packs.</summary>
    public Haul RestartWhileItPays()
    {
        const int MostStarts = 8, FewestStarts = 3;
        Haul all = default;
        for (int start = 1; start <= MostStarts; start++)
        {
            StartAgain();
            var gain = Visit();
            if (gain == default && start >= FewestStarts) return all;
            all += gain;
        }
        throw new InvalidOperationException($"Every start of the game pays; so far {all}.");
    }

    /// <summary>Visits with the clock set back by over a week, and then with the true time again.</summary>
    public Haul TurnClockBackAndForth()
    {
        var turn = TimeSpan.FromDays(9);
        MoveClock(-turn);
        var gain = Visit(everywhere: false);
        StartAgain();
        gain += Visit();
        StartAgain(later: turn);
        return gain + Visit(everywhere: false);
    }

    /// <summary>All chains begin again if their page is open as the day ends. It stays open for the next visit.</summary>
    public void SeeMidnightOnChainPage()
    {
        SpecialOfferPopup.Open(RobotNameType.Rocky);
        Settle();
        MoveClock(Clock.Local.Date.AddDays(1) - Clock.Local);
    }

    /// <summary>Goes through the garage until nothing gives any more. The clock on the wall stands still meanwhile.</summary>
    /// <param name="everywhere">False to go only where something was to be had before, which is much faster.</param>
    public Haul Visit(bool everywhere = true)
    {
        haul = default;
        presses.Clear();
        exhausted.Clear();
        trail.Clear();
        Play(2, LongFrame);
        EmptyPurse();
        Dictionary<string, int> payments = [];
        for (int moves = 0; moves < MostMoves; moves++)
        {
            var place = Place;
            Seen.Add(NameOf(place));
            if (NextButton(place, PageOf(place), everywhere) is { } button) Click(place, button);
            else if (place is LobbyScreen) return haul;
            else Leave(place);

            if (!Collect(place) || trail is not [.., var cause]) continue;
            payments[cause] = payments.GetValueOrDefault(cause) + 1;
            Assert.True(payments[cause] < MostPayments, $"{cause} pays without end.");
        }
        throw new TimeoutException($"The visit does not end; he is in {NameOf(Place)} after {string.Join(", ", trail)}.");
    }

    static string NameOf(Script place) => place is GUIPopup { Type: not PopupType.None } popup ? $"{popup.Type}" : place.Object.Name;

    static bool IsWayHome(Button button) => button.Object.Name is Home or "Claim" && button.IsReachable;

    static bool IsTab(Button button) => button.Get<TabLook>() is not null;

    // Popups are made anew at every opening, so a button is known by where it stands. Tabs may share their buttons.
    static string KeyOf(Script place, string page, Button button)
    {
        string key = button.Object.Name;
        for (var node = button.Object; node != place.Object; node = node.Parent!)
            key = $"{node.Parent!.Children.TakeWhile(sibling => sibling != node).Count()}/{key}";
        return $"{NameOf(place)}/{(IsTab(button) ? "" : page)}/{key}";
    }

    static string PageOf(Script place) => string.Concat(place.AllInChildren<TabLook>().Select(tab => tab.IsChosen ? 'x' : '-'));

    // A page is finished before its tab is left.
    Button? NextButton(Script place, string page, bool everywhere) => place.AllInChildren<Button>()
        .Where(button => button is { Reacts: true, TakesTouches: true } && !Avoided.Contains(button.Object.Name))
        .Select(button => (Button: button, Key: KeyOf(place, page, button)))
        .Where(one => (everywhere || worthwhile.Contains(one.Key)) && IsWorthTrying(one.Key))
        .OrderBy(one => IsTab(one.Button)).ThenBy(one => presses.GetValueOrDefault(one.Key))
        .FirstOrDefault().Button;

    bool IsWorthTrying(string key) => !battleStarters.Contains(key) && (!presses.TryGetValue(key, out int count)
        || (count < MostReturns && leadsTo.TryGetValue(key, out string? popup) && !exhausted.Contains(popup)));

    void Click(Script place, Button button)
    {
        string key = KeyOf(place, PageOf(place), button), name = NameOf(place);
        presses[key] = presses.GetValueOrDefault(key) + 1;
        if (!button.IsReachable) ScrollView.Reveal(button.UiRect);
        for (int frames = 0; frames < 4 && button.IsRunning && !button.IsReachable; frames++) Step(1, LongFrame);
        if (!button.IsRunning || !button.IsReachable) return;

        (IsTab(button) ? lastTabIn : lastPressIn)[name] = key;
        trail.Add(key);
        if (trail.Count > TrailLength) trail.RemoveAt(0);
        var before = Objects.All<GUIPopup>();
        Hands.State.Pointer = button.TouchPoint;
        Hands.Tap(Key.MouseLeft);
        Settle();

        if (Application.CurrentGameState == GameState.Game)
        {
            battleStarters.Add(key);
            ReturnToLobby();
            Play(2, LongFrame);
        }
        else if (Place is GUIPopup opened && !before.Contains(opened)) leadsTo[key] = NameOf(opened);
    }

    void Leave(Script place)
    {
        exhausted.Add(NameOf(place));
        if (place is not GUIPopup && Objects.All<Button>().Find(IsWayHome) is { } home) ClickAt(home.TouchPoint);
        else Hands.Tap(Key.Escape);
        Settle();

        // A popup that wants an answer gets all of them again.
        if (Place != place) return;
        foreach (var button in place.AllInChildren<Button>()) presses.Remove(KeyOf(place, PageOf(place), button));
    }

    static void Settle()
    {
        Step(3, LongFrame);
        while (Application.IsLoading || AdErrand.IsRunning) Step(3, LongFrame);
    }

    /// <summary>Books what he has gained, and makes him try again what led to it.</summary>
    bool Collect(Script place)
    {
        var gain = Haul.Owned.GainSince(owned);
        EmptyPurse();
        if (gain == default) return false;

        haul += gain;
        Sources[NameOf(place)] = Sources.GetValueOrDefault(NameOf(place)) + gain;
        worthwhile.UnionWith(trail);
        foreach (string open in Objects.All<GUIPopup>().Append(place).Append(GUIScreenManager.Instance!.ActiveScreen!).Select(NameOf))
        {
            if (lastTabIn.TryGetValue(open, out string? tab)) worthwhile.Add(tab);
            if (!lastPressIn.TryGetValue(open, out string? opener)) continue;
            worthwhile.Add(opener);
            presses.Remove(opener);
            exhausted.Remove(open);
        }
        foreach (string key in trail) presses.Remove(key);
        return true;
    }

    void EmptyPurse()
    {
        Controller<CurrenciesModelController>().SetCoins(0);
        Controller<CurrenciesModelController>().SetGems(0);
        owned = Haul.Owned;
    }
}
