namespace Screens;

/// <summary>One milestone on the bar of the event's points; it gives its prize once.</summary>
sealed class UIProgressBarSevenDays(SevenDaysProgressValue value, int index)
{
    /// <summary>As the <see cref="MilestoneTrack"/> shows it.</summary>
    public Milestone Milestone => new(
        value.MaxValue,
        Prizes.Of(value.RewardType, value.RewardAmount)?.Pictured(value.ImageReference),
        Week.IsProgressRewardCollected(index));

    static SevenDaysManager Week => ServiceLocator.GetManager<SevenDaysManager>();

    public void OnCollectButtonPressed(ClaimView view)
    {
        if (!Week.TryTakeProgressReward(index)) return;
        view.ShowTaking();
        var prize = Milestone.Prize;
        if (prize is Prize.Cards) SingleCardsPopup.Show(prize);
        else if (Prizes.Give(prize, SevenDaysManager.ProgressSource)) GiftPopup.Show(Prizes.Merge([prize]), from: null, light: Theme.Sky);
    }
}
