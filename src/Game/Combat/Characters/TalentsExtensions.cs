/*
 * Turns talent values into factors around 1: a value of 0.2 gives 1.2, or 0.8 for the reload,
 * where less is faster.
 */
using ActionKit;

namespace Game;

/// <summary>Talents as factors for the battle. Without a talents manager there are no talents.</summary>
public static class TalentsExtensions
{
    public static float GetAbilityDamageMultiplier() => Factor(TalentType.AbilityDamage);
    public static float GetExperienceMultiplier() => Factor(TalentType.RobotExperienceBonus);
    public static float GetPickableBonusMultiplier() => Factor(TalentType.PickableBonusEffectiveness);
    /// <summary>
    /// Not clamped: a value of 1 brings it to 0.
    /// </summary>
    public static float GetAbilityReloadMultiplier() => 1 - ValueOf(TalentType.AbilityReloadSpeed);

    /// <summary>
    /// The caller's start value takes the place of the 1.
    /// </summary>
    public static float GetAbilityValueMultiplierWithStartValue(TalentType type, float startValue) => startValue + ValueOf(type);

    public static void HealWithTalent(this Health health, float amount) =>
        health.Heal(amount * Factor(TalentType.RobotHeal));

    static float Factor(TalentType type) => 1 + ValueOf(type);
    /// <summary>
    /// The 0 without a manager leaves every factor at 1.
    /// </summary>
    static float ValueOf(TalentType type) => ServiceLocator.TryGetManager(out TalentsManager? talents) ? talents.GetTalentValue(type) : 0;
}
