namespace Game;

/// <summary>The kinds of service that are told what the player does.</summary>
public enum AnalyticsService { Events, Product, Game, Attribution, Social, Crashes }

/// <summary>Whether currency was won in play or paid for.</summary>
public enum AccrualType { Earned = 0, Bought = 1 }

/// <summary>One message to one service. Its parameters keep their order and their types.</summary>
public sealed record AnalyticsReport(string Name, IReadOnlyList<(string Key, object? Value)> Parameters)
{
    public object? this[string key] => Parameters.First(parameter => parameter.Key == key).Value;

    public override string ToString() => string.Join(' ', Parameters.Select(p => $"{p.Key}={p.Value}").Prepend(Name));
}

/// <summary>Everything that stands behind the <see cref="AnalyticsManager"/>.</summary>
public interface IAnalyticsServices
{
    /// <summary>General events are held back until it is true.</summary>
    bool HasGameAnalyticsStarted { get; }

    /// <summary>Whether the platform of event analytics, crash reports and remote values can be used.</summary>
    Task<bool> CheckDependencies();

    /// <summary>Starts the social network's service, and tells whether it came up.</summary>
    Task<bool> StartSocial();

    Task<string> GetUserId();

    /// <summary>The published values, or null when the fetch was not successful.</summary>
    Task<IReadOnlyDictionary<string, string>?> FetchRemoteValues(TimeSpan cacheExpiration);

    void Send(AnalyticsService service, AnalyticsReport report);
}
