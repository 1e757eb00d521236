using OrvennaGames.PlexaCalendar;
using OrvennaGames.PlexaCore;
using OrvennaGames.PlexaJson;

namespace Publisher;

/// <summary>What the owner of the main loop does for the library: one call at start-up and one in every frame.</summary>
public static class PublisherLibrary
{
    static readonly TimeSpan Second = TimeSpan.FromSeconds(1);
    static TimeSpan sinceLastSecond;

    public static void Start()
    {
        sinceLastSecond = TimeSpan.Zero;
        JsonUtils.Register(CalendarSpanFormatter.Default, CalendarTimeFormatter.Default, new GeneratedResolver());
    }

    /// <summary>A listener that throws is logged: it must not end the program, nor hold up the other beats.</summary>
    public static void Tick(TimeSpan elapsed)
    {
        Guard.Run(static tick => tick(), (Action)DelayedCall.Tick);
        Guard.Run(Ticker.Tick, elapsed);
        for (sinceLastSecond += elapsed; sinceLastSecond >= Second; sinceLastSecond -= Second)
            Guard.Run(static tick => tick(), (Action)Ticker.TickSecond);
    }
}
