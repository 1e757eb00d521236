namespace Screens;

/// <summary>One gift of a code. Only coins and gems can be given.</summary>
public readonly record struct Reward(int Amount, OfferedReward Type);

/// <summary>A code that gives its rewards once to each profile.</summary>
public sealed class RewardCode : ICode
{
    public string Id = "";
    public List<Reward> Rewards = [];

    public string GetId() => Id;

    public bool TryRedeem()
    {
        if (!OffersManager.GiftCodes.TryUseCode(Id)) return false;
        CollectRewards();
        ShowPopupWithRewards();
        return true;
    }

    static bool CanBeGiven(Reward reward) => reward.Type is OfferedReward.Coins or OfferedReward.Gems;

    void CollectRewards()
    {
        foreach (var reward in Rewards)
        {
            if (CanBeGiven(reward)) Prizes.Give(Prizes.Of(reward.Type, reward.Amount), reportedAs: nameof(RewardCode));
            else Log.Error($"Failed to collect the {reward.Type} reward");
        }
    }

    void ShowPopupWithRewards() => GiftPopup.Show(
        Rewards.Where(CanBeGiven).Select(reward => Prizes.Of(reward.Type, reward.Amount)),
        GUIPopupManager.Instance?.TopPopup, light: Theme.Sky);
}
