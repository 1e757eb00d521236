namespace Game;

/// <summary>The slot of one type of reward in a <see cref="TaskRewardsBinder"/>.</summary>
public sealed class RewardBinderData
{
    public EarnedReward Reward;
    public Sprite? RewardSprite;
    public Label? RewardText;
    public Image? RewardImage;

    /// <summary>Shows and hides the parents of the text and the image, instead of those themselves.</summary>
    public bool DisableParent;

    internal void SetVisible(bool visible)
    {
        foreach (var part in new[] { RewardText?.Object, RewardImage?.Object }) (DisableParent ? part?.Parent : part)?.Active = visible;
    }
}
