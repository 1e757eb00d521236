/*
 * Works out the robot's numbers and hands them to its health, movement and weapons. GetCommonStats
 * gathers the numbers, and InitializeCommonStats spreads them and sets up each weapon handler,
 * then sight and the equipment set's bonus. Each weapon gets an inactive twin with the same
 * numbers, damage multipliers and status effects.
 */
using ActionKit;

namespace Game;

/// <summary>Writes the numbers of the robot's level, equipment and talents into its body and its guns.</summary>
public sealed partial class CharacterLevelInitializer
{
    float Stat(StatType type) => RobotStatsContext.GetStat(type).GetValue(RobotType);

    CommonStats GetCommonStats(RobotStats data)
    {
        // Levels count from 1 and the list from 0, so level 1 reads entry 0. Only magazine size
        // and reload time come from here; the other stats are the robot type's current ones.
        var level = data.Levels.AtBounds(run.RobotLevel - 1).CommonStats;
        return RobotType.GetCurrentCommonStats() with { MagazineSize = level.MagazineSize, ReloadTime = level.ReloadTime };
    }

    void InitializeCommonStats(Character robot, RobotStats data, CommonStats stats)
    {
        var equipment = ServiceLocator.GetManager<EquipmentManager>();
        // With no effects the check below never runs its condition, so the read of entry 0 cannot
        // fail on an empty list.
        var effects = equipment.GetEquipment().GetStatusEffects();
        // Effects of different kinds cancel each other out.
        if (effects.Exists(effect => effect.EffectType != effects[0].EffectType)) effects = [];
        effects = effects.ConvertAll(effect => effect.AtLevel(run.RobotLevel));

        robot.Health?.SetFull(stats.Health);
        robot.Ability<MovementAbility>()?.WalkSpeed = stats.MovementSpeed;
        // The array fixes the handlers before the loop starts to add weapon copies under the
        // robot.
        foreach (var handler in robot.AbilitiesOf<WeaponHandler>().ToArray()) SetupHandleWeapon(robot, handler, stats, effects);
        RobotSight.SetUp(robot, data, RobotsConfig);
        InitializeEquipmentSetBonus(robot, equipment);
    }

    void SetupHandleWeapon(Character robot, WeaponHandler handler, CommonStats stats, List<StatusEffectData> effects)
    {
        if (handler.CurrentWeapon is not { } weapon) return;

        var multipliers = GetOnHitDamageMultipliers();
        InitializeSingleWeapon(weapon, stats, multipliers, effects);
        if (weapon is ProjectileWeapon gun) GunStars.AddTo(gun, RobotType);

        // Buffs and cards read their base values from this copy, which never fires.
        var copy = Objects.Copy(weapon.Object, robot.Object);
        handler.InitialWeapon = copy.Require<Weapon>();
        weapon.Object.Name = copy.Name;
        copy.Active = false;
        // The copy is set up in its own right, with the same multiplier list and effects as the
        // firing weapon, so base values and fired values start out equal.
        InitializeSingleWeapon(handler.InitialWeapon, stats, multipliers, effects);
    }

    static void InitializeSingleWeapon(Weapon weapon, CommonStats stats, List<IHitMultiplier> multipliers, List<StatusEffectData> effects)
    {
        weapon.FireRateMultiplier = 1;
        weapon.TimeBetweenUses = stats.RateOfFire;
        weapon.ReloadTime = stats.ReloadTime;
        weapon.Damage = stats.DamagePerShot;
        weapon.HitMultipliers = multipliers;
        weapon.SetMagazine(stats.MagazineSize, refill: true);
        if (effects.Count > 0) weapon.Get<WeaponStatusEffectsApplier>()?.Apply(effects);
    }

    List<IHitMultiplier> GetOnHitDamageMultipliers()
    {
        List<IHitMultiplier> multipliers = [];
        // The chance is held between 0 and 1, so 1.3 becomes a certain critical hit, and at 0 no
        // critical multiplier is added. The burning and poison multipliers are added in every
        // case.
        float chance = Math.Clamp(Stat(StatType.CriticalChance), 0, 1), onBosses = Factor(TalentType.BossDamageBonus);
        if (chance > 0) multipliers.Add(new CriticalHitMultiplier(chance, Stat(StatType.CriticalDamage)));
        if (onBosses > 0) multipliers.Add(new BossDamageMultiplier(onBosses));
        multipliers.Add(new BurningDamageMultiplier(Factor(TalentType.BurningDamageBonus)));
        multipliers.Add(new PoisonedDamageMultiplier(Factor(TalentType.PoisonedDamageBonus)));
        return multipliers;

        static float Factor(TalentType talent) => TalentsExtensions.GetAbilityValueMultiplierWithStartValue(talent, 1);
    }

    static void InitializeEquipmentSetBonus(Character robot, EquipmentManager equipment)
    {
        if (equipment.GetEquipmentBonusDataByEquipped()?.GetBonusApplier(robot.Object) is not { } bonus) return;

        // The modifier has to be set before Apply starts, and only bonuses that can be modified
        // take it.
        if (equipment.GetEquipmentSetDataByEquipped() is { } set) (bonus as ISetBonusModifiable)?.SetModifier(set.BonusModifierValue);
        bonus.Apply().Forget();
    }
}
