using static Game.AdEventKind;

namespace Game;

/// <summary>Advertisements without a network: a rewarded one is a short break with a countdown, an interstitial passes unseen.</summary>
public sealed class PlaceholderMediation : Script, IAdMediation
{
    const string Network = "placeholder", Failure = "Unavailable - nothing to show";

    /// <summary>Real seconds that a rewarded advertisement lasts.</summary>
    public const float Seconds = 3;

    /// <summary>Carries the <see cref="AdBreakView"/>.</summary>
    public AssetRef<Template> View;

    /// <summary>Begins anywhere and goes on in turn, so no spot comes again before all others were seen.</summary>
    int turn = Clock.Utc.Minute;

    /// <summary>The placement of the break whose reward is still to come.</summary>
    string? owed;

    public Signal<AdEvent> Happened { get; } = new();

    /// <summary>For tests: formats that do not load and are not ready.</summary>
    public HashSet<AdType> SoldOut { get; } = [];

    /// <summary>For tests: formats that claim to be ready and then fail to show.</summary>
    public HashSet<AdType> Broken { get; } = [];

    public Task<bool> Start() => Task.FromResult(true);

    public bool IsReady(AdType format) => !SoldOut.Contains(format);

    public void Load(AdType format) => RaiseNextFrame(format, "", IsReady(format) ? Loaded : LoadFailed).Forget();

    public void Show(AdType format, string placement)
    {
        if (!IsReady(format) || Broken.Contains(format)) RaiseNextFrame(format, placement, DisplayFailed).Forget();
        else if (format != AdType.Rewarded) RaiseNextFrame(format, placement, Displayed, RevenuePaid, Hidden).Forget();
        else if (owed is null) PlayBreak(placement).Forget();
    }

    // Whoever closes the window during a break gets the reward before the profile's last save.
    protected override void OnAppQuit() => PayReward();

    async Task PlayBreak(string placement)
    {
        owed = placement;
        AdBreakView? view = null;

        // A view that cannot be built must not cost the reward.
        Guard.Run(address => view = Objects.Create<AdBreakView>(Assets.Load(address), Object), View, context: this);
        view?.Play(Seconds, turn++);

        await RaiseNextFrame(AdType.Rewarded, placement, Displayed, RevenuePaid);
        await Tasks.RealDelay(Seconds, LifeToken);
        PayReward();
        view?.Close();
        await RaiseNextFrame(AdType.Rewarded, placement, Hidden);
    }

    void PayReward()
    {
        if (owed is not { } placement) return;
        owed = null;
        Raise(RewardReceived, AdType.Rewarded, placement);
    }

    async Task RaiseNextFrame(AdType format, string placement, params AdEventKind[] kinds)
    {
        await Tasks.NextFrame(LifeToken);
        foreach (var kind in kinds) Raise(kind, format, placement);
    }

    void Raise(AdEventKind kind, AdType format, string placement) =>
        Happened.Raise(new(kind, format, placement, Network, Error: kind is DisplayFailed or LoadFailed ? Failure : ""));
}
