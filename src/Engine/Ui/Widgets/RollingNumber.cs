namespace Engine;

/// <summary>A number that counts to its new value instead of jumping there, in unscaled time.</summary>
public sealed class RollingNumber : Script
{
    const float JumpSize = 0.28f, JumpSeconds = 0.3f;

    public Label? Label;

    /// <summary>Jumps when the number grows.</summary>
    public Transform? Jumper;

    /// <summary>A .NET number format.</summary>
    public string Format = "#,0";

    public float Seconds = 0.45f;

    [Authored] long goal;
    long from, shown;
    float progress = 1;
    Tween? jump;

    /// <summary>Writes the number where a format cannot, as in "12.3k".</summary>
    public Func<long, string>? Writer { get; set; }

    /// <summary>Where it is rolling to. Before its first frame, and while hidden, it is there at once.</summary>
    public long Value
    {
        get => goal;
        set
        {
            if (!IsRunning || !HasStarted) Set(value);
            if (value == goal) return;
            if (value > goal) Jump();
            from = shown;
            goal = value;
            progress = 0;
        }
    }

    /// <summary>Without rolling.</summary>
    public void Set(long value)
    {
        (goal, progress) = (value, 1);
        Show(value);
    }

    protected override void OnCreated() => shown = goal;

    protected override void OnDeactivated()
    {
        if (progress < 1) Set(goal);
    }

    protected override void OnFrame(float dt)
    {
        if (progress >= 1) return;
        progress = Seconds > 0 ? progress + Clock.RealDelta / Seconds : 1;
        Show(progress >= 1 ? goal : from + (long)((goal - from) * (double)Ease.OutCubic.At(progress)));
    }

    void Jump()
    {
        jump?.Complete();
        jump = Jumper?.PunchScale(JumpSize, JumpSeconds).Unscaled();
    }

    void Show(long value)
    {
        shown = value;
        if (Writer is null) Label?.SetNumber(value, Format);
        else Label?.Text = Writer(value);
    }
}
