namespace Game;

/// <summary>Remembers which cards the player has tried.</summary>
public sealed class AbilityUsagesModelController : ModelController<AbilitiesUsageModel>
{
    readonly Dictionary<CardAbilityType, AbilityUsage> known = [];

    public AbilityUsage GetAbilityUsage(CardAbilityType ability) => GetOrAdd(ability, known, Model.AbilitiesUsagesData.Usages,
        static (key, usage) => usage.Ability == key, static key => new() { Ability = key });

    public void UseAbility(CardAbilityType ability) => Set(ref GetAbilityUsage(ability).IsUsed, true);

    /// <summary>Does not ask whether the card was used.</summary>
    public void CollectAbilityReward(CardAbilityType ability) => Set(ref GetAbilityUsage(ability).IsRewardCollected, true);
}
