/*
 * Starts the analytics services and routes reports to them. InitializeAsync checks the platform,
 * sends the start messages and subscribes to the trophy and save signals, which OnDestroyed
 * releases. General events enter through Track, which queues them until the game analytics has
 * started and then passes them to FanOut for Events, Product and Game. Send is the direct way to a
 * single service and knows neither the queue nor the platform flag.
 */
using static Game.AnalyticsService;

namespace Game;

/// <summary>
/// The one place to which features report what the player does. This part starts the services and fans general events out to them;
/// the others name the events and hold the remote values.
/// </summary>
public sealed partial class AnalyticsManager : Script, IAsyncInitializable, INonReinitializable
{
    public const string CoinsName = "Coins", GemsName = "Gems";

    const string UserIdKey = "user_id", FirstVersionKey = "FirstVersion";

    public AnalyticsConfig Config = new();

    readonly Queue<AnalyticsReport> heldBack = [];
    PathToFameModelController? trophies;
    bool initialized, isPlatformReady;

    public IAnalyticsServices Services { get; set; } = new AnalyticsJournal();

    static int LandsCount => LandsManager.Model.LandsCount;

    /// <summary>
    /// Falls back to the running version when none is stored, and stores nothing itself.
    /// </summary>
    public static string GetFirstVersion() => CustomPlayerPrefs.GetString(FirstVersionKey, App.Version);

    /// <summary>
    /// Asked of a template before it is instantiated, so it answers for the registered manager and
    /// not for this object.
    /// </summary>
    public bool HasInstance() => ServiceLocator.TryGetManager(out AnalyticsManager? _);

    public async Task InitializeAsync()
    {
        // A manager that survives a rebuild is handed to the start phases again. Without this
        // check it would repeat the start messages and add its handlers a second time.
        if (initialized) return;
        isPlatformReady = await Services.CheckDependencies();
        if (isPlatformReady)
        {
            StartRemoteConfig();
            Send(Crashes, "uncaught_is_fatal", ("enabled", true));
        }
        else Log.Error("[AnalyticsManager] The analytics platform is not available.");

        Send(Attribution, "start");
        Send(AnalyticsService.Game, "start");
        Send(Product, "start", ("key", Config.ProductAnalyticsId), ("level", LandsCount), ("version", App.Version));
        // Neither task is awaited, so a slow social service or user id does not delay the rest of
        // the start.
        StartSocial().Forget();
        ShareUserId().Forget();

        trophies = TrophyManager.Road;
        trophies.OnTrophyCountChanged.Add(TrackTrophy);
        ModelControllerEvents.OnSaveRecovery.Add(HandleSaveRecovery);
        ModelControllerEvents.OnSaveCorruption.Add(HandleSaveCorruption);
        initialized = true;
    }

    public void TrackEvent(string eventName) => Track(eventName);
    public void TrackEvent(string eventName, string eventParam, int eventValue) => Track(eventName, (eventParam, eventValue));
    public void TrackEvent(string eventName, string eventParam, string? eventValue) => Track(eventName, (eventParam, eventValue));

    /// <summary>Lets a crash report say how far the tutorial had come.</summary>
    public void UpdateTutorialKey(string? value)
    {
        SetCrashKey("TutorialStatus", value);
        SetCrashKey(FirstVersionKey, GetFirstVersion());
    }

    protected override void OnDestroyed()
    {
        trophies?.OnTrophyCountChanged.Remove(TrackTrophy);
        ModelControllerEvents.OnSaveRecovery.Remove(HandleSaveRecovery);
        ModelControllerEvents.OnSaveCorruption.Remove(HandleSaveCorruption);
    }

    internal void Track(string name, params (string, object?)[] parameters)
    {
        // Reports wait here in order. The start itself does not empty the queue: the next Track
        // call does, sending the earlier reports before its own.
        if (!Services.HasGameAnalyticsStarted)
        {
            heldBack.Enqueue(new(name, AsText(parameters)));
            return;
        }
        while (heldBack.TryDequeue(out var earlier)) FanOut(earlier);
        FanOut(new(name, parameters));
    }

    /// <summary>
    /// Null values stay null instead of becoming empty text, and converting text again changes
    /// nothing.
    /// </summary>
    static (string, object?)[] AsText(IEnumerable<(string Key, object? Value)> parameters) =>
        [.. parameters.Select(parameter => (parameter.Key, (object?)parameter.Value?.ToString()))];

    async Task StartSocial()
    {
        bool isUp = await Services.StartSocial();
        if (isUp) Send(Social, "activate_app");
        CustomDebug.Log($"[AnalyticsManager] The social service {(isUp ? "has started" : "failed to start")}.");
    }

    async Task ShareUserId()
    {
        string id = await Services.GetUserId();
        Send(Product, "user_card", (UserIdKey, id));
        SetCrashKey(UserIdKey, id);
        Send(Events, "user_property", (UserIdKey, id));
    }

    void TrackAsText(string name, params (string, object?)[] parameters) => Track(name, AsText(parameters));

    /// <summary>
    /// Events and Product receive the values as the report holds them, while Game gets text. A
    /// level of 3 tracked after the start reaches Product as a number and Game as "3"; one that was
    /// queued is text for all three.
    /// </summary>
    void FanOut(AnalyticsReport report)
    {
        if (isPlatformReady) Services.Send(Events, report);
        Services.Send(Product, report);
        Send(AnalyticsService.Game, report.Name, AsText(report.Parameters));
    }

    void SetCrashKey(string key, string? value) => Send(Crashes, "custom_key", (key, value));

    void Send(AnalyticsService service, string name, params (string, object?)[] parameters) =>
        Services.Send(service, new(name, parameters));
}
