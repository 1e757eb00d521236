/*
 * Guards what a chest opening takes and gives: the price is paid once, the reward is given once,
 * and neither is lost when the window or the game ends in between. Each test starts with a known
 * purse of gems, opens chests through ChestLootPopup and compares gems, keys and items before and
 * after. The endings range from tearing down the popup to killing the process. Other tests cover
 * hasty input, the popup for single cards and the hint on what cards are good for.
 */
namespace Screens.Tests;

public class ChestOpeningTests : GameTest
{
    const int Purse = 5000;

    public ChestOpeningTests()
    {
        Prizes.Give(new Prize.Gems(Purse));
        Play(1.5f);
        // Popups that came up by themselves would lie over the chest window and take its presses.
        RemovePopups();
    }

    public enum Ending { PopupTornDown, GameClosed, GameKilled }

    /// <summary>
    /// Null whenever no chest window exists, in spite of the mark, and some waits below rely on
    /// that.
    /// </summary>
    static ChestLootPopup Popup => Objects.First<ChestLootPopup>()!;
    static long Gems => Till.Balance(Currency.Gems);
    static long SpentGems => Controller<PlayerProgressionModelController>().GetProgressionData().TotalSpendGems;
    static int Items => Manager<EquipmentManager>().GetEquipment().AllEquipmentItems.Count;

    // Wooden chests hold one item each, and no gems.
    [Theory]
    [InlineData(Ending.PopupTornDown, ChestPayment.Gems)]
    [InlineData(Ending.PopupTornDown, ChestPayment.Keys)]
    [InlineData(Ending.GameClosed, ChestPayment.Gems)]
    [InlineData(Ending.GameKilled, ChestPayment.Gems)]
    [InlineData(Ending.GameKilled, ChestPayment.Keys)]
    public void Ending_at_any_moment_leaves_all_as_before_or_the_price_paid_and_the_reward_owned(Ending ending, ChestPayment payment)
    {
        // The chest is started after this many frames. With 10 the window ends while the chest is
        // closed, and with 25 it ends 5 frames into the animation.
        const int StartFrame = 20;
        // Five rounds of ten chests use 50 keys, so they cannot run out on the way.
        Prizes.Give(new Prize.Keys(ChestType.Wood, 100));
        foreach (int frames in new[] { 0, 10, StartFrame + 5, 100, 260 })
        {
            // Saves the state that is about to be compared, so that a kill in this round cannot
            // fall back to an earlier one.
            PlayerProfile.SaveSoon();
            Step(30);
            var before = Holdings();
            Assert.True(ChestLootPopup.Open(ChestType.Wood, 10, payment));
            Step(Math.Min(frames, StartFrame));
            if (frames > StartFrame) Popup.PlayChestAnimation();
            Step(Math.Max(0, frames - StartFrame));

            if (ending == Ending.GameClosed) RestartGame();
            else if (ending == Ending.GameKilled) KillAndStartAgain();
            else
            {
                // With few frames played the popup may not be there yet, and it has to exist
                // before it can be torn down.
                PlayUntil(() => Popup is not null);
                Objects.DestroyNow(Popup.Object);
            }
            // The only outcome accepted for a closed game or a torn down popup. After a kill
            // within the first 100 frames, holdings exactly as before will do too, but never a
            // price without its reward or the reverse.
            var paid = payment == ChestPayment.Gems
                ? (before.Gems - ChestOpening.PriceOf(ChestType.Wood, 10).Amount, before.Keys, before.Items + 10)
                : (before.Gems, before.Keys - 10, before.Items + 10);
            // Whoever has seen the cards keeps them.
            if (ending != Ending.GameKilled || frames >= 100 || Holdings() != before) Assert.Equal(paid, Holdings());
        }

        static (long Gems, int Keys, int Items) Holdings() => (Gems, ChestKeys.Of(ChestType.Wood), Items);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_paid_chest_left_closed_until_the_game_saves_and_is_killed_is_not_lost(bool losesFocus)
    {
        int items = Items;
        ChestLootPopup.Open(ChestType.Wood, 1, ChestPayment.Gems);
        // Losing focus must save at once, so a second is enough. Otherwise the test waits past the
        // regular save, in coarse frames to keep it quick.
        Play(losesFocus ? 1 : PlayerProfile.Frequency + 10, frameTime: 0.1f);
        if (losesFocus) App.SetFocus(false);
        KillAndStartAgain();
        Assert.Equal((Purse - ChestOpening.PriceOf(ChestType.Wood, 1).Amount, items + 1), (Gems, Items));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_closes_the_window_before_a_chest_has_shown_its_cards_finds_them_on_a_page(bool isOpened)
    {
        ChestLootPopup.Open(ChestType.Silver, 1, ChestPayment.Gems);
        Play(0.5f);
        // The cards are drawn as soon as the chest is paid for, so their number is known while it
        // is still closed.
        int cards = Manager<ChestRewardManager>().LastGenerated.Count;
        if (isOpened) OpenToTheEnd();
        RestartGame();
        Play(5);
        // Cards that were seen in the window are not shown again, and the others appear one by one
        // on the page.
        Assert.Equal(isOpened ? 0 : cards, Objects.All<AutoModeRewardUIElement>().Count);
    }

    [Fact]
    public void Second_presses_pay_nothing_and_the_cards_shown_are_what_is_given()
    {
        long coins = Till.Balance(Currency.Coins);
        int items = Items;
        Assert.True(ChestLootPopup.Open(ChestType.Silver, 10, ChestPayment.Gems));
        // Refused while the first opening is there, and the gems below show that only that one was
        // paid. Ten chests cost as much as nine.
        Assert.False(ChestLootPopup.Open(ChestType.Silver, 10, ChestPayment.Gems));
        Assert.Equal(Purse - 9 * Manager<BalanceManager>().PriceForSilverChest, Gems);
        Play(0.5f);
        Press("Start");
        // The chest is already opening, so neither a second start nor an early purchase may have
        // an effect.
        Popup.PlayChestAnimation();
        Popup.GenerateOnce();
        PlayUntil(() => Popup.MoreButtons.IsRunning, mostSeconds: 6);
        Assert.Contains(Objects.All<UiParticles>(), flight => flight.IsPlaying);
        var coinCard = Assert.Single(Popup.Dealer.AllInChildren<CardUI>(), card => card.RewardType == OfferedReward.Coins);
        Assert.Equal((CountConverter.ToText(Till.Balance(Currency.Coins) - coins), items + 10), (coinCard.AmountText.Text, Items));

        // Of three presses in a row only the first buys, which makes the price of one chest.
        long spent = SpentGems;
        Popup.GenerateOnce();
        Popup.GenerateOnce();
        Popup.GenerateTen();
        Assert.Equal(spent + Manager<BalanceManager>().PriceForSilverChest, SpentGems);
    }

    /// <summary>
    /// A full set takes as many keys as there are, up to ten: 5 keys open 5 and leave none, while
    /// 12 open 10 and leave 2. The first chest is free and uses no key.
    /// </summary>
    [Theory]
    [InlineData(5, "1/5", "5/5", 0)]
    [InlineData(12, "1/12", "10/12", 2)]
    public void Keys_open_more_before_gems_do(int keys, string one, string many, int left)
    {
        Prizes.Give(new Prize.Keys(ChestType.Wood, keys));
        ChestLootPopup.Open(ChestType.Wood, 1, ChestPayment.Free);
        OpenToTheEnd();
        Assert.Equal((one, many), (Popup.MoreButtons.OneButton.Caption.Text, Popup.MoreButtons.ManyButton.Caption.Text));
        Press("Ten");
        OpenToTheEnd();
        // The gems are untouched, and the button for many stays only while keys are left.
        Assert.Equal((left, Purse, left > 0), (ChestKeys.Of(ChestType.Wood), Gems, Popup.MoreButtons.ManyButton.Object.Active));
        Press("Done");
        PlayUntil(() => Popup is null);
    }

    [Fact]
    public void Hammering_enter_opens_the_chest_and_leaves_without_buying_another()
    {
        int items = Items;
        ChestLootPopup.Open(ChestType.Bronze, 1, ChestPayment.Free);
        Play(0.5f);
        // Enter first opens the chest and then leaves the window. The limit of 60 taps keeps the
        // loop from running on if the window never closes.
        for (int tap = 0; tap < 60 && Popup is { IsHidden: false }; tap++)
        {
            Hands.Tap(Key.Enter);
            Play(0.2f);
        }
        // More gems than at the start show that the chest's own were given and that none were
        // spent.
        Assert.True(Popup is not { IsHidden: false } && Gems > Purse && Items == items + 1);
    }

    [Fact]
    public void Clicking_on_where_another_chest_was_bought_buys_one_more_only_after_the_pointer_has_moved()
    {
        ChestLootPopup.Open(ChestType.Bronze, 1, ChestPayment.Free);
        OpenToTheEnd();
        int items = Items;
        Press("One");
        // The pointer rests where One was pressed, and that button returns to the same place.
        // Twelve seconds of clicking there must not buy again.
        for (int click = 0; click < 60; click++)
        {
            Play(0.2f);
            Hands.Tap(Key.MouseLeft);
        }
        Play(2);
        Hands.Tap(Key.MouseLeft);
        Assert.Equal(items + 1, Items);

        Play(0.5f);
        // Moving the pointer by 15 shows intent, so the next click counts.
        PointAt(Hands.State.Pointer + new Vector2(15, 0));
        Hands.Tap(Key.MouseLeft);
        Assert.Equal(items + 2, Items);
    }

    [Fact]
    public void One_gem_or_one_key_short_opens_nothing()
    {
        // Leaves exactly one gem less than ten gold chests cost. No key was given either, so a
        // single chest is one key short.
        Till.TryPay(Price.Gems(Purse - ChestOpening.PriceOf(ChestType.Gold, 10).Amount + 1));
        Assert.False(ChestLootPopup.Open(ChestType.Gold, 1, ChestPayment.Keys));
        Assert.False(ChestLootPopup.Open(ChestType.Gold, 10, ChestPayment.Gems));
        Assert.True(GUIManager.IsPopupOpen(PopupType.NotEnoughGemsPopup));
    }

    /// <summary>
    /// The popup goes after 3 frames, before its animation can have ended, or after 90.
    /// </summary>
    [Theory]
    [InlineData(3)]
    [InlineData(90)]
    public void A_single_card_gives_once_however_early_it_goes_and_a_second_one_gives_without_a_popup(int frames)
    {
        int items = Items, closed = 0;
        SingleCardsPopup.Show(OfferedReward.EpicEquipment, 3, RobotNameType.Spider, () => closed++);
        // The second call comes while the first popup is up. Its cards and its callback must
        // arrive although only one popup is ever destroyed here.
        SingleCardsPopup.ShowVisual(OfferedReward.LegendaryCards, 10, "", RobotNameType.Alfa, null, () => closed++);
        Step(frames);
        Objects.DestroyNow(Objects.First<SingleCardsPopup>()!.Object);
        Play(1);
        Assert.Equal((items + 1, 10, 2), (Items, Manager<VehicleManager>().GetRobotCardsAmount(RobotNameType.Alfa), closed));
    }

    [Fact]
    public void Gear_has_shown_its_face_before_it_can_be_clicked_away()
    {
        SingleCardsPopup.Show(OfferedReward.EpicEquipment, 1, RobotNameType.Spider, () => { });
        // The back button is caught as it starts to grow. By then the card must have turned, or a
        // quick click could close the popup before the gear was seen.
        PlayUntil(() => Objects.First<SingleCardsPopup>()?.BackButton?.Transform.LocalScale.X > 0.1f);
        Assert.False(Objects.First<SingleCardsPopup>()!.Object.InChildren<CardTurn>()!.Back.Object.Active);
    }

    [Fact]
    public void Cards_promise_stars_only_for_a_robot_that_lacks_some()
    {
        List<Prize> cards = [new Prize.Cards(RobotNameType.Rocky, 5)];
        Assert.Equal("Cards earn a robot new stars.", PrizeUse.Of(cards));
        // Fills up all the stars, after which the same cards have no star left to promise.
        VehicleManager.Robots.IncreaseAbilityStars(RobotNameType.Rocky, Manager<VehicleManager>().GetStarCount());
        Assert.Equal("", PrizeUse.Of(cards));
    }

    /// <summary>
    /// Plays an opening until Done reacts, so that callers can press the buttons at the end
    /// straight away. The half second lets the popup come up before the chest is started.
    /// </summary>
    static void OpenToTheEnd()
    {
        Play(0.5f);
        Popup.PlayChestAnimation();
        PlayUntil(() => Popup.DoneButton.Reacts);
    }
}
