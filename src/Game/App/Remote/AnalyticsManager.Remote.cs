namespace Game;

// Tuning values that can change without a new build.
public sealed partial class AnalyticsManager
{
    /// <summary>How long fetched values are good for. A development build always fetches anew.</summary>
    static readonly TimeSpan CacheExpiration = TimeSpan.FromHours(12);

    readonly Dictionary<string, string> remoteValues = remoteDefaults.ToDictionary(entry => entry.Key, entry => $"{entry.Value}");

    /// <summary>Raised once fetched values are in force.</summary>
    public static Signal OnRemoteConfigFetched { get; } = new();

    /// <summary>The built-in value, until the start has found another.</summary>
    /// <exception cref="KeyNotFoundException">The key has neither.</exception>
    public RemoteValue GetRemoteConfig(string key) =>
        remoteValues.TryGetValue(key, out string? value) ? new(value) : throw new KeyNotFoundException($"No remote value \"{key}\".");

    void StartRemoteConfig()
    {
        Override(LocalOverrides.Read(remoteDefaults));
        FetchRemoteConfig().Forget();
    }

    async Task FetchRemoteConfig()
    {
        if (await Services.FetchRemoteValues(App.IsDevelopment ? TimeSpan.Zero : CacheExpiration) is not { } fetched) return;

        Override(fetched);
        CustomDebug.Log("Remote configs was fetched..");
        OnRemoteConfigFetched.Raise();
        SetCrashKey("SystemLanguage", App.SystemLanguage);
        SetCrashKey("DeviceRegion", App.Region);
    }

    void Override(IReadOnlyDictionary<string, string> values)
    {
        foreach (var (key, value) in values) remoteValues[key] = value;
    }
}
