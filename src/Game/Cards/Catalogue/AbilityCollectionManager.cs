namespace Game;

/// <summary>Knows which cards the player has tried and not yet been paid for.</summary>
public sealed class AbilityCollectionManager : Script
{
    /// <summary>What the collection's list is made of.</summary>
    public AssetRef<Template> HeaderTemplate, GridGroupTemplate;

    public static AbilityUsagesModelController Usages => PlayerProfile.GetModelController<AbilityUsagesModelController>();

    public bool CanCollectAbilityReward(CardAbilityType abilityType) =>
        Usages.GetAbilityUsage(abilityType) is { IsUsed: true, IsRewardCollected: false };
}
