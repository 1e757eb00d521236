/*
 * Checks the weapons themselves: what a record may change on them, how bursts and reloads run, and
 * how spinning and area weapons place their objects. Tests mount a weapon on the shooter,
 * configure it or call it directly, let time play, and then read positions, lost health or logged
 * events. Timing and geometry are chosen so that the expected numbers can be worked out by hand.
 * Blades builds the spinning weapon, and OuterEdge replaces the choice of a random point by a
 * fixed one.
 */
using ActionKit;

namespace Game.Tests;

public class WeaponTests : ShootingRange
{
    [Fact]
    public void A_record_keeps_the_weapons_own_spread_unless_it_brings_one()
    {
        var gun = Gun();
        gun.Spread = new(0, 30, 0);
        Configure(gun, new ProjectileWeaponData());
        Assert.Equal(30, gun.Spread.Y);

        // With AddSpread set, the record's spread wins even when it is left at its default, so the
        // gun's 30 is wiped.
        Configure(gun, new ProjectileWeaponData { AddSpread = true });
        Assert.Equal(Vector3.Zero, gun.Spread);
    }

    [Fact]
    public void A_subclass_of_a_weapon_or_a_record_of_another_kind_changes_nothing()
    {
        // The record is meant for a plain projectile weapon, and a weapon derived from it must not
        // accept it. The second case mixes up the kinds altogether.
        var enemys = Mount<Weapon>(() => Objects.New("Rain").With(new AreaOfEffectProjectileWeapon()));
        var gun = Gun();
        Configure(enemys, new ProjectileWeaponData { Damage = 5 });
        Configure(gun, new MeleeWeaponData { Damage = 5 });
        Assert.Equal((false, false), (enemys.OverridesDamage, gun.OverridesDamage));
    }

    [Fact]
    public void A_reshaped_melee_area_keeps_its_place_and_takes_its_model_and_its_flame_along()
    {
        var (model, flame) = (Objects.New("Model").Transform, new ParticleEffect());
        // The area reaches from Z = 0 to 4 at first. Reshaping shortens it to 2 and moves the
        // offset to 1, so its near edge stays at 0.
        var torch = Mount<MeleeWeapon>(() => Objects.New("Torch").With(flame)
            .With(new MeleeWeapon { AreaSize = new(1, 1, 4), AreaOffset = new(0, 0, 2), TargetLayers = Cast.Enemies })
            .With(new MeleeWeaponVisualScaler { Target = model, FollowZ = true })
            .With(new MeleeFlameParticlesScaler { Particles = flame, ParticleScaleMult = 0.25f, LengthFactor = 3 }));
        // Both dummies stand within the old area, but only the first is within reach of the new
        // one, so the losses of 7 and 0 show which area was used for the hit.
        var (near, far) = (Dummy(0, 2), Dummy(0, 3.5f));

        Configure(torch, new MeleeWeaponData { Damage = 7, MeleeDataApplier = new SphereShapeDataApplier { Radius = 2 } });
        Fire(torch);

        Assert.Equal((new Vector3(2), new Vector3(0, 0, 1), new Vector3(1, 1, 2)), (torch.AreaSize, torch.AreaOffset, model.LocalScale));
        // The flame follows the new size of 2: half the width over the length is 1 / 2, whose
        // arctangent is 26.57 degrees. Particle size is 2 * 0.25 and speed 2 * 3.
        Assert.Equal(26.57f, flame.ConeAngle, 0.01f);
        Assert.Equal((0.5f, 6), (flame.StartSize.Max, flame.StartSpeed.Max));
        Assert.Equal((7, 0), (Lost(near), Lost(far)));
    }

    [Fact]
    public void Each_wave_shapes_the_shot_after_its_own()
    {
        var gun = Gun();
        gun.Object.Add(new ChangeWaveShotData { Waves = [new(default, 2), new(default, 3), new(default, 4)] });
        Configure(gun, new ProjectileWeaponData { IsBurst = true, BurstLength = 3, BurstInterval = 0.1f });
        List<int> totals = [];
        // Logs the running total in the air at each shot, so the steps between entries are the
        // sizes of the shots.
        gun.Shot.Add(_ => totals.Add(Flying.Count));

        Fire(gun);
        Play(0.5f);
        Fire(gun);

        // The shots hold 1, 2, 3 and 4 projectiles. The first goes out unshaped, and each wave
        // sets up the next; the third wave's 4 therefore shows only in the first shot of the
        // second burst.
        Assert.Equal([1, 3, 6, 10], totals);
    }

    [Fact]
    public void An_empty_weapon_is_reloaded_and_the_indicator_is_told_also_after_a_time_switched_off()
    {
        var gun = Gun();
        gun.UsesMagazine = true;
        Configure(gun, new ProjectileWeaponData { MagazineSize = 1, ReloadTime = 0.5f });
        var hand = Shooter.Object.Add(new WeaponHandler());
        var relay = Shooter.Object.Add(new CharacterReloadController { HandleWeapons = [hand] });
        List<string> told = [];
        float remaining = 1;
        // Subscribed before the weapon is handed over, because the change of weapon itself reports
        // the first 1/1.
        relay.OnAmmoChanged.Add((loaded, size) => told.Add($"{loaded}/{size}"));
        relay.OnWeaponReloadStart.Add(() => told.Add("start"));
        relay.OnWeaponReloadStop.Add(() => told.Add("stop"));
        relay.OnReloadProgressChanged.Add((left, _) => remaining = left);

        hand.ChangeWeapon(gun);
        Fire(gun);
        Play(1);
        Assert.Equal(["1/1", "0/1", "start", "stop", "1/1"], told);
        Assert.InRange(remaining, 0, 2 * FrameTime);

        relay.Enabled = false;
        Fire(gun);
        Play(1);
        // The size is 0 too, although the magazine holds 1, so a relay that is switched off
        // reports no weapon at all and not an empty one.
        Assert.Equal((0, 0), relay.GetAmmoAmount());
        relay.Enabled = true;
        // No new shot is fired here: switching the relay on has to be enough to get the empty
        // weapon reloaded.
        Play(1);
        Assert.Equal((1, 1), relay.GetAmmoAmount());
    }

    [Theory]
    [InlineData(3, 120)]
    [InlineData(2.5f, 144)]
    public void Blades_stand_evenly_round_the_weapon_and_a_smaller_ring_replaces_a_larger(float count, float degrees)
    {
        var blades = Blades();
        blades.SpawnSpinningObjects(new() { Count = 5, Radius = 1 });
        blades.SpawnSpinningObjects(new() { Count = count, Radius = 2 });

        var ring = Objects.All<SpinningObject>();
        Assert.Equal(3, ring.Count);
        for (int i = 0; i < 3; i++) Near(blades.Transform.Position + Vector3.FromYaw(degrees * i) * 2, ring[i].Transform.Position);
    }

    [Fact]
    public void Blades_hurt_at_each_pass_until_their_time_is_up()
    {
        var dummy = Dummy(2, 0);
        // Two blades at 180 degrees a second pass the dummy once a second, at about 0.5, 1.5 and
        // 2.5 s. The lifetime of 3 s ends before a fourth pass: 3 * 3 = 9.
        Blades().SpawnSpinningObjects(new() { Count = 2, Radius = 2, Damage = 3, SpinningSpeed = 180, LifeTime = 3 });
        Play(5);
        Assert.Equal(9, Lost(dummy));
        Assert.Empty(Objects.All<SpinningObject>());
    }

    [Fact]
    public void A_weapon_that_spawns_by_itself_has_one_ring_however_often_its_carrier_comes_back()
    {
        var blades = Blades();
        blades.Data = new() { Count = 4, Radius = 2 };
        blades.Object.Add(new SpinningFromStart());
        for (int i = 0; i < 3; i++)
        {
            // Each return switches the weapon on again, and a start that did not clear the former
            // ring would leave 8 blades, then 12.
            Shooter.Object.Active = false;
            Step();
            Shooter.Object.Active = true;
            Assert.Equal(4, Objects.All<SpinningObject>().Count);
        }
    }

    [Fact]
    public void Breathing_blades_swing_out_and_back_in_pi_seconds()
    {
        var blades = Blades();
        // No spinning speed is given, so the single blade stays on the Z axis and its Z can be
        // read as the radius: 4 after half of pi seconds, 2 again after the other half.
        blades.SpawnSpinningObjects(new() { Count = 1, Radius = 2, ApplyBreathing = true, MaxRadius = 4, BreathingSpeed = 3 });
        foreach (float radius in new[] { 4, 2 })
        {
            Play(MathF.PI / 2);
            Assert.Equal(radius, Objects.First<SpinningObject>()!.Transform.Position.Z, 0.1f);
        }
    }

    [Fact]
    public void An_area_weapon_drops_each_projectile_further_from_the_player()
    {
        Objects.New("LocationRoot").Add(new TilemapLocation
        {
            LocationPositions = new ExcludedLocationPositions
            {
                EnemyPointSelectorProvider = new OuterEdge(), BossPointSelectorProvider = new OuterEdge(),
            },
        });
        Objects.New("Level").Add(new LevelManager()).Players.Add(Cast.Spawn(() => Cast.Player(), x: 10));
        var rain = Mount<Weapon>(() => Objects.New("Rain").With(new SimplePool { Builder = new(Bullet) })
            .With(new AreaOfEffectProjectileWeapon
            {
                ProjectilesPerShot = 3, MaximumRadius = 3, IncreaseRadius = true, IncreaseRadiusStep = 2,
            }));

        Fire(rain);

        // The player stands at X = 10 and the radius grows by 2 with each projectile: 3, 5 and 7
        // from there.
        Assert.Equal([13, 15, 17], Flying.Select(drop => drop.Transform.Position.X));
        Assert.All(Flying, drop => Assert.Equal(Vector3.Down, drop.Direction));
    }

    SpinningWeapon Blades()
    {
        // The blade and its damage are built in one chain, so that the spinning object can be
        // handed the TouchDamage on its own object.
        var blade = Address("blade", () => Objects.New("Blade").With(new SphereCollider { Radius = 0.2f, IsTrigger = true })
            .With(new TouchDamage { TargetLayers = Cast.Enemies }).As(out TouchDamage edge)
            .With(new SpinningObject { DamageOnTouch = edge }));
        return Mount<SpinningWeapon>(() => Objects.New("Blades").With(new SimplePool()).As(out SimplePool pool)
            .With(new SpinningWeapon { Pooler = pool, SpinningObjectTemplate = blade }));
    }

    /// <summary>
    /// Serves as provider and selector at once and always picks the point at the full radius along
    /// X, which makes the growing radius readable from the positions.
    /// </summary>
    sealed class OuterEdge : IExcludedPointSelectorProvider, IPointSelector
    {
        public IPointSelector Create(IBattleGround ground, ExcludedPositionsContainer excluded) => this;

        public Vector3 GetSpawnPoint(Vector3 origin) => origin;
        public Vector3 GetSpawnPoint(Vector3 origin, float minRadius, float maxRadius) => origin + Vector3.Right * maxRadius;
    }
}
