namespace Screens;

/// <summary>One milestone on the bar of the event's points; it gives its prize once.</summary>
sealed class UIProgressBarSevenDays(SevenDaysProgressValue value, int index)
{
    /// <summary>The source of its coins and gems in the analytics.</summary>
    public const string Source = "SevenDaysProgress";

    /// <summary>As the <see cref="MilestoneTrack"/> shows it.</summary>
    public Milestone Milestone => new(
        value.MaxValue,
        Prizes.Of(value.RewardType, value.RewardAmount)?.Pictured(value.ImageReference),
        Week.IsProgressRewardCollected(index));

    static SevenDaysManager Week => ServiceLocator.GetManager<SevenDaysManager>();

    /// <summary>Marks it as taken, for a caller that gives the prize. False when it is not reached, or taken already.</summary>
    public bool TryTake()
    {
        int points = SevenDaysManager.Model.GetProgressValue();
        if (points < value.MaxValue || Week.IsProgressRewardCollected(index)) return false;
        Week.SetProgressRewardCollected(index);
        return true;
    }

    public void OnCollectButtonPressed(ClaimView view)
    {
        if (!TryTake()) return;
        view.ShowTaking();
        var prize = Milestone.Prize;
        if (prize is Prize.Cards) SingleCardsPopup.Show(prize);
        else if (Prizes.Give(prize, Source)) GiftPopup.Show(Prizes.Merge([prize]), from: null, light: Theme.Sky);
    }
}
