namespace ActionKit;

/// <summary>Has the state lasted a time that is drawn at each entry?</summary>
public sealed class TimeInStateDecision(float min, float? max = null) : BrainDecision
{
    /// <summary>Seconds.</summary>
    public float MinTime = min, MaxTime = max ?? min;

    // Only the share is drawn: a spawner writes the times after the first state has been entered.
    float share;

    public TimeInStateDecision() : this(1) { }

    public override void OnEnterState() => share = Rand.Value;
    public override bool Decide() => Brain.TimeInState >= Maths.Lerp(MinTime, MaxTime, share);
}
