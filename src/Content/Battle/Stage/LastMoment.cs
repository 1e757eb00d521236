using ActionKit;

namespace Content;

/// <summary>Slows time for a moment when the robot falls, so that the player sees it happen.</summary>
sealed class LastMoment : Script, IBusListener<LevelEvent>
{
    const float RealSeconds = 0.5f, Pace = 0.25f;

    /// <summary>In real time; none while time runs as usual.</summary>
    float? ends;

    float usual, slowed;

    public void OnBusEvent(LevelEvent e)
    {
        if (e.Kind == LevelEventKind.PlayerDeath) ends ??= Clock.RealNow + RealSeconds;
    }

    protected override void OnActivated() => this.ListenToBus();

    protected override void OnDeactivated() => Release();

    // Late, because a hunt sets its pace in every step. What anybody else has set meanwhile is what holds afterwards.
    protected override void OnLateFrame(float dt)
    {
        if (ends is null) return;
        if (Clock.RealNow >= ends || Clock.Scale == 0)
        {
            Release();
            return;
        }
        if (Clock.Scale != slowed) (usual, slowed) = (Clock.Scale, Pace * Clock.Scale);
        TimeManager.Instance?.SetTimeScale(slowed);
    }

    void Release()
    {
        if (ends is not null && Clock.Scale == slowed && slowed > 0) TimeManager.Instance?.SetTimeScale(usual);
        (ends, slowed) = (null, 0);
    }
}
