namespace Game;

/// <summary>A label that counts down by itself, and tells of its end.</summary>
public sealed class Countdown : Script
{
    public Label Label = null!;

    Func<TimeSpan>? timeLeft;
    TimeLeft text;
    bool hasEnded;

    /// <summary>In a frame of its own, never from within a call; again after each time that there was time left.</summary>
    public Signal Ended { get; } = new();

    /// <summary>Another format than the usual one, as a rule one of <see cref="TimeSpanExtension"/>.</summary>
    public Func<TimeSpan, string>? Writer { get; set; }

    public void Until(DateTime utc) => Follow(() => utc - Clock.Utc);

    /// <summary>Asks every frame, so it follows an end that moves.</summary>
    public void Follow(Func<TimeSpan> left)
    {
        timeLeft = left;
        hasEnded = false;
        text = default;
        text.Show(Label, left(), Writer);
    }

    public void Stop() => timeLeft = null;

    protected override void OnFrame(float dt)
    {
        if (timeLeft?.Invoke() is not { } left) return;
        text.Show(Label, left, Writer);
        bool hadEnded = hasEnded;
        hasEnded = left <= TimeSpan.Zero;
        if (hasEnded && !hadEnded) Ended.Raise();
    }
}
