namespace Game;

/// <summary>The cards, in the order in which they were first looked up.</summary>
public sealed class AbilitiesUsagesData
{
    public List<AbilityUsage> Usages = [];
}

/// <summary>Whether a card was ever chosen in a battle, and whether the reward for that was taken.</summary>
public sealed class AbilityUsage
{
    public CardAbilityType Ability;
    public bool IsUsed;
    public bool IsRewardCollected;
}
