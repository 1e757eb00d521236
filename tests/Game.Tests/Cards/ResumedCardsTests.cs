/*
 * Plays a battle, leaves it through RestartIntoBattle, and checks that the resumed one has the
 * same cards, stats and open choice. Held, Choice, Gun and Stats look their objects up at each
 * use, so after a restart they read the new robot and window; locals fetched earlier still point
 * to the old ones. Values to compare must therefore be copied out before the restart. PlayUntil
 * waits for a state such as an open window, while Play lets a fixed time pass.
 */
using ActionKit;
using Content;

namespace Game.Tests;

public class ResumedCardsTests : BattleTest
{
    static CharacterCardsContainer Held => Robot.Object.Require<CharacterCardsContainer>();

    static CardsChoiceController Choice => Objects.First<CardsChoiceController>()!;

    /// <summary>
    /// Compared position by position between two reads, so a supply's effect is covered only if the
    /// stat it changes is in this list.
    /// </summary>
    static float[] Stats =>
    [
        Robot.Health!.Maximum, Robot.Ability<MovementAbility>()!.WalkSpeed, Robot.Ability<CharacterAttractPickups>()!.Radius,
        Held.AbilitiesReloadModifier, Robot.Ability<CharacterAutoAim>()!.Radius,
        Gun.FireRateMultiplier, Gun.MagazineSize, Gun.ReloadTime, Gun.PierceCount,
    ];

    static ProjectileWeapon Gun => (ProjectileWeapon)Robot.Require<WeaponHandler>().CurrentWeapon!;

    [Fact]
    public void Supplies_picked_in_turns_and_during_a_boost_give_what_their_replay_gives()
    {
        Spawns.Enabled = false;
        // Keeps passive supplies open to every robot, and one card per action type; cards that
        // apply a buff, or have no action, are all kept because the key is then the card itself.
        var supplies = Assets.Load<CardAbilityConfig>(GameTables.Cards).Abilities
            .Where(card => card is { MetaData.Type: CardType.Supply, Ability: PassiveAbilityData, IncludedRobots: [] })
            .DistinctBy(WhatItBuildsOn).ToList();
        for (int level = 1; level <= 4; level++)
        {
            // Lasts 0.3 seconds, and each round plays 0.5. On even levels the supplies are thus
            // picked while the boost is on, and it has run out before the stats are read. A supply
            // that took the boosted speed for its base would end with another value than its
            // replay.
            var boost = new CharacterMovementBuff { MovementMultiplier = 0.3f, Duration = 0.3f };
            if (level % 2 == 0) Robot.Require<CharacterBuffStats>().ApplyBuff(boost);
            foreach (var card in supplies) Held.ApplyNewAbility(card, 1);
            Play(0.5f);
        }
        float[] played = Stats;

        RestartIntoBattle();
        Play(0.5f);
        // Replays four levels of one card before the next, whereas play went through all cards
        // level by level. The sums build up in another order, hence the tolerance for rounding.
        foreach (var card in supplies) Held.ApplyRestoredCards(card, 4);
        Step();
        Assert.Equal(played, Stats, IsSameButForRounding);

        // Two cards with the same action may each add a share of what the other has reached: there the order counts. Buffs never do.
        static object WhatItBuildsOn(Card card) =>
            ((PassiveAbilityData)card.Ability!).Action is { } action and not ApplyBuffAction ? action.GetType() : card;
    }

    [Theory, InlineData(1, false), InlineData(2, false), InlineData(1, true)]
    public void Who_leaves_an_open_choice_finds_the_same_cards_and_the_same_price_of_others(int levelUps, bool killed)
    {
        Spawns.Enabled = false;
        Controller<CurrenciesModelController>().SetGems(100);
        var levels = Robot.Object.Require<LeveledCharacter>();
        // Three level-ups pay for the fixed offers below, which leaves levelUps choices open. The
        // required experience is read anew for each step.
        for (int i = 0; i < levelUps + 3; i++) levels.AddXP(levels.MaxExperiencePoints);
        PlayUntil(() => Choice.View.IsRunning);
        Play(1);
        // The first offers of a land are fixed.
        for (int pick = 0; pick < 3; pick++)
        {
            Press(Choice.View.Elements[0].Button);
            Play(2);
        }
        // The text shows the price of the next reroll. The first press is free, the second costs
        // 10 and the third 20, so 100 gems become 70.
        foreach (string price in new[] { "10", "20", "20" })
        {
            Press(Choice.View.RerollButton.Button);
            PlayUntil(() => Choice.View.RerollButton.PriceText.Text == price);
            Play(2);
        }
        string[] dealt = [.. Choice.View.Elements.Select(element => element.Id)];

        // The second visit shows that coming back neither deals again, nor charges gems, nor
        // resets the price.
        for (int visit = 0; visit < 2; visit++)
        {
            RestartIntoBattle(killed);
            PlayUntil(() => Choice.View.IsRunning);
            Play(1);
            Assert.Equal(70, Controller<CurrenciesModelController>().GemsAmount);
            Assert.Equal(dealt, Choice.View.Elements.Select(element => element.Id));
            Assert.Equal("20", Choice.View.RerollButton.PriceText.Text);
        }
        Press(Choice.View.Elements[0].Button);
        Play(2);
        // With two level-ups owed, another choice follows at once, and its empty price means that
        // the first reroll is free again.
        Assert.Equal(levelUps > 1, Choice.View.IsRunning);
        if (levelUps > 1) Assert.Equal("", Choice.View.RerollButton.PriceText.Text);
    }

    [Fact]
    public void A_killed_process_neither_takes_a_card_back_nor_deals_others()
    {
        Spawns.Enabled = false;
        // The first offers of a land are fixed.
        Robot.Require<LeveledCharacter>().Restore(20, 0, 0);
        Play(2);
        for (int pick = 0; pick < 2; pick++)
        {
            LevelUp();
            Press(Choice.View.Elements[0].Button);
            // Time stands still while a choice is open, so a running clock shows that the pick has
            // gone through.
            PlayUntil(() => Clock.Scale > 0);
            Play(0.2f);
        }
        var cards = Held.GetAbilitiesSaveData();
        RestartIntoBattle(killed: true);
        PlayUntil(() => IsInBattle);
        Assert.Equal(cards, Held.GetAbilitiesSaveData());

        // Set again for the battle that the restart has brought up.
        Spawns.Enabled = false;
        // Two level-ups at once: the first is picked, and the second is still open when the
        // process ends.
        LevelUp(times: 2);
        Press(Choice.View.Elements[0].Button);
        Play(1);
        string[] dealt = [.. Choice.View.Elements.Select(element => element.Id)];
        for (int start = 0; start < 3; start++)
        {
            RestartIntoBattle(killed: true);
            // Draws one, two, then three random numbers before the choice opens. If the cards were
            // dealt afresh, the shifted sequence would be likely to change them; equal ids mean
            // that the offer was kept.
            for (int i = 0; i <= start; i++) _ = Rand.Value;
            PlayUntil(() => Choice.View.IsRunning);
            Assert.Equal(dealt, Choice.View.Elements.Select(element => element.Id));
        }

        void LevelUp(int times = 1)
        {
            var levels = Robot.Require<LeveledCharacter>();
            for (; times > 0; times--) levels.AddXP(levels.MaxExperiencePoints);
            PlayUntil(() => Choice.View.IsRunning);
            Play(1);
        }
    }

    [Theory, InlineData(false), InlineData(true)]
    public void An_open_choice_is_back_before_the_battle_goes_on(bool hasBoss)
    {
        // Spawns stay on here, and the robot has to survive until the boss and the choice appear.
        Robot.Health!.Immune = true;
        if (hasBoss) ReachBoss();
        var levels = Robot.Object.Require<LeveledCharacter>();
        levels.AddXP(levels.MaxExperiencePoints);
        PlayUntil(() => Choice.View.IsRunning, mostSeconds: 30);

        RestartIntoBattle(waits: true);
        PlayUntil(() => IsInBattle);
        // Taken before the press, so the range below allows at most three frames of battle before
        // the choice is back.
        float left = Clock.Now;
        Press("hud.continue");
        PlayUntil(() => Choice.View.IsRunning, mostSeconds: 30);
        Assert.InRange(Clock.Now - left, 0, 3 * FrameTime);

        Play(1);
        Press(Choice.View.Elements[0].Button);
        // The equality binds tighter than the "and": time must run, and a living boss must be
        // present exactly when there was one before.
        PlayUntil(() => Clock.Scale > 0 && States.CurrentLivingBoss is not null == hasBoss);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void Two_items_of_a_whole_level_bring_two_choices_of_weapons_whenever_the_window_is_closed(bool isOpen)
    {
        Spawns.Enabled = false;
        Robot.Require<LeveledCharacter>().Restore(20, 0, 0);
        // Dropped where the robot stands, so it collects both without having to move.
        Objects.First<PickableItemsManager>()!.SpawnDrop([PickableItemType.LevelUp, PickableItemType.LevelUp], Robot.Transform.Position);
        // Two moments to leave: with the first choice already on screen, or with both level-ups
        // collected and still owed.
        PlayUntil(() => isOpen ? Choice.View.IsRunning : Robot.Require<LeveledCharacter>().RemainingLevelUps == 2);

        RestartIntoBattle();
        for (int pick = 0; pick < 2; pick++)
        {
            PlayUntil(() => Choice.View.IsRunning);
            Play(2);
            // Choices from these items offer weapons alone, and the restart must not turn them
            // into ordinary mixed offers.
            Assert.All(Choice.View.Elements, card => Assert.Equal(CardType.Weapon, Choice.CardConfig.Find(card.Id)!.MetaData.Type));
            Press(Choice.View.Elements[0].Button);
            Play(0.5f);
        }
    }

    [Fact]
    public void Who_has_seen_all_cards_that_are_left_is_sold_none_again_after_a_visit_to_the_garage()
    {
        Spawns.Enabled = false;
        Controller<CurrenciesModelController>().SetGems(100);
        var levels = Robot.Object.Require<LeveledCharacter>();
        levels.Restore(20, 0, 0);
        var cards = new CardsController();
        cards.Initialize(Choice.CardConfig, CurrentRun.Record.Robot, Robot, Choice.LandsConfig);
        // Asking for 100 cards lists everything still open to this robot. All but six of them are
        // then raised to their last level; the sort puts the land mine first, so it is among the
        // six left alone.
        var open = cards.GetCards(count: 100, level: 21).CardsToSelect;

        // At its last level the land mine would bring a seventh card, its evolution.
        foreach (var card in open.OrderByDescending(card => card.Id == "land_mine").Skip(6))
            while (!Held.IsAtItsLast(card.Id)) Held.ApplyNewAbility(card, 1);
        levels.AddXP(levels.MaxExperiencePoints);
        PlayUntil(() => Choice.View.IsRunning);
        Play(1);
        // The first offer and this reroll together show all six, so nothing unseen is left to
        // sell.
        Press(Choice.View.RerollButton.Button);
        Play(5);
        Assert.False(Choice.View.RerollButton.IsRunning);

        RestartIntoBattle();
        PlayUntil(() => Choice.View.IsRunning);
        Play(1);
        Assert.False(Choice.View.RerollButton.IsRunning);
    }

    [Fact]
    public void A_resumed_run_has_the_same_cards_levels_and_stats_and_still_owes_its_open_choice()
    {
        Spawns.Enabled = false;
        var (levels, view) = (Robot.Object.Require<LeveledCharacter>(), Choice.View);
        // Proves below that the picks changed something; otherwise equal stats after the restart
        // would mean nothing.
        float[] fresh = Stats;
        for (int pick = 0; pick < 24; pick++)
        {
            levels.AddXP(levels.MaxExperiencePoints);
            Play(1.2f);
            // Alternates between the last and the first card, so the run does not collect from one
            // place of the offer only.
            Press(view.Elements[pick % 2 == 0 ? ^1 : 0].Button);
            Play(0.8f);
        }
        // One more level-up without a pick, which the resumed battle must still bring up.
        levels.AddXP(levels.MaxExperiencePoints);
        Play(1);
        var (cards, stats) = (Held.GetAbilitiesSaveData(), Stats);
        Assert.NotEqual(fresh, stats);

        RestartIntoBattle();
        PlayUntil(() => Choice.View.IsRunning);
        Assert.Equal(cards, Held.GetAbilitiesSaveData());
        Assert.Equal(stats, Stats, IsSameButForRounding);
    }

    /// <summary>The same shares may have been added in another order.</summary>
    static bool IsSameButForRounding(float one, float other) => MathF.Abs(one - other) <= 1e-5f * MathF.Abs(one);
}
