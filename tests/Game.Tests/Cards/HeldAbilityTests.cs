/*
 * Applies cards straight to a robot's CharacterCardsContainer, without a selection, and reads what
 * their actions did from the robot's diary. A new card is registered at once but starts to perform
 * with the next Step, so Take applies a card and steps one frame. Tests about that waiting time
 * call the container themselves. Conditions are then fed with time, damage, kills or movement, and
 * the number of entries tells how often they fired.
 */
using ActionKit;

namespace Game.Tests;

public class HeldAbilityTests : ProfileTest
{
    /// <summary>
    /// xUnit creates a new instance for each test case, so no robot or diary is shared between
    /// them.
    /// </summary>
    readonly Character robot = Deck.Holder();

    CharacterCardsContainer Cards => robot.Object.Require<CharacterCardsContainer>();
    List<string> Performed => robot.Performed();

    [Fact]
    public void A_passive_card_performs_for_every_pick_also_when_they_come_before_it_is_applied()
    {
        var card = Deck.Supply("frame", levels: 3);
        Cards.ApplyNewAbility(card, 1);
        Cards.ApplyNewAbility(card, 1);
        // The saved level already counts both picks, although nothing has performed yet.
        Assert.Equal([("frame", 2)], Cards.GetAbilitiesSaveData());
        Assert.Empty(Performed);

        Step();
        Cards.ApplyNewAbility(card, 1);
        // The card has three levels, so a fourth pick performs the third again and the saved level
        // stays at 3.
        Cards.ApplyNewAbility(card, 1);
        Assert.Equal(["frame 1", "frame 2", "frame 3", "frame 3"], Performed);
        Assert.Equal([("frame", 3)], Cards.GetAbilitiesSaveData());
    }

    [Fact]
    public void A_restored_card_replays_its_levels_and_one_removed_in_time_does_nothing()
    {
        Cards.ApplyNewAbility(Deck.Weapon("gone"), 1);
        // Restoring an empty list drops the waiting card before any frame has started it.
        Cards.Restore([]);
        Cards.ApplyRestoredCards(Deck.Supply("frame", levels: 5), 3);
        // The id is already held, so this call adds nothing: levels 1 to 3 are replayed once and 4
        // and 5 do not appear.
        Cards.ApplyRestoredCards(Deck.Supply("frame", levels: 5), 5);
        Step();
        Assert.Equal(["frame 1", "frame 2", "frame 3"], Performed);
    }

    [Fact]
    public void An_evolution_replaces_its_weapon_and_leaves_its_supply()
    {
        // With one level, a single pick brings the weapon to the last level that the evolution
        // demands.
        Take(Deck.Weapon("mine", levels: 1));
        Take(Deck.Supply("magnet"));
        List<string> heard = [];
        // Listening starts after both cards are in place, so what is heard belongs to the
        // evolution alone, with the removal told first.
        Cards.OnAbilityRemoved.Add(ability => heard.Add($"-{ability.Id}"));
        Cards.OnAbilityApplied.Add(ability => heard.Add($"+{ability.Id}"));

        Cards.ApplyNewAbility(Deck.Evolution("minefield", "mine", "magnet"), level: 2);
        Assert.Equal(["-mine", "+minefield"], heard);
        Assert.Equal([("magnet", 1), ("minefield", 1)], Cards.GetAbilitiesSaveData());
        Assert.Contains("mine removed", Performed);
    }

    [Fact]
    public void An_interval_is_shortened_by_cards_and_fires_at_once_where_its_level_says_so()
    {
        // The modifier of 0.5 halves the intervals: 2 becomes 1, which fires twice in 2.5 seconds,
        // and 8 becomes 4. The card has three levels but the condition two entries, so the third
        // level goes on using the last one.
        var beat = new IntervalCondition { Modifications = [new() { Interval = 2 }, new() { Interval = 8, ActiveOnStart = true }] };
        var card = Deck.Active("beat", beat, levels: 3);
        Cards.AbilitiesReloadModifier = 0.5f;
        Take(card);
        float needed = 0;
        ((ICanHaveCooldownTarget)Cards.GetAbilities()[0]).GetCooldownTarget()!.OnTimerUpdate.Add((_, seconds) => needed = seconds);
        Play(2.5f);
        Assert.Equal(["beat 1", "beat 1"], Performed);
        Assert.Equal(1, needed);

        Take(card);
        Take(card);
        Assert.Equal(["beat 2", "beat 3"], Performed[2..]);
        Assert.Equal(4, needed);
    }

    [Fact]
    public void A_hit_counts_by_what_it_took_even_after_healing()
    {
        robot.Health!.Damage(50);
        Take(Deck.Active("thorns", new CharacterDamageCondition { Modifications = [new() { DamageThreshold = 10 }] }));
        robot.Health.Damage(5);
        Step();
        Assert.Empty(Performed);

        // Healing 40 and losing 12 leaves the robot 28 points above its health after the hit of 5.
        // A comparison with that earlier health would miss the hit, but 12 taken exceeds the
        // threshold of 10.
        robot.Health.Heal(40);
        robot.Health.Damage(12);
        Step(3);
        Assert.Single(Performed);
    }

    [Fact]
    public void Only_the_players_kills_count_and_none_is_carried_into_the_next_battle()
    {
        var card = Deck.Active("reaper", new KillEnemyCondition { Modifications = [new() { TargetLayer = Cast.Enemies, KillsNeed = 2 }] });
        Take(card);
        Kill(Killer.NonPlayer);
        Kill(Killer.Player);
        Assert.Empty(Performed);
        Kill(Killer.Player);
        // The second player kill fires the card; this third one is left over as half of the next
        // pair.
        Kill(Killer.Player);
        Assert.Single(Performed);

        Objects.DestroyNow(robot.Object);
        var next = Deck.Holder();
        // Uses the same card object on the new robot. Had the left-over kill been kept in its
        // condition, the next kill would be the second and fire.
        next.Object.Require<CharacterCardsContainer>().ApplyNewAbility(card, 1);
        Step();
        Kill(Killer.Player);
        Assert.Empty(next.Performed());

        static void Kill(Killer killer)
        {
            var health = Cast.Spawn(() => Cast.Enemy(), x: 5).Health!;
            // Must be set before Kill, because the condition judges a kill by its killer.
            health.Killer = killer;
            health.Kill();
            Step();
        }
    }

    [Theory]
    [InlineData(false, 1, 5)]
    [InlineData(true, 1, 0)]
    [InlineData(false, 0, 0)]
    public void A_card_for_standing_performs_every_frame_but_not_through_a_pause(bool whenMoving, float timeScale, int performances)
    {
        Take(Deck.Active("stance", new CharacterMovingCondition { Modifications = [new() { WhenMoving = whenMoving, Threshold = 0.1f }] }));
        // Take has already stepped a frame in which the card may perform. Performed returns the
        // diary's own list, so clearing it resets the count.
        Performed.Clear();
        // Slowed after Take, so the card has started at normal speed even in the row with time
        // stopped.
        Clock.Scale = timeScale;
        Step(5);
        Assert.Equal(performances, Performed.Count);
    }

    [Fact]
    public void A_card_is_read_from_a_table()
    {
        var card = ConfigJson.Read<Card>("""
            {
              "Id": "repair", "IncludedRobots": ["Jackie"], "IsEvolution": true,
              "EvolutionConditions": [{ "CardId": "a", "NeedMax": true }, { "CardId": "b" }],
              "Ability": {
                "kind": "ActiveAbilityData",
                "Condition": { "kind": "IntervalCondition", "Modifications": [{ "Interval": 1, "ActiveOnStart": true }] },
                "Action": { "kind": "HealAction", "Modifications": [{ "HealValue": 7 }] }
              }
            }
            """, "repair.json");
        // Makes room for healing: 50 left plus 7 gives 57, within the single frame of Take because
        // the interval is active on start.
        robot.Health!.Damage(50);
        Take(card);
        Assert.Equal(57, robot.Health.Current);
        // Only the ingredient that needs its last level is used up; "b" is merely required.
        Assert.Equal(["a"], card.ConsumedIds);
    }

    void Take(Card card)
    {
        Cards.ApplyNewAbility(card, 1);
        Step();
    }
}
