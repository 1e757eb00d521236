/*
 * Plays the choice of cards that follows a level-up, from the stopped clock and muted effects to
 * the picked card and the resumed battle. Tests usually call Open, which levels up and waits until
 * the cards can be taken, and then Pick or Reroll, which press a button and let its animation run
 * out. Tests about early input use LevelUp and wait for the view themselves, because Open would
 * skip the very moment they are about. The static properties look up the live objects at each use,
 * and UseDeck swaps the cards before a choice opens.
 */
using ActionKit;

namespace Game.Tests;

public class CardChoiceTests : BattleTest
{
    /// <summary>Seconds after which fresh cards stand, and after which a chosen one has been taken.</summary>
    const float Dealt = 0.6f, Taken = 0.8f;

    /// <summary>
    /// Without spawns no enemy disturbs the timing or earns experience. Eight weapons of five
    /// levels leave enough cards for several different offers.
    /// </summary>
    public CardChoiceTests()
    {
        Spawns.Enabled = false;
        UseDeck([.. "abcdefgh".Select(id => Deck.Weapon($"{id}", levels: 5))]);
    }

    static CardsChoiceController Choice => Objects.First<CardsChoiceController>()!;
    static CardChoiceView View => Choice.View;
    static CharacterCardsContainer Held => Robot.Object.Require<CharacterCardsContainer>();
    static LeveledCharacter Levels => Robot.Object.Require<LeveledCharacter>();
    static CurrenciesModelController Wallet => Controller<CurrenciesModelController>();
    /// <summary>
    /// Builds a new array at each call, so a stored offer stays as it was when the cards change.
    /// </summary>
    static string[] Offer => [.. View.Elements.Select(element => element.Id)];

    /// <summary>
    /// The choice is still closed 29 frames after the last level-up and open after 32. The third
    /// level-up, 0.3 seconds behind the others, therefore joins the same series, counted from 1/3
    /// to 3/3 with the clock stopped throughout.
    /// </summary>
    [Fact]
    public void Three_level_ups_stop_the_battle_once_and_follow_one_another()
    {
        LevelUp(2);
        Play(0.3f);
        LevelUp();
        Step(29);
        Assert.False(View.IsRunning);
        Step(3);
        Assert.True(View.IsRunning);

        foreach (string counter in new[] { "1/3", "2/3", "3/3" })
        {
            Play(Dealt);
            Assert.Equal((counter, 0f, true), (View.ShowCountText.Text, Clock.Scale, AudioBus.Effects.Muted));
            Pick(0);
        }
        Assert.Equal((false, false, 0), (View.IsRunning, AudioBus.Effects.Muted, Levels.RemainingLevelUps));
        // Levels are summed, since the three picks may raise one card or several.
        Assert.Equal(3, Held.GetAbilities().Sum(ability => ability.CurrentLevel));
        Assert.True(Clock.Scale > 0);
    }

    [Fact]
    public void No_ads_can_be_taken_over_the_stopped_battle_and_the_choice_goes_on()
    {
        LevelUp();
        Play(2 * Dealt);
        Press("NoAds");
        Play(Dealt);
        Press("TakeThreeHours");
        Play(Dealt);
        Assert.Equal((false, false, 0f), (AdErrand.Ads.HasAds(), View.NoAdsOfferButton!.Active, Clock.Scale));
        // Four hours outlast the three that were taken, so the offer must come back while the
        // battle still stands.
        WallClock.Advance(TimeSpan.FromHours(4));
        Play(Dealt);
        Assert.True(View.NoAdsOfferButton.Active);
        Pick(0);
        Assert.True(Clock.Scale > 0);
    }

    [Fact]
    public void The_battle_waits_for_a_popup_that_outlasts_the_choice()
    {
        LevelUp();
        Play(2 * Dealt);
        // The popup is opened first and a card is then chosen beneath it. The choice closes, but
        // the clock stays at 0 until Escape closes the popup too.
        View.OnOfferAdsButtonPressed();
        View.Elements[0].SelectAbilityAnimated();
        Play(2 * Taken);
        Assert.Equal((false, true, 0f), (View.IsRunning, GUIManager.IsPopupOpen(PopupType.NoAdsOfferPopup), Clock.Scale));
        Hands.Tap(Key.Escape);
        Play(Taken);
        Assert.True(Clock.Scale > 0);
    }

    [Fact]
    public void A_pause_asked_for_while_the_choice_leaves_comes_after_it()
    {
        LevelUp();
        Play(2 * Dealt);
        View.Elements[0].SelectAbilityAnimated();
        // A quarter of the leaving time, 0.2 seconds, puts Escape in the middle of the closing
        // animation, where the pause has to be remembered and not lost.
        Play(Taken / 4);
        Hands.Tap(Key.Escape);
        Play(2 * Taken);
        Assert.Equal((false, true, 0f), (View.IsRunning, Objects.First<PauseSplash>() is not null, Clock.Scale));
        Hands.Tap(Key.Escape);
        Play(Taken);
        Assert.True(Clock.Scale > 0);
    }

    /// <summary>
    /// Movement and aim are already held when the cards appear. A digit tapped at once is ignored,
    /// and so is letting go over a card with a mouse button that was pressed before the choice.
    /// </summary>
    [Fact]
    public void A_digit_picks_its_card_while_the_hands_still_walk_and_aim()
    {
        Hands.Hold(Key.W);
        Hands.State.Pointer = Screen.Size / 2;
        Hands.Hold(Key.MouseLeft);
        LevelUp();
        PlayUntil(() => View.IsRunning);
        Hands.Tap(Key.D1);
        Play(Dealt);
        Hands.State.Pointer = View.Elements[1].Button.TouchPoint;
        Step();
        Hands.Release(Key.MouseLeft);
        Play(Taken);
        Assert.Empty(Held.GetAbilities());

        string third = Offer[2];
        Hands.Tap(Key.D3);
        Play(Taken);
        Assert.Equal(third, Assert.Single(Held.GetAbilities()).Id);
        // W was not released at any point, so the robot must still be told to walk.
        Assert.Equal(Vector2.UnitY, InputManager.Instance!.Movement);
    }

    /// <summary>
    /// Runs once with the keyboard on an upright screen and once with a gamepad on a wide one. The
    /// direction key is held since before the choice, and the confirming key is hammered and then
    /// held for two seconds; neither may choose.
    /// </summary>
    [Theory]
    [InlineData(Key.Down, Key.Enter, 540, 960)]
    [InlineData(Key.PadRight, Key.PadSouth, 1600, 900)]
    public void Keys_choose_but_not_those_still_held_or_hammered_from_the_fight(Key next, Key confirm, int width, int height)
    {
        Screen.Resize(width, height);
        Hands.Hold(next);
        LevelUp();
        PlayUntil(() => View.IsRunning);
        Strike(confirm, confirm, confirm, confirm);
        Hands.Hold(confirm);
        Play(2);
        Hands.Release(confirm);
        Hands.Release(next);
        Play(Taken);
        Assert.Empty(Held.GetAbilities());

        string second = Offer[1];
        // After a rest, the first press puts the focus on the first card and the second moves it
        // on, so the second card is taken.
        Strike(next, next, confirm);
        Play(Taken);
        Assert.Equal([(second, 1)], Held.GetAbilitiesSaveData());

        void Strike(params Key[] keys)
        {
            foreach (var key in keys)
            {
                Hands.Tap(key);
                Step(3);
            }
        }
    }

    /// <summary>
    /// The taps last longer than the dealing of the cards, yet nothing gets the focus, because each
    /// tap puts off the moment from which keys count. After a quiet spell the same key focuses the
    /// first card.
    /// </summary>
    [Fact]
    public void Who_walks_on_by_tapping_moves_nothing_among_the_fresh_cards()
    {
        LevelUp();
        PlayUntil(() => View.IsRunning);
        for (int step = 0; step < 6; step++)
        {
            Hands.Tap(Key.S);
            Play(0.1f);
        }
        Play(0.1f);
        Assert.Null(Focus.Current);

        Play(Dealt);
        Hands.Tap(Key.S);
        Assert.Equal(View.Elements[0].Button, Focus.Current);
    }

    [Fact]
    public void Who_aims_by_clicking_takes_no_card_until_the_button_has_rested()
    {
        LevelUp();
        PlayUntil(() => View.IsRunning);
        Hands.State.Pointer = View.Elements[1].Button.TouchPoint;
        // Twelve clicks at 0.15 seconds make 1.8 seconds, well beyond the dealing time, and still
        // choose nothing. The pause after the last one then grows to 0.15 + 0.35 = 0.5 seconds,
        // and the next click counts.
        for (int click = 0; click < 12; click++)
        {
            Hands.Tap(Key.MouseLeft);
            Play(0.15f);
        }
        Assert.Equal((true, false), (View.IsRunning, View.HasChosen));

        Play(0.35f);
        Hands.Tap(Key.MouseLeft);
        Assert.True(View.HasChosen);
    }

    [Fact]
    public void An_evolution_is_announced_and_its_name_crosses_the_fight_once_that_goes_on()
    {
        UseDeck(Deck.Weapon("w", levels: 1), Deck.Supply("s", levels: 1), Deck.Evolution("e", "w", "s"));
        // Weapon and supply are both held at their single level, which is what makes the evolution
        // come up in the offer.
        foreach (string needed in "ws".Select(id => $"{id}")) Held.ApplyNewAbility(Choice.CardConfig.Find(needed)!, 1);
        List<(string Card, bool IsChoiceOpen)> told = [];
        Choice.OnEvolved.Add(card => told.Add((card.Id, View.IsRunning)));
        Open();
        Assert.Equal((false, true), (View.UsualHeadline!.Active, View.EvolutionHeadline!.Active));
        Pick(0);
        // Picking has played its full time by now, yet the event comes only once the fusion is
        // over as well. The recorded flag shows that the view was closed at that moment.
        Assert.Empty(told);
        Play(Fusion.Seconds);
        Assert.Equal([("e", false)], told);
        Assert.Contains(Objects.All<AlertView>(), ribbon => ribbon.AlertText.Text == Texts.Translate("cards.weapon"));
    }

    [Fact]
    public void An_evolution_holds_time_back_for_a_moment_and_then_hurls_away_all_that_stand_near()
    {
        UseDeck(Deck.Weapon("w", levels: 1), Deck.Supply("s", levels: 1), Deck.Evolution("e", "w", "s"));
        foreach (string needed in "ws".Select(id => $"{id}")) Held.ApplyNewAbility(Choice.CardConfig.Find(needed)!, 1);
        Spawns.SpawnEnemy(ConcreteEnemyType.Spider, default);
        Play(1);
        // The robot's weapon is switched off, so that nothing but the evolution can move or kill
        // the enemy.
        Robot.Ability<WeaponHandler>()!.Enabled = false;
        var enemy = Objects.All<EnemyTypeMarker>().First(marker => marker.Type == ConcreteEnemyType.Spider).Require<Character>();
        enemy.Transform.Position = Robot.Transform.Position + 3 * Vector3.Right;
        float height = enemy.Model!.Transform.Position.Y;
        Open();
        Pick(0);
        // A scale between 0 and 1 is the slowed moment. Waiting for it first matters, for
        // otherwise a scale of 1 could be met without any slowing.
        PlayUntil(() => Clock.Scale is > 0 and < 1);
        PlayUntil(() => Clock.Scale == 1);
        Play(0.1f);
        // Shortly after time runs normally the model is in the air; half a second later it is back
        // at its height, and the enemy has gone from 3 units away to between 5 and 10.
        Assert.True(enemy.Model.Transform.Position.Y > height + 0.5f);
        Play(0.5f);
        Assert.InRange(Vector3.Distance(enemy.Transform.Position, Robot.Transform.Position), 5, 10);
        Assert.Equal(height, enemy.Model.Transform.Position.Y, 0.01f);
    }

    [Fact]
    public void A_key_held_through_the_choice_steers_on_afterwards()
    {
        Hands.Hold(Key.D);
        Open();
        Pick(0);
        float before = Robot.Transform.Position.X;
        Play(0.3f);
        Assert.True(Robot.Transform.Position.X > before + 0.3f);
    }

    [Fact]
    public void Rerolls_cost_an_advertisement_then_rising_gems_and_too_few_gems_are_explained()
    {
        Wallet.SetGems(55);
        Open();
        // The amounts are what remains after each reroll: the first costs no gems, the next ones
        // 10, 20 and 20. The price is shown from the second on.
        foreach (int gemsLeft in new[] { 55, 45, 25, 5 })
        {
            string[] before = Offer;
            Assert.Equal(gemsLeft < 55, View.RerollButton.PriceText.IsRunning);
            Reroll();
            // Three of eight cards are on offer, so the other five suffice for an entirely new
            // one.
            Assert.Empty(before.Intersect(Offer));
            Assert.Equal(gemsLeft, Wallet.GemsAmount);
        }

        string[] last = Offer;
        // Five gems do not pay for another, so the offer and the purse stay as they are and the
        // gems popup opens instead.
        Press(View.RerollButton.Button);
        Play(0.5f);
        Assert.Equal(last, Offer);
        Assert.Equal(5, Wallet.GemsAmount);
        Assert.Equal(0, Objects.First<GemsPopup>()!.Depth);

        // The keys that take a card must not reach under the popup.
        Hands.Tap(Key.D1);
        Hands.Tap(Key.Escape);
        Play(0.5f);
        Assert.Equal((false, false), (View.HasChosen, GUIManager.IsPopupOpen(PopupType.GemsPopup)));
    }

    /// <param name="rerolls">How many there are, the first of them for no gems. Four stand for any number.</param>
    [Theory]
    [InlineData(3, 0)]
    [InlineData(4, 1), InlineData(5, 1), InlineData(6, 1)]
    [InlineData(7, 4), InlineData(8, 4)]
    public void Gems_never_buy_back_the_offer_before(int cardsLeft, int rerolls)
    {
        UseDeck([.. "abcdefgh"[..cardsLeft].Select(id => Deck.Weapon($"{id}"))]);
        Wallet.SetGems(1000);
        Open();
        List<string[]> offers = [Offer];
        // The new offer is added after its reroll. The loop ends when the button goes, or after
        // four rerolls, which stand for no limit.
        for (; View.RerollButton.IsRunning && offers.Count <= 4; offers.Add(Offer)) Reroll();

        Assert.Equal(rerolls, offers.Count - 1);
        // With five cards left just 5 - 3 = 2 can be new, with seven or eight all three.
        Assert.All(offers.Zip(offers.Skip(1)), pair => Assert.Equal(Math.Min(3, cardsLeft - 3), pair.Second.Except(pair.First).Count()));
        // An offer must differ from the one two before it. Six cards allow one reroll, as a second
        // could just bring back the first three; with seven, the seventh card has to be among
        // them.
        Assert.All(offers.Zip(offers.Skip(2)), pair => Assert.NotEmpty(pair.Second.Except(pair.First)));
    }

    /// <summary>
    /// The failed attempt leaves the offer alone, but the next reroll already costs 10 gems.
    /// </summary>
    [Fact]
    public void Without_a_network_the_first_reroll_is_used_up()
    {
        App.NetworkReachable = false;
        Open();
        string[] before = Offer;
        Press(View.RerollButton.Button);
        Play(0.5f);
        Press("ErrorNetworkPopup/Ok");
        Play(0.5f);
        Assert.Equal(before, Offer);
        Assert.Equal("10", View.RerollButton.PriceText.Text);
    }

    [Fact]
    public void A_reroll_that_comes_late_does_not_land_on_the_next_choice()
    {
        // With both kinds of advertisement sold out the reroll is delayed, which leaves time to
        // pick a card meanwhile.
        Manager<PlaceholderMediation>().SoldOut.UnionWith([AdType.Rewarded, AdType.Interstitial]);
        Open(levels: 2);
        string wanted = Offer[0];
        Press(View.RerollButton.Button);
        Play(0.2f);
        Pick(0);
        Assert.Equal([(wanted, 1)], Held.GetAbilitiesSaveData());
        // An empty price means that the abandoned reroll was not counted, so the next choice still
        // has its first one.
        Assert.Equal("", View.RerollButton.PriceText.Text);
    }

    [Fact]
    public void A_press_just_after_the_advertisement_starts_no_second_one()
    {
        Manager<PlaceholderMediation>().SoldOut.Add(AdType.Interstitial);
        Open();
        Press(View.RerollButton.Button);
        PlayUntil(IsAdShown);
        PlayUntil(() => !IsAdShown());
        // Three frames after the advertisement has gone, a second press falls into the time before
        // the reroll is finished. The price of 10 shows that one reroll was counted, not two.
        Step(3);
        Press(View.RerollButton.Button);
        Play(0.5f);
        Assert.Equal((false, "10"), (IsAdShown(), View.RerollButton.PriceText.Text));

        static bool IsAdShown() => Objects.First<AdBreakView>() is not null;
    }

    [Fact]
    public void When_the_cards_run_out_no_reroll_is_shown_even_for_a_moment_and_the_battle_goes_on_with_its_sound()
    {
        // One supply of a single level is all there is, so the second level-up finds no card.
        UseDeck(Deck.Supply("last", levels: 1));
        LevelUp(levels: 2);
        PlayUntil(() => View.IsRunning);
        // Checked frame by frame while the cards are dealt, because a button that flashes up
        // briefly would be missed by a check at the end.
        for (float left = Dealt; left > 0; left -= FrameTime)
        {
            Assert.False(View.RerollButton.IsRunning);
            Step();
        }
        Pick(0);
        LevelUp();
        Play(1);
        Assert.Equal((false, false, GameplayStatesType.Gameplay), (View.IsRunning, AudioBus.Effects.Muted, States.CurrentGameplayState));
    }

    [Fact]
    public void A_battle_that_ends_while_the_choice_is_closing_leaves_the_sound_on()
    {
        Open();
        Press(View.Elements[0].Button);
        // The level-up is already used up here but the effects are still muted. Disabling the
        // controller must restore the sound at once, without another frame.
        PlayUntil(() => Levels.RemainingLevelUps == 0);
        Assert.True(AudioBus.Effects.Muted);
        Choice.Enabled = false;
        Assert.False(AudioBus.Effects.Muted);
    }

    [Fact]
    public void A_forced_selector_steers_one_choice()
    {
        // The first letter of an id tells its type. The forced selector fills one offer with
        // supplies, and the next one is back to two weapons and a supply.
        UseDeck([.. "abc".SelectMany(id => new[] { Deck.Weapon($"w{id}"), Deck.Supply($"s{id}") })]);
        Choice.SetForcedSelector(new ConcreteTypeSelector(CardType.Supply));
        Open(levels: 2);
        Assert.Equal("sss", string.Concat(Offer.Select(id => id[0])));
        Pick(0);
        Assert.Equal("wws", string.Concat(Offer.Select(id => id[0])));
    }

    [Fact]
    public void A_dead_robot_chooses_after_its_respawn()
    {
        // The level-up is earned before the death and must wait through it; the choice opens
        // within two frames of the respawn event.
        LevelUp();
        Robot.Condition.Change(CharacterCondition.Dead);
        Play(1);
        Assert.False(View.IsRunning);
        Robot.Condition.Change(CharacterCondition.Normal);
        LevelBus.Raise(new LevelEvent(LevelEventKind.RespawnComplete, Robot));
        Step(2);
        Assert.True(View.IsRunning);
    }

    [Fact]
    public void The_automatic_pick_takes_one_card_after_its_countdown_unless_it_is_switched_off()
    {
        Open();
        Press("cards.auto");
        // At 3.2 seconds the countdown shows 0 but nothing has been taken, so it can still be
        // called off. Switched on again it starts from the beginning and has picked a card by 4.2
        // seconds.
        Play(3.2f);
        Assert.Contains(Objects.All<Label>(), label => label.Text == "Picking in 0");
        Press("cards.auto");
        Play(5);
        Assert.Empty(Held.GetAbilities());

        Press("cards.auto");
        Play(4.2f);
        Assert.Equal(1, Assert.Single(Held.GetAbilities()).CurrentLevel);
        Assert.False(View.IsRunning);
    }

    /// <summary>
    /// Clears the held cards, so abilities that a test needs have to be applied after this call.
    /// The controller is initialized last, once the new deck is in place.
    /// </summary>
    static void UseDeck(params Card[] deck)
    {
        Held.ClearAbilities();
        (Choice.CardConfig, Choice.LandsConfig) = (new() { Abilities = deck }, null);
        Choice.Initialize(Robot);
    }

    static void LevelUp(int levels = 1)
    {
        // The needed experience is read anew on each pass, so that each addition fits the level
        // just reached.
        for (int i = 0; i < levels; i++) Levels.AddXP(Levels.MaxExperiencePoints);
    }

    /// <summary>
    /// Returns with the cards dealt, since presses before that are ignored.
    /// </summary>
    static void Open(int levels = 1)
    {
        LevelUp(levels);
        PlayUntil(() => View.IsRunning);
        Play(Dealt);
    }

    void Pick(int place)
    {
        Press(View.Elements[place].Button);
        Play(Taken);
    }

    /// <summary>
    /// Five seconds cover the advertisement of the first reroll as well as the dealing of the new
    /// cards.
    /// </summary>
    void Reroll()
    {
        Press(View.RerollButton.Button);
        Play(5);
    }
}
