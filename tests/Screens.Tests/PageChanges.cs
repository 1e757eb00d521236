using System.Text.RegularExpressions;
using static Harness.SampleVisit;

namespace Screens.Tests;

/// <summary>
/// Lets something change beneath a page that stands open, and holds what it shows then against what a player finds who leaves and comes
/// back. A page to which nobody can come back only has to look as before when the window has turned and turned back.
/// </summary>
static partial class PageChanges
{
    /// <summary>Seconds in which a page has answered.</summary>
    const float Answer = 1.5f;

    /// <summary>Only where it can be pressed can the language change.</summary>
    const string Settings = "the button Row/settings";

    /// <summary>What the day has drawn stays while it is shown; which list is folded, or scrolled away, depends on the window.</summary>
    static readonly string[] rightlyDifferent = ["talents-booster", "robots-abilities", "pass-season"];

    /// <summary>A show plays on by itself, and what chance draws or what is given once is another the next time.</summary>
    static readonly string[] neverTheSame =
    [
        "result", "result-robot", "result-left", "result-escort", "result-escort-left",
        "lottery-spin", "scene-dealing", "boss", "last-blow", "base-fallen",
    ];

    /// <summary>One line for each text and button that only one of the two pages has.</summary>
    public static List<string> FaultsOf(Sample sample)
    {
        List<string> faults = [];
        if (rightlyDifferent.Concat(neverTheSame).Contains(sample.Name)) return faults;

        using var visit = new SampleVisit();
        var page = visit.Open(sample.Given(_ =>
        {
            AdErrand.Ads.SetNoAds3H();

            // The map says it only once.
            LandsManager.IsNewLandOpen = false;
        }), Wide, English);
        var first = Read();
        if (sample.CanOpenAgain) page = visit.OpenAgain(sample);
        else Pass(hours: 0, Wide);
        Compare("nothing changes", first, Read());
        if (!sample.CanOpenAgain)
        {
            Pass(hours: 0, Upright);
            Pass(hours: 0, Wide);
            Compare("the window turns and turns back", Read(), first);
            return faults;
        }
        Change("the free hours end, and the window turns", () => Pass(hours: 3.1f, Upright));
        Change("a day passes, and the window turns back", () => Pass(hours: 24, Wide));
        if (Read().Contains(Settings)) Change("the language changes", () =>
        {
            Texts.SetLanguage(Russian);
            ServiceLocator.GetManager<ApplicationManager>().OnLanguageChanged();
        });
        return faults;

        void Pass(float hours, (int Width, int Height) window)
        {
            visit.WallClock.Advance(TimeSpan.FromHours(hours));
            Screen.Resize(window.Width, window.Height);
            EngineTest.Play(Answer, LongFrame);
        }

        void Change(string name, Action happen)
        {
            happen();

            // What has opened over the page by itself.
            foreach (var popup in Objects.All<GUIPopup>().Where(popup => popup != page)) Objects.DestroyNow(popup.Object);
            EngineTest.Play(Answer, LongFrame);
            var stood = Read();
            page = visit.OpenAgain(sample);
            Compare(name, stood, Read());
        }

        void Compare(string change, List<string> stood, List<string> opened)
        {
            faults.AddRange(Without(stood, opened).Select(part => $"When {change}, it still shows {part}."));
            faults.AddRange(Without(opened, stood).Select(part => $"When {change}, it does not show {part}."));
        }

        List<string> Read() => page.IsDestroyed ? [] : [.. TextsOf(page, sample.CanOpenAgain ? Countdown() : Number()), .. ButtonsOf(page)];
    }

    /// <param name="running">The figures that change by themselves.</param>
    static IEnumerable<string> TextsOf(Script page, Regex running) =>
        from label in page.AllInChildren<Label>()
        where label.IsRunning && label.Text is not "" && Inspection.IsVisible(label)
        select $"\"{running.Replace(label.Text, "0")}\"";

    /// <summary>What has been scrolled away can be fetched back, but the page's main button is to be seen.</summary>
    static IEnumerable<string> ButtonsOf(Script page)
    {
        Layout.AllNow();
        var main = page.Get<FocusScope>()?.First;
        return from button in page.AllInChildren<Button>()
               where Inspection.IsOffered(button) && (button.IsReachable || (button != main && Inspection.Scrolls(button)))
               select $"the button {button.Object.Parent?.Name}/{button.Object.Name}";
    }

    static List<string> Without(List<string> all, List<string> others)
    {
        var left = all.ToList();
        foreach (string other in others) left.Remove(other);
        return left;
    }

    [GeneratedRegex(@"\d+(:\d\d)+")]
    private static partial Regex Countdown();

    /// <summary>In a battle.</summary>
    [GeneratedRegex(@"\d+")]
    private static partial Regex Number();
}
