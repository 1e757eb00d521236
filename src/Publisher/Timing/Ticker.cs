namespace OrvennaGames.PlexaCore;

/// <summary>The two beats of the main loop, for those who have no script of their own.</summary>
public static class Ticker
{
    public static readonly Signal onEverySecond = new();
    public static readonly Signal<TimeSpan> onSpanTick = new();

    public static void TickSecond() => onEverySecond.Fire();
    public static void Tick(TimeSpan span) => onSpanTick.Fire(span);
}
