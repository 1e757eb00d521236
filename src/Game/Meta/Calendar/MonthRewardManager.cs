using static Game.MigrationExtensions;

namespace Game;

/// <summary>Knows the gifts of the calendar. Which of them may be taken is the business of the calendar's controller.</summary>
public sealed class MonthRewardManager : Script, ISaveMigratable
{
    public MonthRewardsConfig Config = new();

    public static MonthRewardsModelController Calendar => PlayerProfile.GetModelController<MonthRewardsModelController>();
    public static DailyBonusModelController Bonus => PlayerProfile.GetModelController<DailyBonusModelController>();

    public RewardData GetDayReward(int dayIndex) => Config.GetDayReward(dayIndex);
    public int MaxDaysCount() => Config.DayRewardCount;

    public Task MigrateAsync(CancellationToken token)
    {
        var calendar = Calendar;
        bool hadCount = GetIntFromCustomPrefsAndDeleteKey(GamePrefs.TOTAL_GIFTS_RECEIVED, out int count);
        bool hadDate = GetDateFromCustomPrefsAndDeleteKey(GamePrefs.LAST_GIFT_RECEIVED_DATE, out var date);
        if (hadCount) calendar.GetData().TotalReceivedRewards = count;
        if (hadDate) calendar.GetData().LastReceivedRewardTime = date;

        // An old profile may hold a full calendar with nothing more to take. It begins anew like any other.
        bool isFull = calendar.GetData().TotalReceivedRewards >= MaxDaysCount();
        if (isFull) calendar.GetData().TotalReceivedRewards = 0;
        if (hadCount || hadDate || isFull) calendar.MarkAsDirty();
        return Task.CompletedTask;
    }
}
