/*
 * Checks in real battles that a talent has the effect its tile promises. One test measures each
 * talent in a battle before and after learning it and compares the change with the displayed text.
 * The other hits real bosses and the targets that come with them until they are dead. Battles are
 * entered by the tests themselves, so that the talent level can be set first; the helpers below
 * Measure act on the running battle and may change its state.
 */
using System.Globalization;
using ActionKit;
using Content;
using static Game.TalentType;

namespace Game.Tests;

public class TalentEffectTests() : BattleTest(enter: false)
{
    const int Level = 5;

    public static TheoryData<TalentType> All => [.. Enum.GetValues<TalentType>()];
    public static TheoryData<ConcreteEnemyType> Bosses => [.. GameEnemies.All.Where(kind => kind.IsBoss).Select(kind => kind.Type)];

    static Weapon Gun => Robot.AbilitiesOf<WeaponHandler>().First(handler => handler.CurrentWeapon is not null).CurrentWeapon!;
    static CriticalHitMultiplier Critical => Gun.HitMultipliers.OfType<CriticalHitMultiplier>().Single();

    [Theory]
    [MemberData(nameof(All))]
    public void A_battle_does_what_the_tile_says(TalentType talent)
    {
        // The two measurements run in separate battles, so what the first does to health, cards or
        // enemies cannot colour the second.
        EnterBattle(FirstLand);
        float before = Measure(talent);
        ReturnToLobby();
        Controller<TalentsModelController>().GetTalentData(talent).Level = Level;
        Controller<TalentsModelController>().MarkAsDirty();
        EnterBattle(FirstLand);
        float after = Measure(talent);

        string text = Manager<TalentsManager>().GetFormattedTalentValue(talent, Level);
        // Turns the tile back into a number: "−7.5%" becomes -0.075, which a scaled value meets
        // when after / before is 0.925. The typographic minus is exchanged for a hyphen before
        // parsing.
        float promised = float.Parse(text.TrimEnd('%').Replace('−', '-'), CultureInfo.CurrentCulture) / (text.EndsWith('%') ? 100 : 1);
        // These four are compared by difference, the others by ratio.
        bool isAdded = talent is RobotCritChance or RobotCritDamage or ArmorBonus or MaxEnergyBonus;
        Assert.Equal(promised, isAdded ? after - before : after / before - 1, 0.002f);
    }

    [Theory]
    [MemberData(nameof(Bosses))]
    public void The_bonus_against_bosses_counts_for_all_that_can_be_shot_of_one(ConcreteEnemyType boss)
    {
        const int MostSeconds = 60;
        Controller<TalentsModelController>().GetTalentData(BossDamageBonus).Level = Level;
        EnterBattle(GameEnemies.All.Single(kind => kind.Type == boss).Land);
        // The robot neither shoots nor can be hurt, and gains no experience, so the small hits
        // below decide the course of the fight.
        LetRobotFire(false);
        Robot.Health!.Immune = true;
        Robot.Require<LeveledCharacter>().XPMultiplier = 0;
        Spawns.SpawnBoss(boss, TierType.Tier1);

        // Until it is dead, so that all has been seen that it sets down or falls into.
        HashSet<(string Name, float Factor)> seen = [];
        PlayUntil(() =>
        {
            // Targets without a type marker are kept, since parts of a boss may lack one; marked
            // enemies of another kind are left out.
            foreach (var target in EnemyDuel.Targets.Where(it => it.Get<EnemyTypeMarker>() is not { } marker || marker.Type == boss))
            {
                seen.Add((target.Object.Name, GunDamageTo(target) / Gun.Damage));
                // A thousandth of the maximum per hit wears the target down slowly, leaving time
                // for later phases to appear. The set keeps one entry per name and factor.
                target.Damage(0.001f * target.Maximum, Robot.Object);
            }
            return !Spawns.HasBoss;
        }, MostSeconds);
        Assert.NotEmpty(seen);
        // Level 5 must give 1.4 for all of them; a part the bonus missed would show as 1.
        Assert.All(seen, target => Assert.Equal(1.4f, target.Factor, 3));
    }

    /// <summary>
    /// Gives the number a talent should change, in whatever unit suits it, since the caller
    /// compares two results of the same arm. A new talent type throws until it has a measurement
    /// here, because the test runs through all values of the enum.
    /// </summary>
    static float Measure(TalentType talent) => talent switch
    {
        RobotDamage => Gun.Damage,
        RobotHealth => Robot.Health!.Maximum,
        RobotMovementSpeed => Robot.Ability<MovementAbility>()!.WalkSpeed,
        RobotHeal => Healed(),
        RobotCritChance => Critical.Chance,
        RobotCritDamage => Critical.Factor,
        ArmorBonus => Robot.Get<Armor>()!.ArmorValue,
        MaxEnergyBonus => EnergyDataExtensions.GetEnergyMaxCount(),
        AbilityDamage => Robot.Require<CharacterCardsContainer>().DamageFactor,
        AbilityReloadSpeed => Cooldown(),
        PickableBonusEffectiveness => BombDamage(),
        RobotExperienceBonus => ExperienceGained(),
        BurningDamageBonus => GunDamageTo(Victim(StatusEffectType.Fire)),
        PoisonedDamageBonus => GunDamageTo(Victim(StatusEffectType.Poison)),
        BossDamageBonus => GunDamageTo(Boss()),
        _ => throw new ArgumentOutOfRangeException(nameof(talent)),
    };

    static void Pick(PickableItem item)
    {
        Objects.New("Pickup").With(item);
        // Sets the collision by hand, as PickItem needs to know who touched the item and no
        // physics contact takes place.
        item.CollidingObject = Robot.Object;
        item.PickItem();
    }

    static float Healed()
    {
        // Starting from 1 leaves room for the heal below the maximum, so the difference is the
        // amount healed.
        Robot.Health!.Current = 1;
        Pick(new HealthPickable { ReceivedHealth = 20 });
        return Robot.Health.Current - 1;
    }

    static float ExperienceGained()
    {
        var levels = Robot.Require<LeveledCharacter>();
        // Thresholds far above the pickup's worth keep a level-up from disturbing the difference.
        levels.Initialize([100_000, 100_000]);
        int before = levels.ExperiencePoints;
        Pick(new ExperiencePickable { XPAmount = PickupTests.Worth(PickableItemType.XP) });
        return levels.ExperiencePoints - before;
    }

    static float BombDamage()
    {
        // The victim is chosen before the bomb goes off, so that its last damage can be read
        // afterwards.
        var victim = Victim();
        Pick(new BombPickable { TargetMask = GameLayers.Enemies });
        return victim.LastDamage;
    }

    /// <summary>
    /// Gives the robot a card with a cooldown and waits until its timer first reports a positive
    /// duration, which the handler stores in needed.
    /// </summary>
    static float Cooldown()
    {
        var card = Assets.Load<CardAbilityConfig>(GameTables.Cards).Find("orbital_beam")!;
        var held = Robot.Require<CharacterCardsContainer>();
        held.ApplyNewAbility(card, 1);
        held.TryGetAbility(card.Id, out var ability);
        float needed = 0;
        ((ICanHaveCooldownTarget)ability!).GetCooldownTarget()!.OnTimerUpdate.Add((_, seconds) => needed = seconds);
        PlayUntil(() => needed > 0);
        return needed;
    }

    /// <summary>
    /// Plays on until an enemy with a character can be damaged, then puts the effect on it. With
    /// None the effect manager is left out.
    /// </summary>
    static Health Victim(StatusEffectType effect = StatusEffectType.None)
    {
        PlayUntil(() => EnemyDuel.Targets.Any(it => it.Character is not null && it.CanTakeDamage));
        var victim = EnemyDuel.Targets.First(it => it.Character is not null && it.CanTakeDamage);
        if (effect != StatusEffectType.None)
            Manager<StatusEffectsManager>().ApplyEffect(victim.Character, new() { EffectType = effect, Duration = 5 }, null);
        return victim;
    }

    /// <summary>
    /// Dresses an ordinary enemy as a boss, by component and by marker type, so that no boss has to
    /// be spawned.
    /// </summary>
    static Health Boss()
    {
        var victim = Victim();
        victim.Object.With(new BossType()).Require<EnemyTypeMarker>().Type = Manager<EnemyCollectionManager>()
            .TypeConfigPairs.First(pair => pair.Config.UnitType == EnemyUnitType.Boss).Type;
        return victim;
    }

    /// <summary>What a hit does that is not critical.</summary>
    static float GunDamageTo(Health victim) => Gun.HitMultipliers.Where(it => it is not CriticalHitMultiplier)
        .Aggregate(Gun.Damage, (damage, multiplier) => damage * multiplier.GetMultiplier(victim));
}
