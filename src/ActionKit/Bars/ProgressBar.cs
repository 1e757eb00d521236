namespace ActionKit;

/// <summary>Shows a share at once; what was just lost lingers behind it for a moment. Runs in real time.</summary>
public sealed class ProgressBar : Script
{
    /// <summary>Seconds that a loss stands before it drains.</summary>
    const float TrailDelay = 0.3f;

    /// <summary>Whole bars a second.</summary>
    const float TrailSpeed = 1.5f;

    /// <summary>Filled to the value.</summary>
    public Image? Fill;

    /// <summary>Lies behind the fill and shows the recent loss.</summary>
    public Image? Trail;

    float drainsAt;

    [field: Authored]
    public float Value { get; private set; } = 1;

    public void Set(float value, float min, float max) => Set(max > min ? (value - min) / (max - min) : 0);

    public void Set(float share)
    {
        // Only the first loss waits: under steady fire the trail would otherwise never move.
        if (Trail?.Fill <= Value) drainsAt = Clock.RealNow + TrailDelay;
        Value = float.IsNaN(share) ? 0 : Maths.Clamp01(share);
        Fill?.Fill = Value;
        Trail?.Fill = MathF.Max(Trail.Fill, Value);
    }

    /// <summary>Forgets the recent loss, for a bar that now shows something else.</summary>
    public void Settle() => Trail?.Fill = Value;

    public void Show() => Object.Active = true;
    public void Hide() => Object.Active = false;

    protected override void OnActivated() => Settle();

    protected override void OnFrame(float dt)
    {
        if (Trail?.Fill > Value && Clock.RealNow >= drainsAt) Trail.Fill = MathF.Max(Value, Trail.Fill - TrailSpeed * Clock.RealDelta);
    }
}
