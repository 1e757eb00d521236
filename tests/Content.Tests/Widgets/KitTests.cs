/*
 * Puts the widgets of shops and events on one page with three tabs and tries them by clicks, steps
 * and moved clocks. Build lays out the empty widgets, and Open creates the page from it, shows it
 * and fills the widgets by their position, so the order in Build and the indices in Open have to
 * change together. Tests that use the page call Open first, since it sets the field the others
 * read. The last test needs no page and opens a popup of the game instead.
 */
using Game;

namespace Content.Tests;

/// <summary>The widgets of shops and events, together on one page.</summary>
public class KitTests : GameTest
{
    const int TrackRows = 20;

    static readonly StoreOffer Weekly = StoreOffer.Weekly("supply");

    /// <summary>
    /// The order matters: Open picks prizes for milestones and tasks by index, and the rows of the
    /// track run through the list in turn.
    /// </summary>
    static readonly Prize[] AllKinds =
    [
        new Prize.Coins(12_345), new Prize.Gems(60), new Prize.Energy(10), new Prize.Trophies(5), new Prize.Keys(ChestType.Gold, 2),
        new Prize.Chests(ChestType.Legendary), new Prize.Cards(RobotNameType.Dred, 8), new Prize.Robot(RobotNameType.Spider, 1),
        new Prize.RandomEquipment(RarityType.Rare), new Prize.Token("MissionPoints", 20),
    ];

    /// <summary>
    /// Null until Open has run.
    /// </summary>
    GUIPopup page = null!;

    Tabs Tabs => page.InChildren<Tabs>()!;

    [Theory]
    [InlineData(1280, 720, "English")]
    [InlineData(540, 960, "Russian")]
    public void Every_tab_of_a_page_can_be_reached_and_every_prize_has_a_picture(int width, int height, string language)
    {
        Screen.Resize(width, height);
        Texts.SetLanguage(language);
        Open();
        for (int index = 0; index < Tabs.Pages.Count; index++)
        {
            Click(Tabs.Looks[index].Require<Button>());
            Play(1.5f);
            // Compares the indices of the active pages, so a page left showing beside the chosen
            // one fails as well.
            Assert.Equal([index], Tabs.Pages.Index().Where(tab => tab.Item.Active).Select(tab => tab.Index));
            Assert.All(page.AllInChildren<PrizeTile>(), tile => Assert.NotNull(tile.Icon.Sprite));
            using var picture = Picture(Theme.Night.Top);
            picture.Keep($"kit-{index}-{width}x{height}");
        }
    }

    [Fact]
    public void An_offer_counts_down_its_days_and_comes_back_by_itself()
    {
        Open();
        var offer = page.InChildren<GemsOfferGUIElement>()!;
        // The purchase gives one gem. After two clicks the balance must be 1, so the first has to
        // switch the button off before the second arrives.
        offer.OnOfferPress.Add(_ => Till.Purchase(offer.Offer, () => Prizes.Give(new Prize.Gems(1))).Forget());
        Click(offer.Button.Button);
        Click(offer.Button.Button);
        Assert.Equal((1, false), (Till.Balance(Currency.Gems), offer.Button.Button.Interactable));

        // Leaves exactly 36 hours of the week's offer, hence the caption of one day and twelve
        // hours. The step lets the widget notice the moved clock.
        WallClock.Advance(Till.TimeLeft(Weekly) - TimeSpan.FromHours(36));
        Step();
        Assert.Equal("1d 12:00:00", offer.Button.Caption.Text);
        WallClock.Advance(TimeSpan.FromHours(36));
        Step();
        Assert.Equal(("Claim", true), (offer.Button.Caption.Text, offer.Button.Button.Interactable));
    }

    [Fact]
    public void A_countdown_shows_a_begun_second_whole_and_tells_of_each_end_once()
    {
        Open();
        var countdown = page.InChildren<Countdown>()!;
        int ends = 0;
        // Sets the next end from within the event: one minute ahead the first time, two the
        // second. A countdown that told of one end twice would thus show 02:00 and not 01:00.
        countdown.Ended.Add(() => countdown.Until(Clock.Utc.AddMinutes(++ends)));
        WallClock.Advance(TimeSpan.FromDays(7));
        Step(3);
        Assert.Equal((1, "01:00"), (ends, countdown.Label.Text));

        // About 59.1 seconds remain and are shown as a full minute. After 59 more about 0.1
        // remains, shown as 00:01, and the end hasn't come again.
        WallClock.Advance(TimeSpan.FromSeconds(0.9));
        Step();
        Assert.Equal("01:00", countdown.Label.Text);
        WallClock.Advance(TimeSpan.FromSeconds(59));
        Step();
        Assert.Equal((1, "00:01"), (ends, countdown.Label.Text));
    }

    /// <summary>
    /// The second value is the expected scroll position, 1 at the top and 0 at the bottom. Null
    /// stands for a row far enough from both ends to be brought to the middle.
    /// </summary>
    [Theory]
    [InlineData(0, 1f)]
    [InlineData(TrackRows - 1, 0f)]
    [InlineData(9, null)]
    public void A_track_fills_its_rail_up_to_a_row_and_glides_there_as_far_as_it_reaches_also_while_time_stands(int row, float? end)
    {
        Open();
        Tabs.Selected = 1;
        var track = page.InChildren<RewardTrack>()!;
        // Starts away from the targets, so that a Reveal that did nothing would fail.
        track.Require<ScrollView>().VerticalPosition = 0.7f;
        Clock.Scale = 0;
        track.Reveal(row);
        Step(120);
        Assert.False(track.Snap.IsSnapping);
        if (end is null) Assert.Equal(track.UiRect.ScreenCentre.Y, track.Rows.Children[row].UiRect.ScreenCentre.Y, tolerance: 1);
        else Assert.Equal(end.Value, track.Require<ScrollView>().VerticalPosition, tolerance: 0.001);

        // With a whole number the fill ends at the centre of that row, so its lower edge is
        // compared with the row's centre.
        track.ShowProgress(row);
        Assert.Equal(track.Rows.Children[row].UiRect.WorldCentre.Y, track.RailFill.WorldArea.Min.Y, tolerance: 2 * Theme.Border);
    }

    [Fact]
    public void Only_a_reached_milestone_can_be_pressed_and_its_coins_fly_to_the_counter_on_top()
    {
        Open();
        Tabs.Selected = 2;
        Play(0.5f);
        var milestones = page.InChildren<MilestoneTrack>()!;
        List<int> pressed = [];
        milestones.Pressed.Add(pressed.Add);
        foreach (var stop in milestones.Stops) Click(stop.Claim.Button);
        // Of the stops at 20, 50, 60 and 100 points, the first is taken and the last two lie
        // beyond the 55 points reached. That leaves index 1.
        Assert.Equal([1], pressed);
        // The stops stand at equal distances, whatever their points. 55 is halfway from the second
        // stop at 50 to the third at 60, so the bar is at (2 + 0.5) / 4 = 0.625.
        Assert.Equal(0.625f, milestones.Bar.Fraction);

        milestones.Stops[1].Claim.ShowTaking();
        var flight = Objects.All<UiParticles>().Single(particles => particles.IsPlaying);
        // The coins have to fly to a counter on this page, not to one elsewhere in the game.
        Assert.True(flight.Target!.Object.IsWithin(page.Object));
        Play(0.3f);
        using (var picture = Picture(Theme.Night.Top)) picture.Keep("kit-flight");
        Play(2);
        Assert.True(flight.IsDestroyed);
    }

    [Fact]
    public void A_popup_opens_and_closes_over_a_stopped_game()
    {
        // Opening and closing have to run on unscaled time, or the popup would never finish
        // either.
        Clock.Scale = 0;
        var popup = Finish(GUIManager.ShowPopup(PopupType.EnergyPopup))!;
        Step(30);
        Click(popup.CloseButton!);
        Step(30);
        Assert.True(popup.IsDestroyed);
    }

    void Click(Button button) => ClickAt(button.TouchPoint);

    static SceneObject Build()
    {
        var prices = Ui.Grid(2, new(400, 124), Theme.Gap, [.. Enumerable.Range(0, 7).Select(_ => Ui.PriceButton()), Ui.OfferButton()]);
        // One tile more than there are kinds, for the prize that Open draws at random.
        var tiles = Ui.Grid(4, new(200), Theme.Gap, Enumerable.Range(0, AllKinds.Length + 1).Select(_ => Ui.PrizeTile(200)));
        var tasks = Ui.List(Theme.Gap / 2, Ui.TaskRow(), Ui.TaskRow(), Ui.TaskRow());
        return Ui.Page(PopupType.ShopPopup, "tab.shop", Ui.Tabbed(
            new("tab.shop", "icons/shop", Ui.Scroll(Ui.Column(Ui.Countdown(), prices, tiles))),
            new("tab.lands", "icons/map", Ui.Track(() => Ui.Row(gap: 160, Ui.Claim(), Ui.Claim(swatch: Theme.Orange)), rowHeight: 200)),
            new("tab.talents", "icons/chip", Ui.Column(Ui.TabStrip("price.daily", "price.weekly"), Ui.Milestones(), tasks.Filling().Flexible()))),
            new GUIPopup());
    }

    void Open()
    {
        page = Objects.Create<GUIPopup>(new Template(Build), GUIPopupManager.Instance!.PopupRoot ?? GUIPopupManager.Instance.Object);
        page.Show(GUIPopup.DefaultDelay, isNeedUnscaledDeltaTime: true);
        page.InChildren<Countdown>()!.Until(Clock.Utc.AddDays(6.5));
        var prices = page.AllInChildren<PriceButton>();
        prices[0].ShowPrice(Price.Coins(500));
        prices[1].ShowPrice(Price.Gems(30));
        prices[2].ShowAd();
        prices[3].ShowFree();
        prices[4].ShowWait(() => TimeSpan.FromDays(6.5));
        prices[5].ShowTaken();
        prices[6].ShowOffer(StoreOffer.Daily("gems"));
        page.InChildren<GemsOfferGUIElement>()!.Initialize(Weekly);
        // Zip ends with the shorter list, so a tile without a prize would stay unfilled.
        foreach (var (tile, prize) in page.AllInChildren<PrizeTile>().Zip([.. AllKinds, .. Prizes.Draw(new(RarityType.Epic))])) tile.Show(prize);

        // Pages that aren't chosen are inactive, and a search passes over them unless told
        // otherwise.
        var track = Tabs.Pages[1].InChildren<RewardTrack>(inactiveToo: true)!;
        // Gives the three states of a claim: rows 0 and 1 are taken, row 2 is reached but not
        // taken, and the others aren't reached.
        foreach (var (index, row) in track.Fill<Row>(TrackRows).Index())
            foreach (var claim in row.Object.AllInChildren<ClaimView>(inactiveToo: true))
                claim.Show(AllKinds[index % AllKinds.Length], ClaimView.StateOf(isReached: index < 3, isTaken: index < 2));
        // Halfway between the centres of row 2, the last one reached, and row 3.
        track.ShowProgress(2.5f);

        Tabs.Pages[2].InChildren<MilestoneTrack>(inactiveToo: true)!.Show(55,
            [new(20, AllKinds[1], true), new(50, AllKinds[0], false), new(60, AllKinds[4], false), new(100, AllKinds[5], false)]);
        // The first task is complete and unclaimed, the second stands at 350 of 1000, and the
        // third is complete and taken.
        foreach (var (index, row) in Tabs.Pages[2].AllInChildren<TaskRow>(inactiveToo: true).Index())
            row.Show(Texts.Translate("task.SpendCoins.1000"), index == 1 ? 350 : 1000, 1000, AllKinds[index], isTaken: index == 2);
        Play(0.5f);
    }
}
