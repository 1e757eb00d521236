namespace Game;

/// <summary>The patrol: gathers a reward every ten minutes of real time, for eight hours after it was last sent out.</summary>
public sealed partial class AutoModeManager : Script, IPostInitializable
{
    public const int TIMER_DURATION_HOURS = 8, TIMER_DURATION_MINUTES = 0, REWARD_INTERVAL_MINUTES = 10;

    /// <summary>Seconds of play between two looks at the clock.</summary>
    const float CheckInterval = 60;

    /// <summary>Focus and resume come together; within this time the second is the same return.</summary>
    static readonly TimeSpan SameReturn = TimeSpan.FromSeconds(0.5);

    static readonly TimeSpan Duration = new(TIMER_DURATION_HOURS, TIMER_DURATION_MINUTES, 0);
    static readonly TimeSpan RewardInterval = TimeSpan.FromMinutes(REWARD_INTERVAL_MINUTES);

    bool started;
    float accumulatedTime;
    DateTime lastOfflineCheckUtc;

    public Signal OnRewardAdded { get; } = new();
    public Signal OnTimersRestarted { get; } = new();

    public static AutoModeModelController Patrol => PlayerProfile.GetModelController<AutoModeModelController>();

    public Task PostInitializeAsync()
    {
        started = true;
        InitializeTimers();
        CheckAndAddOfflineRewards();
        return Task.CompletedTask;
    }

    public int GetTimerDurationSeconds() => (int)Duration.TotalSeconds;

    public TimeSpan GetMaxElapsedTime() => Clock.Utc - new[] { Patrol.Timer1StartTime, Patrol.Timer2StartTime }.Min();

    public bool IsTimerAtMaximum() => GetMaxElapsedTime() >= Duration;

    public DateTime GetRewardsEndTimeUtc() => Later(Patrol.Timer1StartTime, Patrol.Timer2StartTime) + Duration;
    public DateTime GetEffectiveNowForRewardsUtc(DateTime nowUtc) => GetRewardsEndTimeUtc() is var end && nowUtc > end ? end : nowUtc;

    /// <summary>Gives the number of rewards added. Minutes short of a whole one count towards the next.</summary>
    public int AddPendingRewardsUpTo(DateTime nowUtc)
    {
        var until = GetEffectiveNowForRewardsUtc(nowUtc);
        int count = (int)((until - Patrol.LastRewardTime).Ticks / RewardInterval.Ticks);
        if (!started || count <= 0) return 0;

        Gather(Patrol.Rewards, count);
        Patrol.LastRewardTime += count * RewardInterval;
        return count;
    }

    /// <summary>Sends the patrol out anew; what it has gathered stays.</summary>
    public void RestartTimers()
    {
        AddPendingRewardsUpTo(Clock.Utc);
        Patrol.Timer1StartTime = Patrol.Timer2StartTime = Patrol.LastRewardTime = Clock.Utc;
        OnTimersRestarted.Raise();
    }

    protected override void OnFrame(float dt)
    {
        if (!started || (accumulatedTime += dt) < CheckInterval) return;
        accumulatedTime = 0;
        if (AddPendingRewardsUpTo(Clock.Utc) == 0) return;
        OnRewardAdded.Raise();
    }

    protected override void OnAppFocus(bool focused)
    {
        if (focused) CheckAndAddOfflineRewards();
    }

    protected override void OnAppPause(bool paused) => OnAppFocus(!paused);

    static DateTime Later(DateTime one, DateTime other) => one > other ? one : other;

    // Setting a time also has it written, which a new profile needs even where it is set already.
    static void InitializeTimers()
    {
        Patrol.Timer1StartTime = OrNow(Patrol.Timer1StartTime);
        Patrol.Timer2StartTime = OrNow(Patrol.Timer2StartTime);
        Patrol.LastRewardTime = OrNow(Patrol.LastRewardTime);

        static DateTime OrNow(DateTime time) => time == default ? Clock.Utc : time;
    }

    void CheckAndAddOfflineRewards()
    {
        if (!started || (Clock.Utc - lastOfflineCheckUtc).Duration() < SameReturn) return;
        lastOfflineCheckUtc = Clock.Utc;
        if (AddPendingRewardsUpTo(Clock.Utc) > 0) OnRewardAdded.Raise();
    }
}
