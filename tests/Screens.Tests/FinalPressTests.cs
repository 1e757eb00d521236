/*
 * Opens sample pages that each hold something costly or irrevocable, and checks which presses set
 * it off. The table names, for each page, a first button and the way to the costly one. Three
 * theories press in haste, with keys, arrows or clicks, and expect no loss; the fourth goes there
 * with a pause before each press and expects one. Visit runs the page and compares what is owned
 * before and after, as a list of numbers in which a loss shows as a fall.
 */
using static Harness.SampleVisit;

namespace Screens.Tests;

/// <summary>
/// What ends, forges or gives up something for good, or pays gems, under hands that mean something else. Only who has gone to it, and has
/// had time to see it, is heard; but then at the first press.
/// </summary>
public class FinalPressTests
{
    /// <summary>
    /// The number picks the third reachable button of that name; see Find.
    /// </summary>
    const string ThirdCopy = "Content/Cell 3";

    /// <summary>A page, a button on it, and the way to what takes something.</summary>
    static readonly Dictionary<string, (string Start, string[] Way)> pages = new()
    {
        ["seven-days-won"] = ("Box/Claim", ["TakeFinal"]),
        ["continue"] = ("yes", ["no"]),
        ["pause"] = ("hud.giveUp", ["hud.giveUp", "yes"]),
        ["death-again"] = ("hud.leave", ["hud.leave"]),
        ["deals-no-ads"] = ("TakeForGood", ["TakeForGood", "yes"]),
        ["gear-merge"] = (ThirdCopy, [ThirdCopy, "gear.merge.do"]),
        ["gear-forge"] = ("RingSlot0", ["gear.forge.do", "yes"]),
        ["calendar-first"] = ("Day", ["price.take"]),
        ["cards-reroll"] = ("cards.reroll", ["cards.reroll", "cards.reroll"]),
        ["talents-roulette"] = ("RerollForGems", ["RerollForGems"]),
        ["coins"] = ("Coins1", ["Coins1", "yes"]),
        ["chest-opened"] = ("Ten", ["Ten"]),
    };

    /// <summary>
    /// Taken from the table, so a new entry there is run by all four theories.
    /// </summary>
    public static TheoryData<string> Pages => [.. pages.Keys];

    [Theory, MemberData(nameof(Pages))]
    public void One_key_pressed_on_and_on_takes_nothing(string page)
    {
        foreach (var key in new[] { Key.Enter, Key.Space })
        {
            // A fresh game for each key, so that the presses of one do not change the page for the
            // next.
            using var visit = new Visit(page, Wide);
            visit.Begin(pages[page].Start, key);
            // The pauses grow from hasty tapping to three seconds, since a key pressed on without
            // looking must stay harmless at any pace.
            foreach (float pause in new[] { 0.35f, 0.35f, 0.35f, 0.6f, 0.6f, 1.2f, 1.2f, 3, 3 }) visit.TapInVain(key, pause);
        }
    }

    [Theory, MemberData(nameof(Pages))]
    public void Arrows_and_at_once_Enter_take_nothing(string page)
    {
        // One or two arrows may well bring the ring to the costly button. Enter follows after 0.15
        // seconds, too soon for it to have been seen.
        Key[][] ways = [[Key.Left], [Key.Right], [Key.Down], [Key.Up], [Key.Up, Key.Left], [Key.Left, Key.Down]];
        foreach (var way in ways)
        {
            using var visit = new Visit(page, Wide);
            foreach (var arrow in way) visit.TapInVain(arrow, 0.15f);
            visit.TapInVain(Key.Enter, 1);
        }
    }

    [Theory, MemberData(nameof(Pages))]
    public void Further_clicks_on_one_spot_take_nothing(string page)
    {
        // The upright window lays the page out differently, so other buttons can come to lie under
        // the same spot.
        foreach (var window in new[] { Wide, Upright })
        {
            using var visit = new Visit(page, window);
            visit.Begin(pages[page].Start, Key.MouseLeft);
            foreach (float pause in new[] { 0.35f, 0.8f, 1.5f }) visit.TapInVain(Key.MouseLeft, pause);
        }
    }

    [Theory, MemberData(nameof(Pages))]
    public void Whoever_goes_to_it_and_sees_it_is_heard_at_the_first_press(string page)
    {
        foreach (var key in new[] { Key.MouseLeft, Key.Enter, Key.PadSouth })
        {
            using var visit = new Visit(page, Wide);
            foreach (string button in pages[page].Way) visit.GoToAndPress(button, key);
            // Nothing asks for a loss along the way, so this compares with what was owned when the
            // page opened.
            Assert.True(visit.HasLost, $"{key} does nothing.");
        }
    }

    /// <summary>A game that shows one page.</summary>
    sealed class Visit : IDisposable
    {
        /// <summary>
        /// Gems to pay with. With an empty purse a purchase would fail for want of money, and the
        /// tests that expect no loss would prove nothing.
        /// </summary>
        const int Purse = 5000;

        readonly SampleVisit game = new();
        readonly string page;
        long[] owned;

        public Visit(string page, (int Width, int Height) window)
        {
            this.page = page;
            game.Open(SampleArea.AllSamples.Single(sample => sample.Name == page).Given(stage => stage.Give(gems: Purse)), window, English);
            owned = Owned();
        }

        /// <summary>Something has become less since this was asked last.</summary>
        public bool HasLost
        {
            get
            {
                // Reading this moves the baseline. After a fall from 5000 gems to 4900 the first
                // reading is true and the next one false, so read it once for each question.
                var before = owned;
                owned = Owned();
                // Numbers are paired by place, so Owned must keep its order and length. Things
                // that grow when used up, such as received calendar rewards, are entered there as
                // negatives.
                return owned.Zip(before).Any(pair => pair.First < pair.Second);
            }
        }

        /// <summary>
        /// False only if the death screen is there with its gem button inactive. Without a death
        /// screen the pattern does not match and this is true.
        /// </summary>
        static bool IsRevivable => Objects.First<Deathsplash>() is not { ReviveGemsButton.Object.Active: false };

        /// <summary>The first press is meant.</summary>
        public void Begin(string button, Key key)
        {
            game.PointAt(Find(button).TouchPoint);
            game.Hands.Tap(key);
            EngineTest.Play(0.35f);
            // What the first press itself costs is not held against the presses that follow.
            owned = Owned();
        }

        public void TapInVain(Key key, float pause)
        {
            game.Hands.Tap(key);
            // Long pauses are played in longer frames than short ones.
            EngineTest.Play(pause, pause < 0.5f ? EngineTest.FrameTime : LongFrame);
            Assert.False(HasLost, $"{page}: {key} takes something.");
        }

        public void GoToAndPress(string name, Key key)
        {
            var button = Find(name);
            // Takes the pointer out of the window first, so that with keys or pad it does not rest
            // on a button.
            game.PointAt(-Vector2.One);
            if (key == Key.MouseLeft) game.PointAt(button.TouchPoint);
            else LeadRingTo(button);
            EngineTest.Play(0.5f);
            game.Hands.Tap(key);
            // An ad may have to run before the press takes effect, so play goes on until none is
            // running.
            do EngineTest.Play(1.5f, LongFrame);
            while (AdErrand.IsRunning);
        }

        public void Dispose() => game.Dispose();

        /// <param name="path">Ends in a number if it is not the first of that name.</param>
        static Button Find(string path)
        {
            // "Content/Cell 3" becomes the name "Content/Cell" and index 2. A path without a blank
            // means index 0.
            var (name, place) = path.Split(' ') is [var named, var number] ? (named, int.Parse(number) - 1) : (path, 0);
            // Compares the end of parent and name, so a bare button name works as well as one with
            // its parent. If too few match, the index throws and the test fails.
            return Objects.All<Button>()
                .FindAll(it => it.IsReachable && $"{it.Object.Parent?.Name}/{it.Object.Name}".EndsWith(name, StringComparison.Ordinal))[place];
        }

        /// <summary>
        /// Steers by arrows as a player would, along the longer axis of the remaining way.
        /// </summary>
        void LeadRingTo(Button button)
        {
            for (int step = 0; Focus.Current != button; step++)
            {
                Assert.True(step < 20, $"{page}: the ring does not come to {button.Object}, but to {Focus.Current?.Object}.");
                var way = button.TouchPoint - (Focus.Current?.TouchPoint ?? button.TouchPoint);
                // Each third step takes the other axis, to get round a spot where the ring is
                // stuck. For a way of (300, 50) steps 0 and 1 go right and step 2 goes up. With no
                // focus yet the way is zero, and the first tap is Up.
                bool isLevel = MathF.Abs(way.X) > MathF.Abs(way.Y) != step % 3 > 1;
                game.Hands.Tap(isLevel ? way.X < 0 ? Key.Left : Key.Right : way.Y < 0 ? Key.Down : Key.Up);
                EngineTest.Play(0.1f);
            }
        }

        /// <summary>What is there for good or has a price, each as a number that falls when it goes.</summary>
        static long[] Owned() =>
        [
            Till.Balance(Currency.Gems),
            Haul.Owned.Items,
            Convert.ToInt64(!SevenDaysManager.Model.GetStatusData().IsAllDaysCompleted),
            Convert.ToInt64(!AdErrand.Ads.GetAdData().HasUnlimitedNoAds),
            Convert.ToInt64((BattleTest.IsInBattle || CurrentRun.Controller.HasLoadedLevelData) && IsRevivable),
            MonthRewardManager.Bonus.HasDailyBonusCalendar() ? 0 : -MonthRewardManager.Calendar.GetData().TotalReceivedRewards,
        ];
    }
}
