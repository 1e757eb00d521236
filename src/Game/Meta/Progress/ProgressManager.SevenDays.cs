namespace Game;

// Whether the lobby should offer a reward of the seven-day event.
public sealed partial class ProgressManager
{
    /// <summary>With <see cref="ShouldShowSevenDaysDailyPopup"/>.</summary>
    [Dormant] public Signal<bool> OnSevenDaysDailyPopupStatusUpdated { get; } = new();

    /// <summary>The event runs, and one of its unlocked days still holds its reward.</summary>
    public bool HasUncollectedRewardForActiveDay
    {
        get
        {
            var days = SevenDaysManager.Model;
            return days.GetStatusData() is { IsActive: true, IsAllDaysCompleted: false } status
                && Enumerable.Range(0, SevenDaysConfig.DayCount)
                    .Any(index => index < status.LastUnlockedDay && !days.IsUnlockRewardCollected(index));
        }
    }

    public bool ShouldShowSevenDaysDailyPopup => HasUncollectedRewardForActiveDay;

    [Dormant]
    public void UpdateSevenDaysDailyPopupStatus() => OnSevenDaysDailyPopupStatusUpdated.Raise(ShouldShowSevenDaysDailyPopup);
}
