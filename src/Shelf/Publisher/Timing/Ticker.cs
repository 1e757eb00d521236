namespace OrvennaGames.PlexaCore;

/// <summary>The two beats of the main loop, for those who have no script of their own.</summary>
public static class Ticker
{
    public static readonly Signal onEverySecond = new();
    public static readonly Signal<TimeSpan> onSpanTick = new();

    static long beats;

    /// <summary>The number of the tick that is under way; none between two.</summary>
    internal static long? Beat { get; private set; }

    public static void TickSecond() => onEverySecond.Fire();

    public static void Tick(TimeSpan span)
    {
        Beat = ++beats;
        try
        {
            onSpanTick.Fire(span);
        }
        finally
        {
            Beat = null;
        }
    }
}
