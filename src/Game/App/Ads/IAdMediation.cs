namespace Game;

/// <summary>What can happen to an advertisement.</summary>
public enum AdEventKind
{
    Loaded, LoadFailed, Displayed, DisplayFailed, RevenuePaid, RewardReceived, Hidden,

    // Dormant.
    Clicked,
}

/// <summary>News of one advertisement. The revenue comes with its payment, the error with a failure.</summary>
public sealed record AdEvent(
    AdEventKind Kind, AdType Format, string Placement = "", string Network = "", [Dormant] double Revenue = 0, string Error = "");

/// <summary>Where advertisements come from. It never answers within the call that asked.</summary>
public interface IAdMediation
{
    Signal<AdEvent> Happened { get; }

    /// <summary>Whether it could start.</summary>
    Task<bool> Start();

    bool IsReady(AdType format);
    void Load(AdType format);
    void Show(AdType format, string placement);
}
