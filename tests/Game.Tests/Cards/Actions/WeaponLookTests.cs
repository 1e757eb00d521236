/*
 * Drives real battles against dummy enemies and reads from the scene what a player would see of
 * the weapons: sizes, active child objects, particle counts, tints and card text. A test enters
 * with a robot, usually applies cards from the deck, lets time run with Play or PlayUntil, and
 * then queries Objects for the live things. Several checks sit inside the condition given to
 * PlayUntil, so they are repeated for as long as it waits and not just made at the end. Children
 * are found by name, so renaming a part such as "Body" or "Reach" breaks these tests.
 */
using ActionKit;
using Content;
using static Game.CardAbilityType;

namespace Game.Tests;

/// <summary>What a player is shown of a weapon's strength, in the real battle.</summary>
public sealed class WeaponLookTests : DummyBattleTest
{
    /// <summary>
    /// The card is applied once per level and then once as its evolution, so the list holds one
    /// look more than there are levels and the evolved one comes last.
    /// </summary>
    [Fact]
    public void A_pooled_mine_is_larger_at_each_level_and_takes_another_shape_when_evolved()
    {
        Enter(RobotNameType.Rocky);
        int levels = Deck.Find(LandMine)!.Ability.GetMaxLevel();
        // The closing ToList matters: the selector changes the battle, and the list is read
        // several times below. Left lazy, each reading would apply the cards again.
        var looks = Enumerable.Repeat(LandMine, levels).Append(EvoLandMine).Select(card =>
        {
            // Mines of the level before are put away, so that the first one found afterwards has
            // the new size.
            foreach (var old in Objects.All<DamageSpot>()) old.Object.Active = false;
            Cards.ApplyNewAbility(Deck.Find(card)!, 1);
            Play(0.6f);
            var body = Objects.First<DamageSpot>()!.Object.Find("Body")!;
            return (Size: body.Transform.LocalScale.X, IsRound: body.Find("Casing")!.Active, IsBroad: body.Find("Plate")!.Active);
        }).ToList();

        // Neighbours are compared in pairs, so the evolved mine must also be larger than the one
        // of the last level.
        Assert.All(looks.Zip(looks.Skip(1)), pair => Assert.True(pair.Second.Size > pair.First.Size));
        Assert.All(looks.SkipLast(1), look => Assert.Equal((true, false), (look.IsRound, look.IsBroad)));
        Assert.Equal((false, true), (looks[^1].IsRound, looks[^1].IsBroad));
    }

    [Fact]
    public void Evolved_mines_slide_apart_where_they_fall_on_each_other()
    {
        Enter(RobotNameType.Rocky);
        Cards.ApplyNewAbility(Deck.Find(EvoLandMine)!, 1);
        Play(6);
        var places = Objects.All<DamageSpot>().ConvertAll(mine => mine.Transform.Position);
        Assert.True(places.Count >= 12);
        // Each place finds itself at distance 0, so a single match means that no other mine lies
        // within 1.7.
        Assert.All(places, place => Assert.Single(places, other => Vector3.Distance(place, other) < 1.7f));
    }

    [Fact]
    public void The_pocket_sun_never_goes_out_and_never_shows_twice()
    {
        Enter(RobotNameType.Rocky);
        Cards.ApplyNewAbility(Deck.Find(EvoThermonuclearAura)!, 1);
        Play(0.5f);
        float end = Clock.Now + 10;
        // The condition ends the wait after ten seconds; the limit of eleven leaves room for it to
        // be met.
        PlayUntil(() =>
        {
            // Exactly one spot may have its reach showing: none would mean that the sun went out,
            // two that a new one overlaps the old.
            var sun = Assert.Single(Objects.All<DamageSpot>(), spot => spot.Object.Find("Reach")!.Active);
            Assert.InRange(sun.Object.Find("Look")!.Transform.LocalScale.X, 0.9f, 1.1f);
            return Clock.Now > end;
        }, mostSeconds: 11);
    }

    [Fact]
    public void The_pocket_sun_blazes_for_a_second_and_then_flares_up_only_where_it_burns_somebody()
    {
        Enter(RobotNameType.Rocky);
        Cards.ApplyNewAbility(Deck.Find(EvoThermonuclearAura)!, 1);
        // At 0.9 seconds the opening blaze must still burn. After one more second, at 1.9, it must
        // be over, and the four seconds that follow are watched with no dummy near.
        Play(0.9f);
        Assert.True(Blazes());

        Play(1);
        float end = Clock.Now + 4;
        PlayUntil(() =>
        {
            Assert.False(Blazes());
            return Clock.Now > end;
        });

        // Now somebody stands within the sun's reach, so the blaze has to come within a second and
        // has to end again within another.
        Crowd(new(0, 0, 3.5f));
        PlayUntil(Blazes, mostSeconds: 1);
        PlayUntil(() => !Blazes(), mostSeconds: 1);

        static bool Blazes() =>
            Objects.All<DamageSpot>().Exists(sun => sun.Object.Find("Reach")!.Active && sun.Object.Find("Blaze")!.Active);
    }

    [Fact]
    public void A_mine_bursts_only_where_it_hits_and_goes_out_quietly_where_nobody_came()
    {
        Enter(RobotNameType.Rocky);
        Cards.ApplyNewAbility(Deck.Find(LandMine)!, 1);
        // Eleven seconds pass with nobody near, and a burst at any check along the way fails the
        // test, even one that would be gone by the end.
        float end = Clock.Now + 11;
        PlayUntil(() =>
        {
            Assert.False(Bursts());
            return Clock.Now > end;
        }, mostSeconds: 12);

        Crowd(new(0, 0, 2.5f));
        PlayUntil(Bursts, mostSeconds: 15);

        // A burst is told by living particles in the blast effect, not by the mine's
        // disappearance, which happens quietly too.
        static bool Bursts() =>
            Objects.All<DamageSpot>().Exists(mine => mine.Object.Find("Blast")!.Require<ParticleEffect>().Count > 0);
    }

    [Fact]
    public void No_weapon_stands_in_the_picture_of_an_arriving_or_a_dying_boss()
    {
        Enter(RobotNameType.Rocky);
        foreach (var card in (CardAbilityType[])[OrbitalBeam, LandMine, SniperDrone]) Cards.ApplyNewAbility(Deck.Find(card)!, 1);
        // Waiting for a beam makes sure that there is something to hide before the boss arrives.
        PlayUntil(() => Objects.All<Projectile>().Exists(shot => shot.Object.Name == "Beam"), mostSeconds: 20);
        Assert.NotEmpty(Shown());

        SpawnBoss();
        Play(0.5f);
        Assert.Empty(Shown());
        // Six seconds later the arrival is over and the weapons must be visible again, otherwise
        // the check during the death would prove nothing.
        Play(6);
        Assert.NotEmpty(Shown());

        States.CurrentLivingBoss!.Require<Health>().Kill();
        // Watching stops at nine tenths of the boss's death, so the moment when the weapons come
        // back is left out. The two steps let the death take hold before the first check.
        float end = Clock.Now + 0.9f * BossBody.DeathSeconds;
        Step(2);
        PlayUntil(() =>
        {
            Assert.Empty(Shown());
            return Clock.Now > end;
        });

        // Visible parts are counted, not objects, so a weapon may go on existing while it is
        // hidden. The query runs anew at each call.
        static IEnumerable<Visual> Shown() => Objects.All<PooledObject>().Where(thing => thing.Object.Name is "Beam" or "Mine" or "SniperDrone")
            .SelectMany(weapon => weapon.AllInChildren<Visual>()).Where(part => part.Visible);
    }

    [Fact]
    public void While_a_boss_fights_a_whirl_is_fainter()
    {
        Enter(RobotNameType.Rocky);
        Cards.ApplyNewAbility(Deck.Find(VacuumCleaner)!, 1);
        float usual = Strength();

        SpawnBoss();
        Play(7);
        Assert.True(Strength() < 0.8f * usual);

        States.CurrentLivingBoss!.Require<Health>().Kill();
        Play(0.5f);
        Assert.Equal(usual, Strength(), 0.001f);

        // Waits up to 30 seconds for a whirl, because none may be there at the moment of asking,
        // and takes the alpha of its rotor's tint as its strength.
        float Strength()
        {
            PooledObject? whirl = null;
            PlayUntil(() => (whirl = Objects.All<PooledObject>().Find(thing => thing.Object.Name == "Vacuum")) is not null, mostSeconds: 30);
            return whirl!.Object.Find("Rotor")!.Require<MeshView>().ShownMaterial.Tint.A;
        }
    }

    /// <summary>
    /// A beat of 0 stands for weapons whose card names a single hit. Otherwise it is the seconds
    /// between hits of a stream: hits that show 3 at a beat of 0.15 must be promised as 3 / 0.15 =
    /// 20 per second.
    /// </summary>
    [Theory]
    [InlineData(ArtilleryStrike)]
    [InlineData(TeslaStorm)]
    [InlineData(DeathPropellers)]
    [InlineData(SniperDrone)]
    [InlineData(FlameDrone, 0.15f)]
    [InlineData(OrbitalBeam, 0.15f)]
    public void A_new_weapons_card_names_the_number_that_its_hits_then_show_or_what_a_stream_of_them_does_in_a_second(
        CardAbilityType type, float beat = 0)
    {
        Enter(RobotNameType.Rocky);
        var (card, view) = (Deck.Find(type)!, Objects.First<CardsChoiceController>()!.View);
        // The view is opened by hand just to have the card's text written, and closed again before
        // the fight.
        view.Object.Active = true;
        view.SetCards(new([card], [], 5, Deck.Abilities, false));
        string promise = view.Elements[0].DescriptionText.Text;
        view.Object.Active = false;

        var crowd = Crowd(new(0, 0, 3.5f));
        Cards.ApplyNewAbility(card, 1);
        PlayUntil(() => crowd.Any(dummy => dummy.LastDamage > 0));
        // The largest hit in the crowd is scaled by the factor of the floating numbers, so the
        // promise is compared with what appears on the screen.
        float shown = crowd.Max(dummy => dummy.LastDamage) * FloatingTextSpawner.DisplayFactor;
        Assert.EndsWith(beat == 0 ? $"Damage: {shown:0}" : $"Damage: {shown / beat:0} per\u00A0second", promise);
    }

    [Fact]
    public void Of_250_deaths_at_once_the_hundredth_still_bursts_and_the_last_stains_with_few_particles()
    {
        Enter(RobotNameType.Rocky);
        var pop = SharedEffects.Of(BattleEffects.Pop);
        // The deaths lie one unit apart, so a particle's X tells which death it belongs to.
        for (int i = 1; i <= 250; i++) pop.Emit(Vector3.Right * i);

        var layers = pop.AllInChildren<ParticleEffect>();
        // At least one particle per death, but fewer than two on average over all layers: 450 /
        // 250 = 1.8.
        Assert.InRange(layers.Sum(layer => layer.Count), 250, 450);
        Assert.Equal(250, layers.Single(layer => layer.Look == ParticleLook.Stain).Particles[^1].Position.X, 0.5f);
        // The newest particle of the burst itself lies beyond 100, so the hundredth death was not
        // yet cut down to a stain.
        Assert.True(pop.Particles[^1].Position.X > 100);
    }

    [Theory, InlineData(30), InlineData(60), InlineData(120)]
    public void The_miners_treads_roll_as_fast_as_the_ground_passes_at_any_frame_rate(int framesPerSecond)
    {
        Enter(RobotNameType.Miner);
        var treads = Robot.InChildren<RollingTreads>()!.Require<MeshView>();
        Hands.State.LeftStick = Vector2.UnitX;
        Play(1);
        var (place, before) = (Robot.Transform.Position, treads.ShownMaterial.BandOffset);
        Play(0.5f, 1f / framesPerSecond);
        // The offset is taken to wrap at 10, so adding 10 before the remainder keeps the
        // difference positive: from 9.5 to 0.7 gives (0.7 - 9.5 + 10) % 10 = 1.2 bands. Dividing
        // by the number of bands turns that into ground distance.
        float rolled = (treads.ShownMaterial.BandOffset - before + 10) % 10 / treads.ShownMaterial.Bands;
        Assert.Equal(Vector3.Distance(place, Robot.Transform.Position), rolled, 0.1f);

        // With the stick released and a second to come to rest, the treads must stand still as
        // well.
        Hands.State.LeftStick = Vector2.Zero;
        Play(1);
        before = treads.ShownMaterial.BandOffset;
        Play(0.1f);
        Assert.Equal(before, treads.ShownMaterial.BandOffset, 0.1f);
    }
}
