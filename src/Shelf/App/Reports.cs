namespace Game;

/// <summary>Events with any number of parameters, and the key of a value that nobody publishes.</summary>
public static class Reports
{
    extension(AnalyticsManager analytics)
    {
        public static string USERS_COUNT_IN_LEADERBOARD => "usersCountInLeaderboard";

        public string DeviceID => App.DeviceId;
        public bool StartLevelWithCoins => analytics.GetRemoteConfig(AnalyticsManager.START_LEVEL_WITH_COINS).BooleanValue;

        public void TrackEvent<T>(string eventName, Dictionary<string, T> eventParams) =>
            analytics.Track(eventName, [.. eventParams.Select(entry => (entry.Key, (object?)entry.Value))]);
    }
}
