namespace Game;

/// <summary>Knows which cards the player has tried and not yet been paid for.</summary>
public sealed class AbilityCollectionManager : Script
{
    /// <summary>What the collection's list is made of.</summary>
    public AssetRef<Template> HeaderTemplate, GridGroupTemplate;

    public bool CanCollectAbilityReward(CardAbilityType abilityType) =>
        PlayerProfile.GetModelController<AbilityUsagesModelController>().GetAbilityUsage(abilityType)
            is { IsUsed: true, IsRewardCollected: false };
}
