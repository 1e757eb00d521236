/*
 * Measures the robot before and after each thing that can strengthen it and demands that the
 * figure rises. The tables at the top tie each card, star bonus, booster and set to the reading
 * that should feel it, and the theories draw their rows from those tables. Supplies and piercing
 * shots go through Rises, level by level; weapons go through DamageOf, which counts whole beats
 * against a wide crowd. Stars, boosters and sets are read once without and once with them. The
 * order of steps matters throughout, since cards, stars and gear taken earlier stay in force until
 * they are cleared or replaced.
 */
using ActionKit;
using Content;
using static Game.CardAbilityType;

namespace Game.Tests;

/// <summary>
/// Whatever is taken, bought or worn makes the robot stronger in what its text names: every card, star, booster and set, in the real
/// battle with dummies in place of the waves, for a young robot and a late one.
/// </summary>
public sealed class UpgradeTests : DummyBattleTest
{
    /// <summary>The least, in seconds; a card is tried for whole beats.</summary>
    const float Bout = 30;

    /// <summary>Long enough for chance to even out.</summary>
    const float Siege = 90;

    /// <summary>A whirl opens anywhere in a wide ring, and would meet more or fewer at the edge of a smaller crowd.</summary>
    const float WhirlReach = 13;

    /// <summary>
    /// The test of exploding dead compares exactly the first two of these; the theories run once
    /// for each.
    /// </summary>
    static readonly int[] RobotLevels = [5, 27];

    /// <summary>What each supply must raise at every level.</summary>
    static readonly Dictionary<CardAbilityType, Func<float>[]> Gains = new()
    {
        [NanoFrame] = [MaxHealth],
        [MagneticField] = [() => Robot.Require<CharacterAttractPickups>().Radius],
        [MotionAccelerator] = [Speed],
        [AncientTechnologies] = [() => -Cards.AbilitiesReloadModifier],
        [EnergyRegenerator] = [Mended],
        [FieldAmplifier] = [() => Robot.Ability<CharacterAutoAim>()!.Radius, () => Gun.Damage],
        [PiercingShot] = [DamageOfAShotAlongARow],
        [MagazineBoost] = [() => Gun.MagazineSize, () => Gun.FireRateMultiplier],
        [BigGuy] = [MaxHealth, () => Gun.FireRateMultiplier, () => Robot.Model!.Transform.LocalScale.X],
    };

    /// <summary>
    /// From a weapon to what it evolves into, or to null if it has no evolution. Evolutions are not
    /// keys: they are tried along with their weapon, by way of Line.
    /// </summary>
    static readonly Dictionary<CardAbilityType, CardAbilityType?> Weapons = new()
    {
        [CombatTurret] = null, [DeathPropellers] = null, [TeslaStorm] = null,
        [LandMine] = EvoLandMine, [ArtilleryStrike] = EvoArtilleryStrike, [FlameDrone] = EvoFlameDrone, [SniperDrone] = EvoSniperDrone,
        [VacuumCleaner] = EvoVacuumCleaner, [ThermonuclearAura] = EvoThermonuclearAura, [OrbitalBeam] = OrbitalBeamEvo,
    };

    /// <summary>Where a star's bonus is felt. A free way back is tried in <see cref="LastStarTests"/>.</summary>
    static readonly Dictionary<AbilityBonusCategory, Func<float>> Felt = new()
    {
        [AbilityBonusCategory.Health] = MaxHealth, [AbilityBonusCategory.Speed] = Speed, [AbilityBonusCategory.Armor] = Toughness,
        [AbilityBonusCategory.Damage] = DamageOfTheGun, [AbilityBonusCategory.FireRate] = DamageOfTheGun,
        [AbilityBonusCategory.CritChance] = DamageOfTheGun, [AbilityBonusCategory.Pierce] = DamageOfTheGun,
        [AbilityBonusCategory.Multishot] = DamageOfTheGun,
    };

    /// <summary>
    /// The keys must be the ids in the game's table, no more and no fewer, or
    /// Nothing_is_left_out_here fails.
    /// </summary>
    static readonly Dictionary<string, Func<float>> Boosters = new()
    {
        ["armour"] = MaxHealth, ["turbo"] = Speed, ["overdrive"] = DamageOfTheGun, ["magazine"] = DamageOfTheGun,
        ["head-start"] = () => Robot.Require<LeveledCharacter>().CurrentLevel,
    };

    static readonly Dictionary<string, Func<float>> Sets = new()
    {
        ["bastion"] = Toughness, ["hunter"] = DamageOfTheGun,
        ["inferno"] = DamageOfTheDead, ["storm"] = DamageOfTheDead, ["venom"] = DamageOfTheDead,
    };

    /// <summary>
    /// The rows come from the tables above, so a new entry there is tested without further work.
    /// </summary>
    public static TheoryData<CardAbilityType, int> EachSupply => AtEachLevel(Gains.Keys);
    public static TheoryData<CardAbilityType, int> EachWeapon => AtEachLevel(Weapons.Keys);
    public static TheoryData<CardAbilityType> EachLine => [.. Weapons.Keys];
    public static TheoryData<RobotNameType, int> EachRobot => AtEachLevel(Enum.GetValues<RobotNameType>().Except([RobotNameType.None]));
    public static TheoryData<string, int> EachBooster => AtEachLevel(Boosters.Keys);
    public static TheoryData<string, int> EachSet => AtEachLevel(Sets.Keys);

    /// <summary>
    /// Guards the tables against new content: a card, booster or set added to the game fails here
    /// until someone says how it is felt.
    /// </summary>
    [Fact]
    public void Nothing_is_left_out_here()
    {
        var tried = Gains.Keys.Concat(Weapons.Keys).Concat(Weapons.Values.OfType<CardAbilityType>());
        // Cards that robots hold by default are left out. For the rest the check runs one way
        // only: a card tried here but missing from the deck goes unnoticed, while boosters and
        // sets must match both ways.
        var taken = Deck.Abilities.Where(card => !Manager<VehicleManager>().IsDefaultCard(card.Id)).Select(card => card.MetaData.AbilityType);
        Assert.Empty(taken.Except(tried));
        Assert.Equal(Boosters.Keys.Order(), Assets.Load<BoostersConfig>(GameTables.Boosters).Cards.Select(card => card.Id).Order());
        Assert.Equal(Sets.Keys.Order(), Manager<EquipmentManager>().SetsConfig.EquipmentSets.Select(set => set.Id).Order());
    }

    [Theory, MemberData(nameof(EachSupply))]
    public void Each_level_of_a_supply_adds_something(CardAbilityType type, int robotLevel)
    {
        Enter(RobotNameType.Rocky, robotLevel);
        // Enter has set it to zero, where a gain that multiplies the damage could not be seen.
        Gun.Damage = 10;
        Rises(Measure, () => Take(type), Deck.Find(type)!.Ability.GetMaxLevel());

        // Each reading must rise by itself: BigGuy yields health, fire rate and size, and a level
        // that leaves one of the three as it was fails.
        float[] Measure() => [.. Gains[type].Select(read => read())];
    }

    [Theory, MemberData(nameof(EachWeapon))]
    public void A_weapon_hurts_more_at_each_level_and_gives_way_to_a_stronger_evolution(CardAbilityType type, int robotLevel)
    {
        Enter(RobotNameType.Rocky, robotLevel);

        // The leading zeros stand for having no card, so the first level too must add something.
        // The levels of an evolution follow in the same lists, and its first must therefore beat
        // the last of the weapon.
        List<float> damage = [0], slowing = [0];
        foreach (var card in Line(type))
        {
            damage.AddRange(DamageByLevel(card));
            slowing.AddRange(SlowingByLevel(card));
            // The weapon is held while its own levels are measured and must be gone once the
            // evolution has been taken.
            Assert.Equal(card == type, Cards.TryGetAbility(Deck.Find(type)!.Id, out _));
        }
        // Damage of 0, 12, 12 passes if slowing runs 0, 0.2, 0.3: equal damage is enough only
        // where the enemies lose more speed. Less damage fails, however much they are slowed.
        Assert.All(Enumerable.Range(1, damage.Count - 1), level => Assert.True(
            damage[level] > damage[level - 1] || (damage[level] == damage[level - 1] && slowing[level] > slowing[level - 1]),
            $"Level {level}: {string.Join(' ', damage)}"));

        Cards.ClearAbilities();
        // Time for whatever is still in the air or on the ground to run out, before the crowd must
        // stay unhurt.
        Play(Bout);
        Assert.Equal(0, Dealt(seconds: 5));
    }

    /// <summary>One that is always out keeps its beat, and all others strike more often.</summary>
    [Theory, MemberData(nameof(EachLine))]
    public void A_shorter_recharge_never_costs_a_weapon_damage(CardAbilityType type)
    {
        Enter(RobotNameType.Rocky);
        foreach (var card in Line(type))
        {
            Cards.ClearAbilities();
            // Technologies taken for the card before would otherwise make this first measure a
            // shortened one.
            Cards.AbilitiesReloadModifier = 1;
            for (int level = Deck.Find(card)!.Ability.GetMaxLevel(); level > 0; level--) Take(card);
            var (beat, damage) = Measure();
            for (int level = Deck.Find(AncientTechnologies)!.Ability.GetMaxLevel(); level > 0; level--) Take(AncientTechnologies);
            var (shorter, more) = Measure();
            // A weapon that is always out must keep exactly the same beat. The others must deal
            // over 1.3 times the damage once the technologies are complete.
            Assert.True(BeatOf(card).AlwaysOut ? shorter == beat : more > 1.3f * damage, $"{card}: {damage} to {more}");

            (float Beat, float Damage) Measure()
            {
                float needed = 0;
                Cards.TryGetAbility(Deck.Find(card)!.Id, out var held);
                ((ICanHaveCooldownTarget)held!).GetCooldownTarget()!.OnTimerUpdate.Add((_, whole) => needed = whole);
                // A new level strikes at once, off the beat.
                Play(10);
                return (needed, DamageOf(card));
            }
        }
    }

    /// <summary>
    /// Walks up the stars in one test, with a new battle for each. Every round reads what the next
    /// star will change, so that the following round has something to compare with.
    /// </summary>
    [Theory, MemberData(nameof(EachRobot))]
    public void Each_star_is_felt_and_piercing_shots_help_whatever_the_stars(RobotNameType robot, int robotLevel)
    {
        var bonuses = Manager<VehicleManager>().GetRobotAbilities(robot).Select(star => star.Bonuses).ToList();
        Dictionary<Func<float>, float> before = [];
        for (int stars = 0; stars < bonuses.Count; stars++)
        {
            if (stars > 0)
            {
                ReturnToLobby();
                Controller<RobotsModelController>().IncreaseAbilityStars(robot, 1);
            }
            Enter(robot, robotLevel, isArmed: true);
            // What this star changes, and what the next one will.
            var now = bonuses.Skip(stars).Take(2).SelectMany(star => star).Where(bonus => Felt.ContainsKey(bonus.Category))
                .Select(bonus => Felt[bonus.Category]).Distinct().ToDictionary(feel => feel, feel => feel());
            // In the first round nothing has been read before, so the first star may carry no
            // bonus listed in Felt; looking one up would throw.
            foreach (var bonus in bonuses[stars].Where(bonus => Felt.ContainsKey(bonus.Category)))
                Assert.True(now[Felt[bonus.Category]] > before[Felt[bonus.Category]], $"Star {stars}: {bonus.Category}");
            before = now;

            LetRobotFire(false);
            // Taken only in the first round. Later it is 0, and the check at the end of the round
            // asks merely that a shot still hurts.
            float alone = stars == 0 ? DamageOfAShot(targets: 1) : 0;
            // The count means something only while piercing is switched on, so without it the gun
            // starts from 0.
            int pierced = Gun.Piercing ? Gun.PierceCount : 0;
            var levels = ((ApplyPiercingProjectileAction)((PassiveAbilityData)Deck.Find(PiercingShot)!.Ability).Action).Modifications;
            Rises(() => [DamageOfAShotAlongARow()], () => Take(PiercingShot), levels.Count, least: 1.05f);
            // The last level's count is a total, not a step: a gun that pierces 1 by its stars and
            // a last level of 3 give 4.
            Assert.Equal(pierced + levels[^1].PiercingTargetCount, Gun.PierceCount);
            Assert.True(DamageOfAShot(targets: 1) > 0.99f * alone);
        }
    }

    [Theory, MemberData(nameof(EachBooster))]
    public void A_booster_is_felt(string id, int robotLevel)
    {
        Enter(RobotNameType.Rocky, robotLevel, isArmed: true);
        float plain = Boosters[id]();
        Assets.Load<BoostersConfig>(GameTables.Boosters).GetCard(id)!.BoosterData.ApplyBoost(Robot);
        // A booster that enlarges the magazine must fill it as well.
        Assert.Equal(Gun.MagazineSize, Gun.Loaded);
        float boosted = Boosters[id]();
        Assert.True(boosted > 1.1f * plain, $"{plain} to {boosted}");
    }

    /// <summary>Beside the same four pieces but for one, which is of another family and as good.</summary>
    [Theory, MemberData(nameof(EachSet))]
    public void A_whole_set_is_felt(string id, int robotLevel)
    {
        var gear = Manager<EquipmentManager>();
        var set = gear.SetsConfig.EquipmentSets.Find(set => set.Id == id)!;
        var pieces = set.Members.Select(gear.GetEquipmentById).Where(item => item.Rarity == RarityType.Epic).ToList();
        pieces.ForEach(LandLevels.PutOn);
        // Of the same rarity but from outside the set, and put on last, so that it takes the place
        // of the set's own piece. What differs later is then the set's bonus and not the quality
        // of the gear.
        LandLevels.PutOn(gear.Config.AllEquipments.First(item =>
            item.Type == EquipmentType.Motion && item.Rarity == RarityType.Epic && !set.Members.Contains(item.Id)));
        Enter(RobotNameType.Rocky, robotLevel, isArmed: true);
        float broken = Sets[id]();
        ReturnToLobby();

        pieces.ForEach(LandLevels.PutOn);
        Enter(RobotNameType.Rocky, robotLevel, isArmed: true);
        float whole = Sets[id]();
        Assert.True(whole > 1.05f * broken, $"{broken} to {whole}");
    }

    [Fact]
    public void The_dead_explode_as_hard_as_the_robot_is_strong()
    {
        var gear = Manager<EquipmentManager>();
        // One piece for each type, whatever its rarity, since two of a type would compete for one
        // place.
        gear.SetsConfig.EquipmentSets.Find(set => set.Id == "inferno")!.Members.Select(gear.GetEquipmentById)
            .DistinctBy(item => item.Type).ToList().ForEach(LandLevels.PutOn);
        float[] shares = [.. RobotLevels.Select(level =>
        {
            Enter(RobotNameType.Rocky, level);
            // Divided by the base stats of the level, the damage should come out as the same share
            // for a young robot and a late one.
            float share = DamageOfTheDead() / Manager<VehicleManager>().GetBaseStats(level);
            ReturnToLobby();
            return share;
        })];
        // The two may differ by a twentieth of the first: with 40 for the young robot, 38 to 42
        // passes for the late one.
        Assert.Equal(shares[0], shares[1], shares[0] / 20);
    }

    /// <summary>
    /// Pairs each upgrade with both robot levels, so the nine supplies make 18 rows.
    /// </summary>
    static TheoryData<T, int> AtEachLevel<T>(IEnumerable<T> upgrades)
    {
        var rows = new TheoryData<T, int>();
        foreach (var upgrade in upgrades)
            foreach (int level in RobotLevels) rows.Add(upgrade, level);
        return rows;
    }

    static void Take(CardAbilityType type)
    {
        // Adds one level to what is already held, so calling it again climbs the card; the two
        // steps let the change reach the battle.
        Cards.ApplyNewAbility(Deck.Find(type)!, 1);
        Step(2);
    }

    /// <summary>What a level may add in place of damage: the share of their speed that enemies lose.</summary>
    static IEnumerable<float> SlowingByLevel(CardAbilityType card) =>
        Enumerable.Range(0, Deck.Find(card)!.Ability.GetMaxLevel()).Select(level =>
            Deck.Find(card)!.Ability is ActiveAbilityData { Action: SpawnDamageableSpotsAction spots }
            && spots.Modifications[level].SpawnData.DamageSpotBehaviour is AreaDamageBehaviour { DamageDealer: SlowdownDamageDealer slow }
                ? 1 - slow.SlowdownSpeedModifier : 0);

    /// <summary>Rounded, since equal blows may add up differently in the last digits.</summary>
    static float[] DamageByLevel(CardAbilityType card) => [.. Enumerable.Range(0, Deck.Find(card)!.Ability.GetMaxLevel()).Select(_ =>
    {
        // Each element takes one more level before it is measured. The array is filled at once and
        // in order, and leaves the card at its top level.
        Take(card);
        return MathF.Round(DamageOf(card), 1);
    })];

    /// <summary>The weapon, and what it evolves into.</summary>
    static IEnumerable<CardAbilityType> Line(CardAbilityType weapon) => Weapons[weapon] is { } evolution ? [weapon, evolution] : [weapon];

    /// <summary>At its last level.</summary>
    static IntervalConditionModification BeatOf(CardAbilityType card) =>
        ((IntervalCondition)((ActiveAbilityData)Deck.Find(card)!.Ability).Condition).Modifications[^1];

    /// <summary>In a second.</summary>
    static float DamageOf(CardAbilityType card)
    {
        var beat = BeatOf(card);
        // The modifier shortens the wait only of weapons that come and go; one that is always out
        // keeps its interval.
        float seconds = beat.Interval * (beat.AlwaysOut ? 1 : Cards.AbilitiesReloadModifier);
        bool isDrone = card is FlameDrone or EvoFlameDrone or SniperDrone or EvoSniperDrone;
        bool isWhirl = card is VacuumCleaner or EvoVacuumCleaner;

        // A new level strikes at once, off the beat.
        Measure();
        // An interval of 8 s halved to 4 s needs 7.5 beats for a bout of 30 s, so 8 beats and 32 s
        // are played. Whole beats keep a strike at the edge from tilting the result.
        seconds *= MathF.Ceiling((isDrone || isWhirl ? Siege : Bout) / seconds);
        return Measure() / seconds;

        // Enemies step on one mine after the other, and this crowd on all of them at once.
        float Measure() => Dealt(seconds, isWhirl ? WhirlReach : 8, feelsAll: card is LandMine or EvoLandMine, turns: isDrone);
    }

    /// <param name="least">Times what it was before the level.</param>
    static void Rises(Func<float[]> measure, Action take, int levels, float least = 1)
    {
        // Each level is compared with the one before it and not with the start, so a level that
        // adds nothing cannot hide behind an earlier gain.
        float[] before = measure();
        for (int level = 1; level <= levels; level++)
        {
            take();
            float[] after = measure();
            // The readings are matched by position, so the measure must return them in the same
            // order and number each time.
            Assert.All(before.Zip(after), value => Assert.True(value.Second > least * value.First, $"Level {level}: {value}"));
            before = after;
        }
    }

    static float MaxHealth() => Robot.Health!.Maximum;
    static float Speed() => Robot.Ability<MovementAbility>()!.WalkSpeed;

    /// <summary>Hits that it can take.</summary>
    static float Toughness()
    {
        // If a hit of 10 costs 8 health, the result is 1.25, so it rises as armour takes more off.
        // Health is filled first, because the loss is read against the maximum.
        var health = Robot.Health!;
        health.Current = health.Maximum;
        health.Damage(10);
        return 10 / (health.Maximum - health.Current);
    }

    static float Mended()
    {
        // Starts from 1 so that there is room to heal for the whole 30 s; a robot near its maximum
        // would hide a faster mending.
        Robot.Health!.Current = 1;
        Play(30);
        return Robot.Health.Current;
    }

    static float DamageOfTheGun()
    {
        // Needs a battle entered with isArmed, as the gun's damage is otherwise zero. The long
        // siege lets critical hits, fire rate and extra shots all show in one sum.
        LetRobotFire(true);
        float dealt = Dealt(Siege);
        LetRobotFire(false);
        // Its last shots must hit nobody who is measured next.
        Play(1.5f);
        return dealt;
    }

    /// <summary>What bystanders lose while the player kills others among them.</summary>
    static float DamageOfTheDead()
    {
        LetRobotFire(false);
        Health[] crowd = Crowd(Vector3.Forward * 4);
        float before = crowd.Sum(dummy => dummy.Current);
        for (int kill = 0; kill < 40; kill++)
        {
            // The victim stands in the middle of the crowd but is not part of it, so its own lost
            // health is not counted.
            var victim = Dummy(Vector3.Forward * 4);
            victim.Killer = Killer.Player;
            victim.Kill();
            Play(0.3f);
        }
        // With nothing exploding this gives 1 and not 0, so a whole set has to do measurable harm
        // to beat a broken one by its factor.
        return 1 + before - crowd.Sum(dummy => dummy.Current);
    }

    static float DamageOfAShotAlongARow() => DamageOfAShot(targets: 8);

    static float DamageOfAShot(int targets)
    {
        // Eight targets stand from 2 to 12.5 ahead, 1.5 apart, so each further enemy pierced adds
        // to the sum.
        Health[] row = [.. Enumerable.Range(0, targets).Select(i => Dummy(Vector3.Forward * (2 + 1.5f * i)))];
        // A critical hit would hide what a level adds.
        Gun.HitMultipliers = [];
        // One projectile spawned by hand, so neither fire rate nor extra shots play a part.
        Gun.SpawnProjectile(Robot.Transform.Position + Vector3.Up, 0, 1)!.Require<Projectile>()
            .SetDirection(Vector3.Forward, Quaternion.Identity);
        float lost = Lost(row, seconds: 1);
        // The row must go before the next measure, or its dummies would stand in the way of the
        // next shot.
        Dismiss(row);
        return lost;
    }
}
