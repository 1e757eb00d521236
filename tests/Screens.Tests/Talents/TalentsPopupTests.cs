/*
 * Checks the page where coins or free spins roll three reels and the player picks one talent to
 * raise, together with its rerolls, its booster and its supply of spins. The constructor fixes the
 * wallet, and most tests call Open, roll, let SpinSeconds pass and choose a reel. A roll counts as
 * a raised level before the choice, with the first reel's talent standing in; choosing another
 * reel moves the level there. So levels, coins and gems are compared together.
 */
namespace Screens.Tests;

public class TalentsPopupTests : GameTest
{
    const int Coins = 5000, Gems = 100, FirstPrice = 100;
    const float SpinSeconds = 1.9f;

    public TalentsPopupTests()
    {
        Wallet.SetCoins(Coins);
        Wallet.SetGems(Gems);
        Play(1);
    }

    static CurrenciesModelController Wallet => Controller<CurrenciesModelController>();
    static TalentsModelController Saved => Controller<TalentsModelController>();
    static TalentsManager Talents => Manager<TalentsManager>();
    static TalentsPopup Popup => Objects.First<TalentsPopup>()!;
    /// <summary>
    /// Evaluated at each use, so a value kept from before a reroll is out of date. Index 0 belongs
    /// to "Reel1".
    /// </summary>
    static TalentType[] Results => [.. Popup.Roulette.RouletteColumns.Select(column => column.PeekTalentType)];

    [Fact]
    public void A_roll_is_paid_once_and_raises_only_the_talent_that_the_chosen_reel_shows()
    {
        Open();
        Press("Roll");
        Popup.OnUnlockButtonClicked();
        // Neither the second unlock nor a choice made while the reels turn may count; either would
        // show in the price or the levels below.
        Popup.Roulette.RouletteColumns[1].InvokeOnTalentSelected();
        Play(SpinSeconds);
        var reel = Popup.Roulette.RouletteColumns[2];
        // Finds the talent that the player sees, the tile whose centre is nearest to the reel's
        // centre, instead of asking the reel for its result. This catches a strip that stops on
        // another tile than the one that is raised.
        var shown = reel.Strip.Object.Children.Select(tile => tile.Require<TalentView>())
            .MinBy(tile => Vector2.Distance(tile.UiRect.ScreenCentre, reel.UiRect.ScreenCentre))!.Type;
        Assert.Equal(3, Results.Distinct().Count());

        Press("Reel3");
        // A choice on another reel after the first must be ignored, or the player's level would be
        // 2.
        Popup.Roulette.RouletteColumns[0].InvokeOnTalentSelected();
        Assert.Equal((Coins - FirstPrice, 1, 1), (Wallet.CoinsAmount, Talents.GetPlayerLevel(), Talents.GetTalentLevel(shown)));
    }

    [Fact]
    public void No_ads_taken_in_the_middle_of_a_roll_makes_its_reroll_free()
    {
        Open();
        Press("Roll");
        Play(SpinSeconds);
        Press("NoAds");
        Play(0.6f);
        Press("TakeThreeHours");
        Play(1);
        Press("RerollFree");
        Play(SpinSeconds);
        Press("Reel1");
        Assert.Equal((Coins - FirstPrice, Gems, 1), (Wallet.CoinsAmount, Wallet.GemsAmount, Talents.GetPlayerLevel()));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(3)]
    [InlineData(30)]
    [InlineData(130)]
    public void A_kill_in_a_roll_never_parts_the_price_from_the_talent(int frames)
    {
        Open();
        // The save is requested and given 20 frames, so that the game after a kill has the full
        // wallet to return to even if the roll itself was not yet written.
        PlayerProfile.SaveSoon();
        Step(20);
        Press("Roll");
        Step(frames);
        KillAndStartAgain();
        Play(3);
        int level = Talents.GetPlayerLevel();
        // Right after the press, either state may have been saved, so 0 and 1 are both allowed.
        // From 30 frames on the roll has to be on record, although no reel was chosen. In both
        // cases 100 coins are missing per level.
        Assert.InRange(level, frames < 30 ? 0 : 1, 1);
        Assert.Equal(Coins - level * FirstPrice, Wallet.CoinsAmount);
    }

    [Fact]
    public void Nothing_closes_the_page_before_a_talent_is_chosen()
    {
        Open();
        Press("Roll");
        // The first pass tries to close the page while the reels turn, the second after they have
        // stopped and a choice is due.
        foreach (float seconds in (float[])[0.2f, SpinSeconds])
        {
            Play(seconds);
            Hands.Tap(Key.Escape);
            Press("Close");
        }
        Play(1);
        var chosen = Results[1];
        Press("Reel2");
        Assert.Equal((1, 1), (Talents.GetTalentLevel(chosen), Talents.GetPlayerLevel()));

        Hands.Tap(Key.Escape);
        Play(1);
        Assert.False(GUIManager.IsPopupOpen(PopupType.TalentsPopup));
    }

    [Fact]
    public void Rerolls_grow_dearer_and_nothing_can_be_chosen_while_an_advertisement_is_due()
    {
        Open();
        Press("Roll");
        Play(SpinSeconds);
        Press("RerollForGems");
        // A second click during the reroll must cost nothing; otherwise the gems at the end would
        // not fit.
        Popup.Roulette.OnUpdateButtonClicked();
        Play(SpinSeconds);
        Press("RerollForAd");
        Popup.Roulette.RouletteColumns[1].InvokeOnTalentSelected();
        Assert.True(Popup.Roulette.IsRolling);

        PlayUntil(() => Popup.Roulette.RouletteColumns[0].CanSelect);
        Assert.False(Popup.Roulette.AdUpdateButton.Object.Active);
        Press("RerollForGems");
        // Each reroll moves the price up by 5, also one paid with an advertisement: 5, then the
        // advertisement in place of 10, then 15, which leaves 80. No reel has been chosen, so the
        // level belongs to the first one.
        Assert.Equal((Gems - 5 - 15, 1, 1), (Wallet.GemsAmount, Talents.GetPlayerLevel(), Talents.GetTalentLevel(Results[0])));
    }

    [Fact]
    public void Keys_alone_roll_twice()
    {
        Open();
        Hands.Tap(Key.Down);
        for (int roll = 0; roll < 2; roll++)
        {
            Hands.Tap(Key.Enter);
            Play(SpinSeconds);
            Hands.Tap(Key.Right);
            var chosen = Results[1];
            int before = Talents.GetTalentLevel(chosen);
            Hands.Tap(Key.Enter);
            Play(1);
            Assert.Equal((before + 1, roll + 1), (Talents.GetTalentLevel(chosen), Talents.GetPlayerLevel()));
        }
    }

    [Fact]
    public void Enter_takes_the_free_spins_before_it_pays_for_one()
    {
        SetLevels(_ => 1);
        Open();
        Hands.Tap(Key.W);
        for (int press = 0; press < 3; press++)
        {
            Play(1);
            Hands.Tap(Key.Enter);
        }
        Play(SpinSeconds);
        // Three presses open the supply, take its ten spins and roll with one of them, leaving 9
        // and all the coins. IsRolling still holds after the spin because no reel has been chosen.
        Assert.Equal((Coins, 9, true), (Wallet.CoinsAmount, Saved.FreeSpinsCount, Popup.Roulette.IsRolling));
    }

    [Fact]
    public void A_player_without_advertisements_has_one_free_reroll_before_gems_are_asked()
    {
        AdErrand.Ads.SetExpiredTime(Clock.Utc.AddHours(1));
        Open();
        Press("Roll");
        Play(SpinSeconds);
        Assert.False(Popup.Roulette.UpdateButton.Object.Active);
        Press("RerollFree");
        Play(SpinSeconds);
        // The free reroll is used up, so this call must do nothing. It did count towards the
        // price, which is why the next one costs 10 and not 5.
        Popup.Roulette.OnNoAdUpdateButtonClicked();
        Press("RerollForGems");
        Assert.Equal((Gems - 10, 1), (Wallet.GemsAmount, Talents.GetPlayerLevel()));
    }

    [Fact]
    public void Without_coins_the_coins_are_offered_and_nothing_is_raised()
    {
        Wallet.SetCoins(FirstPrice - 1);
        Open();
        Press("Roll");
        Play(0.5f);
        Assert.Equal((true, 0), (GUIManager.IsPopupOpen(PopupType.CoinsPopup), Talents.GetPlayerLevel()));
    }

    [Fact]
    public void The_last_level_is_on_every_reel_and_shows_in_the_energy_counter()
    {
        // Every talent is complete but one, which lacks a single level. All three reels can then
        // show only that talent, and a reroll would change nothing, so its button has to be
        // hidden.
        SetLevels(talent => talent.LevelsCount - (talent.Type == TalentType.MaxEnergyBonus ? 1 : 0));
        Saved.AddFreeSpins(2);
        Open();
        Press("Roll");
        Play(SpinSeconds);
        Assert.False(Popup.Roulette.UpdateButton.Object.ActiveInScene);
        Press("Reel2");
        Assert.All(Objects.All<WalletView>().Where(wallet => wallet.Energy is not null), wallet => Assert.EndsWith("/50", wallet.Energy!.Label!.Text));

        // With everything complete this must take neither the second free spin nor coins.
        Popup.OnUnlockButtonClicked();
        Assert.Equal((1, Coins, false), (Saved.FreeSpinsCount, Wallet.CoinsAmount, Talents.HasAvailableTalents()));
        Assert.False(Popup.TalentsSpinButton!.Active || Popup.TalentsBoosterButton!.Active);
    }

    [Fact]
    public void The_booster_raises_what_it_shows_and_the_supply_gives_spins_each_once_a_week()
    {
        SetLevels(_ => 1);
        Open();
        Press("talents.booster");
        Play(0.5f);
        var booster = Objects.First<TalentsBoosterPopup>()!;
        var shown = booster.TalentsElement.Select(tile => tile.Type).Order().ToList();
        // A day passes while the booster is open, yet it has to raise the talents that it showed
        // before. The second click after the purchase must not raise them to 3.
        WallClock.Advance(TimeSpan.FromDays(1));
        Press("Offer");
        booster.OfferGUIElements.Button.Button.Clicked.Raise();
        Play(0.5f);
        Assert.Equal(shown, Enum.GetValues<TalentType>().Where(type => Talents.GetTalentLevel(type) == 2));

        // The days add up: the supply gives 10 spins at once, nothing after 6 days, and 10 more on
        // the seventh. It can be opened during the wait as well, so the click itself has to be
        // refused.
        foreach (var (days, spins) in new[] { (0, 10), (6, 10), (1, 20) })
        {
            WallClock.Advance(TimeSpan.FromDays(days));
            Popup.OnOfferOfFreeSpinButtonClicked();
            Play(0.5f);
            var supply = Objects.First<TalentSupplyPopup>()!;
            supply.OfferGUIElements.Button.Button.Clicked.Raise();
            supply.Hide();
            Play(0.5f);
            Assert.Equal(spins, Saved.FreeSpinsCount);
        }
    }

    [Fact]
    public void What_is_free_is_the_main_button_before_a_roll_for_coins()
    {
        SetLevels(_ => 1);
        Open();
        Assert.Equal("talents.supply", MainButton());
        Take("talents.supply");
        Assert.Equal("Roll", MainButton());
        // Uses up the spins from the supply. While any are left, "Roll" is free and stays ahead of
        // the booster.
        while (Saved.TryUseFreeSpin()) { }
        Assert.Equal("talents.booster", MainButton());
        Take("talents.booster");
        Assert.Equal("Roll", MainButton());

        static string MainButton() => Popup.Require<FocusScope>().First!.Object.Name;

        void Take(string offer)
        {
            Press(offer);
            Play(0.5f);
            Press("Offer");
            Play(2);
        }
    }

    [Fact]
    public void The_booster_raises_talents_also_when_the_page_below_it_has_been_closed()
    {
        SetLevels(_ => 1);
        Open();
        Press("talents.booster");
        Popup.GoBack();
        Play(0.5f);
        Assert.Null(Objects.First<TalentsPopup>());
        // Counted before the purchase, and without the tiles that are switched off. All talents
        // stand at level 1, so the player's level has to become their number plus one for each
        // tile shown.
        int shown = Objects.First<TalentsBoosterPopup>()!.TalentsElement.Count(tile => tile.Object.Active);
        Press("Offer");
        Assert.Equal(Talents.AllTalents.Count + shown, Talents.GetPlayerLevel());
    }

    /// <summary>
    /// Writes straight into the saved data, without paying or telling the page, so the tests call
    /// it before Open.
    /// </summary>
    static void SetLevels(Func<TalentData, int> level)
    {
        foreach (var talent in Talents.AllTalents) Saved.GetTalentData(talent.Type).Level = level(talent);
    }

    static void Open()
    {
        GUIManager.ShowPopupOnce(PopupType.TalentsPopup);
        Play(0.5f);
    }
}
