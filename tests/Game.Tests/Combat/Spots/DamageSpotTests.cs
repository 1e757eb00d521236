/*
 * Checks when a damage spot hits, whom it hits and what it leaves behind. Place makes a spot and
 * initializes it with 10 damage and a behaviour, usually an area of radius 3, so one hit takes an
 * enemy from 100 to 90. Tests of timing then play frames and compare the clock, while tests of
 * targeting call the behaviour's Damage themselves and read the returned targets. The clock runs
 * from the start of a test, so expected times are seconds since the spot was placed.
 */
using ActionKit;

namespace Game.Tests;

public class DamageSpotTests : SpotTest
{
    /// <summary>
    /// The interval is 1. In the first row a hit begun at 0 lands at 0.5, the next begins at 1.5
    /// and lands at 2, and a third would begin at 3, after the life of 2.5. In the third row the
    /// pause of 1.5 outlasts the interval and sets the gap. A life of 0 gives no hit at all.
    /// </summary>
    [Theory]
    [InlineData(true, 2.5f, 0.5f, 0, new[] { 0.5f, 2 })]
    [InlineData(false, 2.5f, 0, 0, new[] { 1f, 2 })]
    [InlineData(true, 2.5f, 0, 1.5f, new[] { 0, 1.5f })]
    [InlineData(true, 0, 0, 0, new float[0])]
    public void Hits_follow_the_interval_and_the_waits_of_the_spot(bool atStart, float life, float delay, float pause, float[] expected)
    {
        List<float> times = [];
        Enemy(1).Hit.Add(_ => times.Add(Clock.Now));
        var spot = Place(Area(life, atStart: atStart), new() { ActivationDelay = delay, DelayedDeactivation = pause });

        PlayUntil(() => !spot.Object.Active);

        Assert.Equal(expected, times, (a, b) => MathF.Abs(a - b) < 0.1f);
        Assert.True(spot.ActionCompleted);
    }

    /// <summary>
    /// The visitor comes at 0, before the trap is armed at 0.5; at 2, when it goes off at once; or
    /// at 9, long after the life of 4 has set it off.
    /// </summary>
    [Theory]
    [InlineData(0, 0.5f)]
    [InlineData(2, 2)]
    [InlineData(9, 4)]
    public void A_trap_goes_off_once_when_it_is_armed_and_tripped_or_its_time_is_up(float visit, float expected)
    {
        List<float> times = [];
        // This enemy stands inside the blast radius of 3 but outside the tripwire's radius of 1,
        // so it records the blast without causing it.
        Enemy(2).Hit.Add(_ => times.Add(Clock.Now));
        var spot = Place(Area(4, interval: 0), new() { Tripwire = new() { Layers = Cast.Enemies, Radius = 1, ArmingTime = 0.5f } });

        Play(visit);
        Enemy(0.5f);
        Play(5);

        Assert.Equal(expected, Assert.Single(times), 0.1f);
        Assert.False(spot.Object.Active);
    }

    [Fact]
    public void A_hit_begun_in_time_lands_and_the_spot_leaves_after_its_pause_and_its_farewell()
    {
        var enemy = Enemy(1);
        var farewell = Objects.New("Farewell").Add(new FeedbackPlayer(new InvokeFeedback(_ => { }) { Delay = 0.5f }));
        var spot = new DamageSpot { ActivationDelay = 0.5f, DelayedDeactivation = 1, DisableFeedback = farewell };
        Place(Area(2, 1.9f, atStart: false), spot);

        PlayUntil(() => enemy.Current < 100);
        // The hit begins at 1.9, within the life of 2, and lands after the delay of 0.5, when that
        // life is over.
        Assert.Equal(2.4f, Clock.Now, 0.05f);
        PlayUntil(() => !spot.Object.Active);
        // 2.4 plus the pause of 1 plus the farewell of 0.5.
        Assert.Equal(3.9f, Clock.Now, 0.1f);
    }

    /// <summary>
    /// A limit of 0 means no limit of its own, but 25 targets remain the ceiling, as the crowd of
    /// 30 shows.
    /// </summary>
    [Theory]
    [InlineData(10, 3, 3)]
    [InlineData(10, 0, 10)]
    [InlineData(30, 0, 25)]
    public void An_area_hits_the_oldest_in_reach_up_to_its_limit(int crowd, int limit, int hurt)
    {
        // Made first, so it would head the list if it were in reach. The others are made from the
        // far edge inwards, so picking the nearest would give a different result from picking the
        // oldest.
        var outside = Enemy(3.1f);
        var enemies = Enumerable.Range(0, crowd).Select(i => Enemy(2.9f - 0.1f * i)).ToList();
        var area = Area(1);
        (area.IsTargetLimited, area.LimitedTargetCount) = (true, limit);

        Assert.Equal(enemies.Take(hurt), area.Damage(Place(area).Transform));
        Assert.Equal(enemies.Take(hurt), enemies.Append(outside).Where(enemy => enemy.Current == 90));
    }

    [Fact]
    public void A_blast_on_the_head_of_a_tall_one_hits_all_who_stand_round_his_feet()
    {
        var (tall, near, _) = (Enemy(0), Enemy(2.9f), Enemy(3.1f));
        var area = Area(1);
        var spot = Place(area);
        // From this height near is about 5.8 away in a straight line, well beyond the radius of 3.
        // It is hit because height does not count against the reach.
        spot.Transform.Position = Vector3.Up * 5;
        Assert.Equal([tall, near], area.Damage(spot.Transform));
    }

    [Theory]
    [InlineData(4, 3)]
    [InlineData(2, 2)]
    public void A_chain_jumps_to_the_nearest_it_has_not_hit_without_losing_strength(int length, int hurt)
    {
        // From 0 the chain takes 1, then 2.8, then 4.5, with jumps of 1, 1.8 and 1.7. The enemy at
        // -1.5 is in reach of the start but farther than the one at 1, and from there it is 2.5
        // away. With length 4 the chain therefore ends after three.
        var (third, first, second, _) = (Enemy(4.5f), Enemy(1), Enemy(2.8f), Enemy(-1.5f));
        var chain = new RecursiveDamage
        {
            Duration = 1, LayerMask = Cast.Enemies, Radius = 2, TargetsCount = length, DamageDealer = new RegularDamageDealer(),
        };

        var targets = chain.Damage(Place(chain).Transform);

        Assert.Equal(new[] { first, second, third }.Take(hurt), targets);
        Assert.All(targets, target => Assert.Equal(90, target.Current));
    }

    [Fact]
    public void Spots_of_one_record_share_a_beat_that_the_newest_resets_and_all_of_them_hit()
    {
        var (near, far) = (Enemy(1), Enemy(21));
        var area = Area(5, atStart: false);
        Place(area);
        Play(0.8f);
        // Same record, so this placement at 0.8 restarts the beat for both spots, and the next hit
        // falls at 1.8.
        Place(area).Transform.Position = new(20, 0, 0);

        Play(0.9f);
        // The time is 1.7: without the restart the first spot would have hit at 1.
        Assert.Equal((100, 100), (near.Current, far.Current));
        Play(0.2f);
        Assert.Equal((90, 90), (near.Current, far.Current));
    }

    /// <summary>
    /// Damage is 10 for all four dealers; the slowing one does not play the spot's hit feedback.
    /// </summary>
    [Theory]
    [InlineData("""{ "kind": "RegularDamageDealer" }""", 1, false, false, false)]
    [InlineData("""{ "kind": "PullingDamageDealer", "PullStrength": 9 }""", 1, true, false, false)]
    [InlineData("""{ "kind": "ShockDamageDealer", "StunDuration": 1 }""", 1, false, true, false)]
    [InlineData("""{ "kind": "SlowdownDamageDealer", "SlowDownDuration": 1, "SlowdownSpeedModifier": 0.5 }""", 0, false, false, true)]
    public void Each_dealer_hurts_and_adds_its_own_effect(string json, int reports, bool pulls, bool stuns, bool slows)
    {
        var enemy = Enemy(2);
        int played = 0;
        var feedback = Objects.New("Hit").Add(new FeedbackPlayer(new InvokeFeedback(_ => played++)));
        Place(Area(0.5f, dealer: ConfigJson.Read<IDamageDealer>(json, "dealer").Clone()), new() { OnDamageFeedback = feedback });

        Play(0.5f);

        Assert.Equal((90, reports), (enemy.Current, played));
        Assert.Equal(pulls ? 1 : 2, enemy.Transform.Position.X, 0.1f);
        Assert.Equal(stuns, enemy.Character!.Condition.Current == CharacterCondition.Stunned);
        Assert.Equal(slows, enemy.Get<SlowdownAbility>() is not null);
    }

    [Fact]
    public void A_spot_taken_away_in_the_middle_of_a_hit_brings_nothing_into_its_next_life()
    {
        var enemy = Enemy(1);
        int played = 0;
        var feedback = Objects.New("Hit").Add(new FeedbackPlayer(new InvokeFeedback(_ => played++)));
        var old = Area(5);
        var spot = Place(old, new() { ActivationDelay = 0.3f, OnDamageFeedback = feedback });
        // The hit begun at 0 is still waiting out its delay of 0.3 when the spot is switched off.
        Play(0.2f);

        spot.Object.Active = false;
        spot.Object.Active = true;
        // The new area first hits after 1 second, so damage within the next 0.5 could only come
        // from the former life.
        spot.Initialize(1, Area(5, atStart: false));
        Play(0.5f);
        Assert.Equal(100, enemy.Current);

        // The old area still deals its 10 damage when called, but it must no longer reach the
        // feedback of the spot it served.
        old.Damage(spot.Transform);
        Assert.Equal((90, 0), (enemy.Current, played));
    }

    [Fact]
    public void An_area_scales_the_visuals_to_its_radius()
    {
        var ring = Objects.New("Ring");
        var container = ring.Add(new VisualResizablesContainer { Elements = [new() { Target = ring.Transform, Multiplier = 2 }] });
        Place(Area(1), new() { VisualContainer = container });
        // Radius 3 times the multiplier 2.
        Assert.Equal(new Vector3(6), ring.Transform.LocalScale);
    }

    static DamageSpot Place(IDamageSpotBehaviour behaviour, DamageSpot? spot = null)
    {
        spot = Objects.New("Spot").Add(spot ?? new());
        spot.Initialize(10, behaviour);
        return spot;
    }
}
