using System.Globalization;
using ActionKit;

namespace Game;

/// <summary>Fixed slots for the rewards of a task. Those of coins and gems can pop up with their amount.</summary>
public sealed class TaskRewardsBinder : Script
{
    const float PopScale = 0.8f, PopSeconds = 0.3f;

    public List<RewardBinderData> Binders = [];
    public Transform? CoinsRoot, GemsRoot;
    public bool NeedScaleCoinsTOZeroOnInitialize;

    public Signal OnRewardsAnimationComplete { get; } = new();

    public void Initialize()
    {
        foreach (var binder in Binders) binder.SetVisible(false);
        if (NeedScaleCoinsTOZeroOnInitialize) CoinsRoot?.LocalScale = Vector3.Zero;
    }

    /// <param name="customFormat">Takes the count as {0}.</param>
    /// <param name="result">Coins and gems start at 0, for <see cref="SetAnimatedReward"/> to raise.</param>
    public void SetReward(EarnedReward typeReward, int count, string? customFormat = null, bool result = false)
    {
        foreach (var binder in BindersOf(typeReward))
        {
            bool startsAtZero = result && binder.DisableParent && typeReward is EarnedReward.Coins or EarnedReward.Gems;
            binder.RewardImage?.Sprite = binder.RewardSprite;
            binder.RewardText?.Text = startsAtZero
                ? "0"
                : string.Format(CultureInfo.InvariantCulture, string.IsNullOrEmpty(customFormat) ? "{0}" : customFormat, count);
            binder.SetVisible(true);
        }
    }

    /// <summary>The coins' text changes when their panel has popped up, the gems' when the feedback has ended.</summary>
    public void SetAnimatedReward(EarnedReward typeReward, IEnumerable<LandsRewardData> rewards, FeedbackPlayer? feedback)
    {
        if (feedback is null) return;
        if (typeReward is not (EarnedReward.Coins or EarnedReward.Gems))
        {
            OnRewardsAnimationComplete.Raise();
            return;
        }
        if ((typeReward == EarnedReward.Coins ? CoinsRoot : GemsRoot) is not { } panel) return;

        int count = rewards.Where(reward => reward.TypeReward == typeReward).Sum(reward => reward.Count);
        panel.LocalScale = Vector3.Zero;
        panel.TweenScale(PopScale, PopSeconds).Eased(Ease.OutBack).OnComplete(() =>
        {
            if (typeReward == EarnedReward.Gems) feedback.Completed.Add(ShowGain);
            else
            {
                feedback.Completed.RemoveAll();
                ShowGain();
            }
            feedback.Play();
            OnRewardsAnimationComplete.Raise();
        });

        void ShowGain()
        {
            foreach (var binder in BindersOf(typeReward)) binder.RewardText?.Text = $"+{count}";
        }
    }

    IEnumerable<RewardBinderData> BindersOf(EarnedReward type) => Binders.Where(binder => binder.Reward == type);
}
