namespace Game;

/// <summary>Talents as factors for the battle. Without a talents manager there are no talents.</summary>
public static class TalentsExtensions
{
    public static float GetAbilityDamageMultiplier() => GetAbilityValueMultiplierWithStartValue(TalentType.AbilityDamage, 1);

    public static float GetPickableBonusMultiplier() => GetAbilityValueMultiplierWithStartValue(TalentType.PickableBonusEffectiveness, 1);

    public static float GetAbilityValueMultiplierWithStartValue(TalentType type, float startValue) =>
        startValue + (ServiceLocator.TryGetManager(out TalentsManager? talents) ? talents.GetTalentValue(type) : 0);
}
