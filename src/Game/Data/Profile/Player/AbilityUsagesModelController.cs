namespace Game;

/// <summary>The collection of ability cards.</summary>
public sealed class AbilitiesUsageModel : Model
{
    public AbilitiesUsagesData AbilitiesUsagesData = new();
}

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

/// <summary>Remembers which cards the player has tried.</summary>
public sealed class AbilityUsagesModelController : ModelController<AbilitiesUsageModel>
{
    readonly Dictionary<CardAbilityType, AbilityUsage> known = [];

    public IReadOnlyList<AbilityUsage> Usages => Model.AbilitiesUsagesData.Usages;

    public AbilityUsage GetAbilityUsage(CardAbilityType ability) => GetOrAdd(ability, known, Model.AbilitiesUsagesData.Usages,
        static (key, usage) => usage.Ability == key, static key => new() { Ability = key });

    public void UseAbility(CardAbilityType ability) => Set(ref GetAbilityUsage(ability).IsUsed, true);

    /// <summary>Does not ask whether the card was used.</summary>
    public void CollectAbilityReward(CardAbilityType ability) => Set(ref GetAbilityUsage(ability).IsRewardCollected, true);
}
