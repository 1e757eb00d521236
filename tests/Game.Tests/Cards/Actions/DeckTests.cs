/*
 * Takes cards one level at a time and measures the robot after each, so that a level that adds
 * nothing fails. Supplies are read through the functions in Gains, weapons through the health that
 * dummies around the robot lose. Take applies a card, and LostAndGone clears away the dummies of
 * each measure, so one reading doesn't spoil the next. A new card belongs in Gains or Weapons, or
 * the first test fails.
 */
using ActionKit;
using static Game.CardAbilityType;

namespace Game.Tests;

/// <summary>Every card that any robot may take, at every level, in the real battle with dummies in place of the waves.</summary>
public sealed class DeckTests : DummyBattleTest
{
    /// <summary>Longer than the slowest card's beat.</summary>
    const float Bout = 11;

    /// <summary>What each supply must raise at every level.</summary>
    static readonly Dictionary<CardAbilityType, Func<float>[]> Gains = new()
    {
        [NanoFrame] = [() => Robot.Health!.Maximum],
        [MagneticField] = [() => Robot.Require<CharacterAttractPickups>().Radius],
        [MotionAccelerator] = [() => Robot.Require<MovementAbility>().MoveSpeed],
        [AncientTechnologies] = [() => -Cards.AbilitiesReloadModifier],
        [EnergyRegenerator] = [Mended],
        [FieldAmplifier] = [() => Robot.Ability<CharacterAutoAim>()!.Radius],
        [PiercingShot] = [DamageOfAShotAlongARow],
        [MagazineBoost] = [() => Gun.MagazineSize, () => Gun.FireRateMultiplier],
        [BigGuy] = [() => Robot.Health!.Maximum, () => Gun.FireRateMultiplier, () => Robot.Model!.Transform.LocalScale.X],
    };

    public static TheoryData<CardAbilityType> Supplies => [.. Gains.Keys];

    /// <summary>
    /// Pairs each weapon with its evolution; null stands for a weapon without one.
    /// </summary>
    public static TheoryData<CardAbilityType, CardAbilityType?> Weapons => new()
    {
        { CombatTurret, null }, { DeathPropellers, null }, { TeslaStorm, null },
        { LandMine, EvoLandMine }, { ArtilleryStrike, EvoArtilleryStrike }, { FlameDrone, EvoFlameDrone }, { SniperDrone, EvoSniperDrone },
        { VacuumCleaner, EvoVacuumCleaner }, { ThermonuclearAura, EvoThermonuclearAura }, { OrbitalBeam, OrbitalBeamEvo },
    };

    static ProjectileWeapon Gun => (ProjectileWeapon)Robot.Require<WeaponHandler>().CurrentWeapon!;

    [Fact]
    public void No_card_is_left_out_here()
    {
        var tried = Gains.Keys.Concat(Weapons.SelectMany(row => row.Data.Item2 is { } evolution ? [row.Data.Item1, evolution] : new[] { row.Data.Item1 }));
        // Types whose name ends in "Default" need no test of their own and are left out. The check
        // goes one way only: a card tried here but missing from the deck is not reported by it.
        var taken = Deck.Abilities.Select(card => card.MetaData.AbilityType).Where(type => !$"{type}".EndsWith("Default", StringComparison.Ordinal));
        Assert.Empty(taken.Except(tried));
    }

    [Theory]
    [MemberData(nameof(Supplies))]
    public void Each_level_of_a_supply_adds_something(CardAbilityType type)
    {
        Enter(RobotNameType.Rocky);
        float[] before = Measure();

        for (int level = 1; level <= Deck.Find(type)!.Ability.GetMaxLevel(); level++)
        {
            Take(type);
            float[] after = Measure();
            // Each number must grow strictly. Where less is better, as with the reload modifier,
            // Gains flips the sign so that it grows too.
            Assert.All(before.Zip(after), value => Assert.True(value.Second > value.First, $"Level {level}: {value}"));
            before = after;
        }

        // Calls the functions anew each time. Some only read a value, but others play half a
        // minute or fire a shot, so measuring changes the battle.
        float[] Measure() => [.. Gains[type].Select(read => read())];
    }

    [Theory]
    [MemberData(nameof(Weapons))]
    public void A_weapon_hurts_at_each_level_grows_and_gives_way_to_a_stronger_evolution(CardAbilityType type, CardAbilityType? evolution)
    {
        Enter(RobotNameType.Rocky);

        float[] plain = DamageByLevel(type);
        // The last level must do more than half as much again as the first: 100 at the start calls
        // for over 150 at the end.
        Assert.True(plain.Min() > 0 && plain[^1] > 1.5f * plain[0], string.Join(' ', plain));
        if (evolution is { } next)
        {
            float[] evolved = DamageByLevel(next);
            // The evolution is held against the weapon's last level, not its first, and must beat
            // it on average over its own levels.
            Assert.True(evolved.Average() > plain[^1] && evolved[^1] > 1.5f * evolved[0], string.Join(' ', [.. plain, .. evolved]));
            Assert.False(Cards.TryGetAbility(Deck.Find(type)!.Id, out _));
        }

        Cards.ClearAbilities();
        // Lets what the weapons have left on the field run out, or the measure below would not be
        // 0.
        Play(Bout);
        Assert.Equal(0, DamageToACrowdAllRound());

        // Taking and measuring happen inside the query, one card at a time and in order, so the
        // first number belongs to the first level.
        static float[] DamageByLevel(CardAbilityType card) => [.. Enumerable.Range(0, Deck.Find(card)!.Ability.GetMaxLevel()).Select(_ =>
        {
            Take(card);
            return DamageToACrowdAllRound();
        })];
    }

    [Fact]
    public void Piercing_shots_never_weaken_a_gun_that_pierces_already()
    {
        Enter(RobotNameType.Rocky);
        (Gun.Piercing, Gun.PierceCount) = (true, 1);
        // Measured after piercing is switched on, so the card has to better a gun that pierces
        // already, and clearing it must bring back exactly this value.
        float inborn = DamageOfAShotAlongARow();

        Take(PiercingShot);
        Assert.True(DamageOfAShotAlongARow() > inborn);

        Cards.ClearAbilities();
        Assert.Equal(inborn, DamageOfAShotAlongARow());
    }

    /// <summary>
    /// The two frames let the card take effect before anything is measured.
    /// </summary>
    static void Take(CardAbilityType type)
    {
        Cards.ApplyNewAbility(Deck.Find(type)!, 1);
        Step(2);
    }

    /// <summary>
    /// Starts from 1 each time, so that the health after 30 seconds shows the speed of mending
    /// alone. Levels can be told apart only as long as he is not full by then.
    /// </summary>
    static float Mended()
    {
        Robot.Health!.Current = 1;
        Play(30);
        return Robot.Health.Current;
    }

    /// <summary>
    /// Sets a group 3.6 away on each side, at 0, 90, 180 and 270 degrees, so that a weapon's
    /// direction matters little.
    /// </summary>
    static float DamageToACrowdAllRound() =>
        LostAndGone([.. Enumerable.Range(0, 4).SelectMany(side => Crowd(Vector3.FromYaw(90 * side) * 3.6f))], Bout);

    static float DamageOfAShotAlongARow()
    {
        // Six dummies one behind the other, at 2, 3.5, 5, 6.5, 8 and 9.5, so a shot that pierces
        // more bodies takes more health in all.
        Health[] row = [.. Enumerable.Range(0, 6).Select(i => Dummy(Vector3.Forward * (2 + 1.5f * i)))];
        // A critical hit would hide what a level adds.
        (Gun.Damage, Gun.HitMultipliers) = (10, []);
        // Spawned and aimed by hand, so the shot flies along the row whatever the robot would have
        // aimed at.
        Gun.SpawnProjectile(Robot.Transform.Position + Vector3.Up, 0, 1)!.Require<Projectile>()
            .SetDirection(Vector3.Forward, Quaternion.Identity);
        return LostAndGone(row, seconds: 1);
    }

    /// <summary>Hits push dummies about, so each measure needs its own.</summary>
    static float LostAndGone(Health[] crowd, float seconds)
    {
        float lost = Lost(crowd, seconds);
        foreach (var dummy in crowd)
        {
            // Switching a dummy off doesn't take it out of the storage, so both are done, and
            // later measures find only their own.
            Manager<EntityStorage>().RemoveEntity(dummy.Object);
            dummy.Object.Active = false;
        }
        return lost;
    }
}
