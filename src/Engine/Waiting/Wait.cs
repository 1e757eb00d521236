namespace Engine;

/// <summary>Takes some frames; a routine that yields it goes on when it is over.</summary>
public interface IWaitable
{
    bool IsOver { get; }
}

/// <summary>What a routine can yield, beside <c>null</c> (the next frame), a task, a tween and other steps. It can be reused.</summary>
public sealed class Wait
{
    Wait() { }

    public static Wait EndOfFrame { get; } = new();
    public static Wait FixedStep { get; } = new();

    float Length { get; init; }
    bool IsReal { get; init; }
    Func<bool>? Test { get; init; }

    public static Wait Seconds(float seconds) => new() { Length = seconds };
    public static Wait RealSeconds(float seconds) => new() { Length = seconds, IsReal = true };
    public static Wait Until(Func<bool> test) => new() { Test = test };

    /// <summary>When it would end if it began now.</summary>
    internal float Deadline => Time + Length;

    float Time => IsReal ? Clock.RealNow : Clock.Now;

    internal bool IsOver(float deadline) => Test?.Invoke() ?? Time >= deadline;
}
