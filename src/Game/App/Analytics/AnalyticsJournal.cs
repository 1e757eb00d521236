namespace Game;

/// <summary>Stands in for the outside services: it keeps the latest reports of each in memory, and nothing leaves the machine.</summary>
public class AnalyticsJournal : IAnalyticsServices
{
    /// <summary>Reports kept for each service; older ones are forgotten.</summary>
    public const int Capacity = 200;

    readonly Dictionary<AnalyticsService, Queue<AnalyticsReport>> sinks =
        Enum.GetValues<AnalyticsService>().ToDictionary(service => service, _ => new Queue<AnalyticsReport>());

    public bool HasGameAnalyticsStarted { get; set; } = true;

    /// <summary>Oldest first.</summary>
    public IReadOnlyCollection<AnalyticsReport> this[AnalyticsService service] => sinks[service];

    public virtual Task<bool> CheckDependencies() => Task.FromResult(true);

    public virtual Task<bool> StartSocial()
    {
        Send(AnalyticsService.Social, new("start", []));
        return Task.FromResult(true);
    }

    public Task<string> GetUserId() => Task.FromResult(App.DeviceId);

    public virtual Task<IReadOnlyDictionary<string, string>?> FetchRemoteValues(TimeSpan cacheExpiration) =>
        Task.FromResult<IReadOnlyDictionary<string, string>?>(null);

    public void Send(AnalyticsService service, AnalyticsReport report)
    {
        var sink = sinks[service];
        if (sink.Count == Capacity) sink.Dequeue();
        sink.Enqueue(report);
    }
}
