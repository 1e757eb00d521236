namespace Game;

[Shared]
public sealed record SevenDaysRewardData(string Id, SevenDaysRewardType RewardType, int Amount, string DescriptionKey);

/// <summary>Reads the bar of points of the seven-day event, and checks its table.</summary>
public static class SevenDaysLookups
{
    extension(SevenDaysConfig config)
    {
        /// <summary>Warns of each day that has no list of tasks at all.</summary>
        public void CheckTasks()
        {
            for (int day = 1; day <= SevenDaysConfig.DayCount; day++)
                if (config.GetTasksForDay(day) is null) Log.Warning($"Day{day}Tasks is null");
        }

        public SevenDaysProgressValue? GetProgressValue(int index) => config.ProgressValues.ElementAtOrDefault(index);

        public List<SevenDaysProgressValue> GetAllProgressValues() => config.ProgressValues;
    }
}
