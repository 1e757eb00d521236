namespace ActionKit;

/// <summary>The game's hand on the speed of time. The kit itself never changes that speed; the last writer wins.</summary>
public sealed class TimeManager : KitSingleton<TimeManager>
{
    /// <summary>The scale to return to after a popup. Every battle begins with 1.</summary>
    public float NormalTimeScale = 1;

    public float CurrentTimeScale { get => Clock.Scale; set => Clock.Scale = value; }

    public void SetTimeScale(float scale) => CurrentTimeScale = scale;
}
