namespace OrvennaGames.PlexaCore;

/// <summary>
/// Calls that are due at a time of the wall clock. Any thread may schedule one; all are made by the thread that
/// ticks. A callback has one entry at most: scheduling it again moves that entry.
/// </summary>
public sealed class DelayedCall
{
    const long Unset = 0;

    static readonly Lock callsLock = new();
    static readonly List<DelayedCall> calls = [], handlersToCall = [];

    /// <summary>UTC ticks before which nothing is due. Read without the lock, so that an idle tick takes none.</summary>
    static long nearestCheck = Unset;

    DelayedCall(Action handler) => Handler = handler;

    Action Handler { get; }
    DateTime Stamp { get; set; }
    TimeSpan Interval { get; set; }
    bool OnlyOnce { get; set; }
    bool IsDestroyed { get; set; }

    /// <summary>Its exception leaves <see cref="Tick"/> instead of going to <see cref="Stats"/>.</summary>
    bool UnsafeCall { get; set; }

    public static void Once(Action f, TimeSpan after = default) => Schedule(f, after, once: true, isUnsafe: false);
    public static void Every(Action f, TimeSpan interval = default) => Schedule(f, interval, once: false, isUnsafe: false);
    public static void UnsafeOnce(Action f, TimeSpan after = default) => Schedule(f, after, once: true, isUnsafe: true);
    public static void UnsafeEvery(Action f, TimeSpan interval = default) => Schedule(f, interval, once: false, isUnsafe: true);

    /// <summary>False when the callback has no entry.</summary>
    public static bool Remove(Action f)
    {
        lock (callsLock)
        {
            if (EntryOf(f) is not { } call) return false;
            call.IsDestroyed = true;
            return true;
        }
    }

    /// <summary>Callbacks run under the lock: none may wait for a thread that schedules.</summary>
    public static void Tick()
    {
        var now = Clock.Utc;
        if (Volatile.Read(ref nearestCheck) > now.Ticks) return;
        lock (callsLock)
        {
            Scan(now);
            for (int i = 0; i < handlersToCall.Count; i++) handlersToCall[i].Call();
        }
    }

    static DelayedCall? EntryOf(Action f) => calls.Find(call => call.Handler == f);

    static void Schedule(Action f, TimeSpan interval, bool once, bool isUnsafe)
    {
        ArgumentNullException.ThrowIfNull(f);
        lock (callsLock)
        {
            var call = EntryOf(f);
            if (call is null) calls.Add(call = new DelayedCall(f));
            call.Interval = interval;
            call.OnlyOnce = once;
            call.UnsafeCall = isUnsafe;
            call.IsDestroyed = false;
            call.Stamp = Clock.Utc + interval;
            CheckNoLaterThan(call.Stamp);
        }
    }

    static void CheckNoLaterThan(DateTime stamp)
    {
        if (nearestCheck == Unset || stamp.Ticks < nearestCheck) Volatile.Write(ref nearestCheck, stamp.Ticks);
    }

    static void Scan(DateTime now)
    {
        Volatile.Write(ref nearestCheck, Unset);
        handlersToCall.Clear();
        foreach (var call in calls)
        {
            if (call.IsDestroyed) continue;
            CheckNoLaterThan(call.Stamp);
            if (call.Stamp > now) continue;
            handlersToCall.Add(call);
            if (call.OnlyOnce) call.IsDestroyed = true;
            else call.Stamp = now + call.Interval;
        }
        calls.RemoveAll(static call => call.IsDestroyed);
    }

    void Call()
    {
        // An earlier callback of this tick has removed it.
        if (IsDestroyed && !OnlyOnce) return;
        try
        {
            Handler();
        }
        catch (Exception error) when (!UnsafeCall)
        {
            IsDestroyed = true;
            new ExceptionEvent(error).Fire();
        }
    }
}
