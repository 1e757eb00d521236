using ActionKit;

namespace Game;

/// <summary>Coins for the run's reward.</summary>
public sealed class GoldPickable : PickableItem
{
    public int GoldAmount;

    protected override void Pick(SceneObject picker) => RewardCollectedEvent.Trigger(new(EarnedReward.Coins, GoldAmount));
}

/// <summary>Gems for the run's reward.</summary>
public sealed class GemPickable : PickableItem
{
    public int GemAmount;

    protected override void Pick(SceneObject picker) => RewardCollectedEvent.Trigger(new(EarnedReward.Gems, GemAmount));
}
