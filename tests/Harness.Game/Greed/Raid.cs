using Game;
using Xunit;

namespace Harness;

/// <summary>
/// Clicks every button of the garage, and goes on clicking those that give something. It knows no offer by name, so it also
/// finds new ones. Coins and gems are taken away as they come, so all that it gets is free. It never fights.
/// </summary>
/// <param name="avoided">Names of buttons that are left alone.</param>
public sealed class Raid(GameTest game, params string[] avoided)
{
    /// <summary>Nothing that it waits for needs short frames. The game makes up for no longer ones.</summary>
    const float LongFrame = 0.1f;

    /// <summary>A button that pays so often in one visit pays without end.</summary>
    const int MostPayments = 150;

    /// <summary>How often it goes back into a popup that closed before it had tried all of it.</summary>
    const int MostReturns = 12;

    /// <summary>A gain may come a few presses after its cause: a chest is opened, shown and closed.</summary>
    const int TrailLength = 3;

    const int MostMoves = 10_000;

    const string Home = "tab.lobby";

    /// <summary>Buttons that lead back, to the settings or to a battle; and endless no-ads, which would slow the gifts.</summary>
    static readonly string[] Avoided = ["Close", "Back", "back", "Blocker", Home, "settings", "Fight", "Again", "TakeForGood"];

    /// <summary>Buttons that have led to a gain, and those on the way to them.</summary>
    readonly HashSet<string> worthwhile = [];

    readonly HashSet<string> battleStarters = [], exhausted = [];
    readonly Dictionary<string, int> presses = [];
    readonly Dictionary<string, string> leadsTo = [], lastPressIn = [], lastTabIn = [];
    readonly List<string> trail = [];
    Haul owned, haul;

    /// <summary>What came in which popup or screen during all visits since it was last cleared.</summary>
    public Dictionary<string, Haul> Sources { get; } = [];

    /// <summary>The popups and screens that it has been in.</summary>
    public HashSet<string> Seen { get; } = [];

    static ApplicationManager Application => ServiceLocator.GetManager<ApplicationManager>();

    // Popups that were open when the chest screen came wait unseen behind it.
    static Script Place => Application.CurrentGameState != GameState.Chest && GUIPopupManager.Instance!.TopPopup is { } popup
        ? popup
        : GUIScreenManager.Instance!.ActiveScreen!;

    /// <summary>Goes through the garage until nothing gives any more. The clock on the wall stands still meanwhile.</summary>
    /// <param name="everywhere">False to go only where something was to be had before, which is much faster.</param>
    public Haul Visit(bool everywhere = true)
    {
        haul = default;
        presses.Clear();
        exhausted.Clear();
        trail.Clear();
        EngineTest.Play(2, LongFrame);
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
        throw new TimeoutException($"The visit does not end; it is in {NameOf(Place)} after {string.Join(", ", trail)}.");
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
        .Where(button => button is { Reacts: true, TakesTouches: true } && !Avoided.Concat(avoided).Contains(button.Object.Name))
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
        for (int frames = 0; frames < 10 && button.IsRunning && !button.IsReachable; frames++) EngineTest.Step(1, LongFrame);
        if (!button.IsRunning || !button.IsReachable) return;

        (IsTab(button) ? lastTabIn : lastPressIn)[name] = key;
        trail.Add(key);
        if (trail.Count > TrailLength) trail.RemoveAt(0);
        var before = Objects.All<GUIPopup>();
        game.Hands.State.Pointer = button.TouchPoint;
        game.Hands.Tap(Key.MouseLeft);
        Settle();

        if (Application.CurrentGameState == GameState.Game)
        {
            battleStarters.Add(key);
            GameTest.ReturnToLobby();
            EngineTest.Play(2, LongFrame);
        }
        else if (Place is GUIPopup opened && !before.Contains(opened)) leadsTo[key] = NameOf(opened);
    }

    void Leave(Script place)
    {
        exhausted.Add(NameOf(place));
        if (place is not GUIPopup && Objects.All<Button>().Find(IsWayHome) is { } home) game.ClickAt(home.TouchPoint);
        else game.Hands.Tap(Key.Escape);
        Settle();

        // A popup that wants an answer gets all of them again.
        if (Place != place) return;
        foreach (var button in place.AllInChildren<Button>()) presses.Remove(KeyOf(place, PageOf(place), button));
    }

    public static void Settle()
    {
        do EngineTest.Play(0.7f, LongFrame);
        while (Application.IsLoading || AdErrand.IsRunning);
    }

    /// <summary>Books what was gained, and tries again what led to it.</summary>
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

    public void EmptyPurse()
    {
        PlayerProfile.GetModelController<CurrenciesModelController>().SetCoins(0);
        PlayerProfile.GetModelController<CurrenciesModelController>().SetGems(0);
        owned = Haul.Owned;
    }
}
