/*
 * Checks how chests in the shop are paid for, with keys, gems or an advertisement, and where the
 * keyboard focus and the pointer end up afterwards. The base class has opened the shop before a
 * test begins; the test then sets keys and gems, presses a cell's buttons and compares the gems
 * spent, the keys left and the topmost popup. Several tests go on pressing at one place long after
 * the last key is used, with plenty of gems in the wallet, to show that haste buys nothing.
 */
namespace Screens.Tests;

public class ShopChestTests : ShopTest
{
    static long SpentGems => Controller<PlayerProgressionModelController>().GetProgressionData().TotalSpendGems;

    /// <summary>
    /// Single throws when a type has no cell or two. The cell belongs to the shop open at the time
    /// of the call, so it has to be looked up again after the shop is reopened.
    /// </summary>
    static ChestUICell Cell(ChestType chest) => Shop.ChestCells.Single(cell => cell.ChestType == chest);

    [Theory]
    [InlineData(0, "140", "1260", 10)]
    [InlineData(1, "1/1", null, 1)]
    [InlineData(7, "1/7", "7/7", 7)]
    [InlineData(12, "1/12", "10/12", 10)]
    public void Keys_come_before_gems_and_two_presses_pay_the_price_shown_once(int keys, string first, string? second, int opened)
    {
        var cell = Cell(ChestType.Gold);
        List<int> counted = [];
        Controller<PlayerProgressionModelController>().OnChestOpened.Add((_, count) => counted.Add(count));
        // 2520 is twice the price of ten chests (1260), so the second press below could be paid
        // for and would show as 2520 gems spent.
        Wallet.SetGems(2520);
        ChestKeys.Set(ChestType.Gold, keys);
        Step();
        Assert.Equal(first, cell.FirstButton.Caption.Text);
        Assert.Equal(second, cell.SecondButton.Object.Active ? cell.SecondButton.Caption.Text : null);

        // Without a second button, as with one key, the first one is pressed. Both clicks are
        // raised with no frame between them, the hardest case for a guard against paying twice.
        var button = (second is null ? cell.FirstButton : cell.SecondButton).Button;
        button.Clicked.Raise();
        button.Clicked.Raise();
        Play(0.6f);
        PressAndWait("Start");
        Assert.Equal([opened], counted);
        Assert.Equal((keys > 0 ? 0 : 1260, Math.Max(0, keys - opened)), (SpentGems, ChestKeys.Of(ChestType.Gold)));
        // With 12 keys ten are used and the button reads "1/2"; with 7 keys none are left and it
        // goes back to the price in gems.
        Assert.Equal(keys > opened ? "1/2" : "140", cell.FirstButton.Caption.Text);
    }

    [Fact]
    public void A_dozen_visits_leave_nothing_in_a_player_s_log()
    {
        Wallet.SetGems(12 * 140);
        Lines.Clear();
        for (int visit = 0; visit < 12; visit++)
        {
            PressAndWait("Gold/Grid/One");
            Objects.DestroyNow(Objects.First<ChestLootPopup>()!.Object);
            GoBack();
            PressAndWait("tab.shop");
        }
        // The wallet held exactly twelve chests' worth, so this total proves that all twelve
        // visits really bought one and that the empty log isn't due to skipped purchases.
        Assert.Equal(12 * 140, SpentGems);
        Assert.Empty(Lines);
    }

    [Fact]
    public void One_gem_short_leads_to_the_gems_and_back_to_the_chest()
    {
        // The bronze chest costs 30 gems. The pack taken on the way has to close the gap of one,
        // and the same button then has to work without the shop being opened anew.
        Wallet.SetGems(29);
        PressAndWait("Bronze/Grid/One");
        Assert.Equal(PopupType.NotEnoughGemsPopup, Top);
        FollowNotice();
        PressAndWait("Gems1");
        GoBack();
        PressAndWait("Bronze/Grid/One");
        Assert.Equal((PopupType.ChestLootPopup, 30), (Top, SpentGems));
    }

    [Theory]
    [InlineData(Advertisements.On, 30)]
    [InlineData(Advertisements.OffForAWhile, 180)]
    [InlineData(Advertisements.OffForGood, 360)]
    public void The_free_chest_opens_once_and_comes_back_after_its_wait(Advertisements advertisements, int minutes)
    {
        var cell = Cell(ChestType.Wood);
        Switch(advertisements);
        Watch("Wood/Grid/Watch");
        Play(0.6f);
        Assert.Equal(PopupType.ChestLootPopup, Top);
        Objects.DestroyNow(GUIPopupManager.Instance!.TopPopup!.Object);

        WallClock.Advance(TimeSpan.FromMinutes(minutes - 1));
        // The handler is called directly because the button can't be pressed during the wait. One
        // minute before the end it must neither open a chest nor start an advertisement; the next
        // minute completes the wait.
        cell.OnADSilverButtonClicked();
        Play(1);
        Assert.Equal((PopupType.ShopPopup, false, false), (Top, AdErrand.IsRunning, cell.AdButton.Button.Interactable));
        WallClock.Advance(TimeSpan.FromMinutes(1));
        Step();
        Assert.True(cell.AdButton.Button.Interactable);
    }

    [Fact]
    public void After_a_click_on_the_chests_the_space_bar_rings_the_one_for_an_advertisement_but_opens_one_for_a_key()
    {
        Return();
        // The space bar may put the focus on the button for the advertisement but must not start
        // it. With a gold key in hand, the same steps open a chest at once.
        Assert.Equal((Cell(ChestType.Wood).AdButton.Button, false), (Focus.Current, AdErrand.IsRunning));
        ChestKeys.Set(ChestType.Gold, 1);
        Return();
        Assert.Equal(PopupType.ChestLootPopup, Top);

        void Return()
        {
            PressAndWait("shop.tab.daily");
            PressAndWait("shop.tab.chests");
            Hands.Tap(Key.Space);
            Play(0.5f);
        }
    }

    [Fact]
    public void From_the_last_chest_the_focus_goes_back_to_one_that_opens_without_gems()
    {
        ChestKeys.Set(ChestType.Legendary, 1);
        Step();
        Hands.Tap(Key.Down);
        Focus.PassTo(Cell(ChestType.Legendary).FirstButton.Button);
        // The first two taps are made whatever is on top, since the loot popup has yet to appear;
        // after that, tapping goes on until it has closed. The limit of 20 ends the loop if it
        // never does.
        for (int taps = 0; taps < 20 && (taps < 2 || Top == PopupType.ChestLootPopup); taps++)
        {
            Hands.Tap(Key.Enter);
            Play(0.6f);
        }
        Play(1);
        Assert.Equal(Cell(ChestType.Wood).AdButton.Button, Focus.Current);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Once_the_free_chest_is_open_the_focus_goes_on_to_the_next_that_opens_without_gems(bool byMouse)
    {
        ChestKeys.Set(ChestType.Gold, 1);
        Step();
        var free = Cell(ChestType.Wood).AdButton.Button;
        if (byMouse) ClickAt(free.UiRect.ScreenCentre);
        else
        {
            Hands.Tap(Key.Down);
            Focus.PassTo(free);
            Hands.Tap(Key.Enter);
        }
        // The loop below runs only while the loot popup is on top, so it would end at once if the
        // test didn't wait here for the advertisement to finish and the chest to open.
        PlayUntil(() => Top == PopupType.ChestLootPopup);
        for (int taps = 0; taps < 20 && Top == PopupType.ChestLootPopup; taps++)
        {
            Play(0.6f);
            Hands.Tap(Key.Enter);
        }
        Play(1);
        Assert.Equal(Cell(ChestType.Gold).FirstButton.Button, Focus.Current);
    }

    [Theory]
    [InlineData(0.4f)]
    [InlineData(1)]
    public void Whoever_goes_on_with_Enter_after_the_last_key_spends_no_gems(float pause)
    {
        Wallet.SetGems(1000);
        ChestKeys.Set(ChestType.Silver, 1);
        Step();
        Hands.Tap(Key.Down);
        Focus.PassTo(Cell(ChestType.Silver).FirstButton.Button);
        Play(1);
        // Thirty presses go far beyond what one chest needs, so many of them reach whatever has
        // the focus once the key is gone. The 1000 gems would allow a purchase, and zero keys at
        // the end prove that the chest was opened.
        for (int press = 0; press < 30; press++)
        {
            Hands.Tap(Key.Enter);
            Play(pause);
        }
        Assert.Equal((0, 0), (ChestKeys.Of(ChestType.Silver), SpentGems));
    }

    [Theory]
    [InlineData("Legendary/Grid/One", 0.7f)]
    [InlineData("Legendary/Grid/One", 2.5f)]
    [InlineData("Done", 0.5f)]
    [InlineData("Done", 0.7f)]
    [InlineData("Done", 1.1f)]
    [InlineData("Done", 1.7f)]
    [InlineData("Done", 3)]
    public void Whoever_hurries_a_chest_with_clicks_at_one_spot_spends_no_gems(string spot, float apart)
    {
        // In a wide one, "Open ×10" lies where "Great!" has been.
        if (spot == "Done") Screen.Resize(1600, 900);
        Wallet.SetGems(10_000);
        ChestKeys.Set(ChestType.Legendary, 1);
        Play(0.5f);
        PressAndWait("Legendary/Grid/One");
        if (spot == "Done")
        {
            // The pointer can only be placed once the button is reachable, which may take up to 20
            // seconds. From then on it stays at that spot, so later clicks hit whatever the layout
            // puts there.
            Hands.Tap(Key.MouseLeft);
            var done = Objects.First<ChestLootPopup>()!.DoneButton;
            PlayUntil(() => done.IsReachable, mostSeconds: 20);
            PointAt(done.UiRect.ScreenCentre);
        }
        for (int click = 0; click < 20; click++)
        {
            Hands.Tap(Key.MouseLeft);
            Play(apart);
        }
        Assert.Equal((0, 0), (ChestKeys.Of(ChestType.Legendary), SpentGems));
    }

    [Fact]
    public void No_chest_promises_fewer_cards_than_a_plainer_one()
    {
        // The lower end of the range is compared: "×3–5" loses its "×", is split at the dash and
        // gives 3. The order of ChestCells counts as the order from plain to rare, and equal
        // neighbours are allowed.
        var cards = Shop.ChestCells.Select(cell => cell.Object.Find("Totals")!.InChildren<Label>()!.Text.TrimStart('×').Split('–')[0]);
        var least = cards.Select(int.Parse).ToList();
        Assert.Equal(least.Order(), least);
    }

    [Fact]
    public void The_description_shows_the_chest_and_sells_nothing()
    {
        PressAndWait("Silver/Info");
        var popup = Objects.First<ChestDescriptionPopup>()!;
        Assert.Equal((true, false), (popup.Roots[(int)ChestType.Silver].Active, popup.ButtonForGems.Object.Active));
    }

    [Fact]
    public void A_free_chest_whose_shop_has_gone_waits_as_a_key()
    {
        PressAndWait("Wood/Grid/Watch");
        // The shop goes while the advertisement runs, so there is no cell left to open the chest.
        // The reward has to be kept as a key, and the free chest still counts as used.
        Objects.Destroy(Shop.Object);
        PlayUntil(() => !AdErrand.IsRunning);
        Play(0.6f);
        OpenShop();
        var cell = Cell(ChestType.Wood);
        Assert.Equal((false, "1/1", false), (ChestUICell.IsFreeChestReady, cell.FirstButton.Caption.Text, cell.AdButton.Object.Active));
    }
}
