namespace ActionKit;

/// <summary>Takes one value of a target from one end to the other, and leaves it there.</summary>
public abstract class ChangeFeedback<TTarget, TValue> : Feedback where TTarget : Component where TValue : struct
{
    public TTarget? Target;

    /// <summary>Unset: what the value was before the first play.</summary>
    public TValue? From, To;

    public float Seconds = 0.2f;
    public Ease Ease = Ease.OutQuad;

    TValue? original, before;

    protected internal override float Length => Seconds;

    protected abstract TValue Read(TTarget target);
    protected abstract void Write(TTarget target, TValue value);

    /// <summary>Not clamped, so that an ease can overshoot.</summary>
    protected abstract TValue Between(TValue start, TValue finish, float share);

    protected internal override void Prepare(FeedbackPlayer player)
    {
        if (!Target.IsLive()) return;
        before = Read(Target);
        original ??= before;
    }

    protected internal override void Show(float share)
    {
        if (!Target.IsLive() || original is not { } rest) return;
        var (from, to) = (From ?? rest, To ?? rest);
        Write(Target, share <= 0 ? from : share >= 1 ? to : Between(from, to, Ease.At(share)));
    }

    protected internal override void Stop(bool unfinished)
    {
        if (unfinished) Restore(before);
    }

    protected internal override void Reset()
    {
        Restore(original);
        original = null;
    }

    void Restore(TValue? value)
    {
        if (Target.IsLive() && value is { } known) Write(Target, known);
    }
}
