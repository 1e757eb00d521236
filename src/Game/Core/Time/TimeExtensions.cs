namespace Game;

/// <summary>The running day, week and month of missions and daily rewards, in UTC. Weeks begin on Monday.</summary>
public static class TimeExtensions
{
    const int DaysInWeek = 7;

    /// <summary>The time of day at which every period turns.</summary>
    public static readonly TimeSpan RefreshTime = TimeSpan.FromHours(11);

    public static DateTime GetStartTime(this UpdateMissionType period)
    {
        var day = (Clock.Utc - RefreshTime).Date;
        var firstDay = period switch
        {
            UpdateMissionType.Day => day,
            UpdateMissionType.Week => day.AddDays(-((day.DayOfWeek - DayOfWeek.Monday + DaysInWeek) % DaysInWeek)),
            UpdateMissionType.Month => day.AddDays(1 - day.Day),
            _ => Clock.Utc.Date,
        };
        return firstDay + RefreshTime;
    }

    public static DateTime GetEndTime(this UpdateMissionType period) => GetEndTime(GetStartTime(period), period);

    public static DateTime GetEndTime(this DateTime start, UpdateMissionType period) => period switch
    {
        UpdateMissionType.Day => start.AddDays(1),
        UpdateMissionType.Week => start.AddDays(DaysInWeek),
        UpdateMissionType.Month => start.AddMonths(1),
        _ => start,
    };
}
