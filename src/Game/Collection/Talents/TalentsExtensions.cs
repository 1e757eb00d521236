namespace Game;

/// <summary>What the talents come to in a battle. Without a talents manager they count for nothing.</summary>
public static class TalentsExtensions
{
    /// <summary>For the bomb's damage and the length of buffs.</summary>
    public static float GetPickableBonusMultiplier() => 1 + ValueOf(TalentType.PickableBonusEffectiveness);

    static float ValueOf(TalentType type) => ServiceLocator.TryGetManager(out TalentsManager? talents) ? talents.GetTalentValue(type) : 0;
}
