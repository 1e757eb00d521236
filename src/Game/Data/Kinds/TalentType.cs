/*
 * Numbers the talents from 0 to 14 without a gap, so a new one takes 15; an unset value reads as
 * RobotDamage.
 */
namespace Game;

/// <summary>The talents. Files store the numbers.</summary>
public enum TalentType
{
    RobotDamage = 0,
    RobotHealth = 1,
    RobotMovementSpeed = 2,
    RobotHeal = 3,
    RobotCritChance = 4,
    RobotCritDamage = 5,
    AbilityDamage = 6,
    AbilityReloadSpeed = 7,
    PickableBonusEffectiveness = 8,
    RobotExperienceBonus = 9,
    ArmorBonus = 10,
    MaxEnergyBonus = 11,
    BurningDamageBonus = 12,
    PoisonedDamageBonus = 13,
    BossDamageBonus = 14,
}
