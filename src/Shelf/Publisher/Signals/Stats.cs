/*
 * Carries statistics events from whoever raises them to the listeners, over one bus held in a
 * static field. An event puts itself on that bus: sending only calls its own firing method, and a
 * delayed event reaches the bus when DelayedCall ticks. Listeners take either every event or those
 * of one type.
 */
namespace OrvennaGames.PlexaCore;

/// <summary>The one bus of statistics events.</summary>
public static class Stats
{
    internal static readonly Bus<StatEvent> bus = new();

    public static void Send(StatEvent happened) => happened.Fire();
    /// <summary>
    /// Two event objects wait separately even when their contents match, since the pending call is
    /// found by the object's own Fire delegate.
    /// </summary>
    public static void SendLater(StatEvent happened, float seconds) => happened.FireLater(seconds);

    public static void Add(Action<StatEvent> listener) => bus.Add(listener);
    public static void Remove(Action<StatEvent> listener) => bus.Remove(listener);
    public static void Add<TEvent>(Action<TEvent> listener) where TEvent : StatEvent => bus.Add<TEvent>(listener);
    public static void Remove<TEvent>(Action<TEvent> listener) where TEvent : StatEvent => bus.Remove(listener);
}

public abstract class StatEvent
{
    public abstract string GetName();

    public void Fire() => Stats.bus.Fire(this);

    /// <summary>A second call before the first has run moves the one firing.</summary>
    public void FireLater(float seconds) => DelayedCall.Once(Fire, TimeSpan.FromSeconds(seconds));
}

/// <summary>A delayed call has thrown.</summary>
public sealed class ExceptionEvent(Exception exception) : StatEvent
{
    public readonly Exception exception = exception;

    public override string GetName() => "exception";
}
