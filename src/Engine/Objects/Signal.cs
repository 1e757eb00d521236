namespace Engine;

/// <summary>An event that a template can wire. A listener that throws is logged and stops no other.</summary>
public sealed class Signal : SignalBase<Action>
{
    public void Raise()
    {
        foreach (var listener in Listeners) Guard.Run(static call => call(), listener);
    }
}

/// <inheritdoc cref="Signal"/>
public sealed class Signal<T> : SignalBase<Action<T>>
{
    public void Raise(T value)
    {
        foreach (var listener in Listeners) Guard.Run(static call => call.listener(call.value), (listener, value));
    }
}

/// <inheritdoc cref="Signal"/>
public sealed class Signal<T1, T2> : SignalBase<Action<T1, T2>>
{
    public void Raise(T1 first, T2 second)
    {
        foreach (var listener in Listeners)
            Guard.Run(static call => call.listener(call.first, call.second), (listener, first, second));
    }
}

/// <inheritdoc cref="Signal"/>
public sealed class Signal<T1, T2, T3> : SignalBase<Action<T1, T2, T3>>
{
    public void Raise(T1 first, T2 second, T3 third)
    {
        foreach (var listener in Listeners)
            Guard.Run(static call => call.listener(call.first, call.second, call.third), (listener, first, second, third));
    }
}

/// <summary>Listeners in the order of subscription, the template's first.</summary>
public abstract class SignalBase<TListener> where TListener : Delegate
{
    int wired;

    /// <summary>Replaced, never changed, so that a raise in progress keeps the listeners it began with.</summary>
    private protected TListener[] Listeners { get; private set; } = [];

    public void Add(TListener listener) => Listeners = [.. Listeners, listener];

    /// <summary>For template wiring: runs before all others and outlasts <see cref="RemoveAll"/>.</summary>
    public void AddFixed(TListener listener)
    {
        Listeners = [.. Listeners[..wired], listener, .. Listeners[wired..]];
        wired++;
    }

    /// <summary>Removes one equal listener, if there is one.</summary>
    public void Remove(TListener listener)
    {
        int at = Array.IndexOf(Listeners, listener, wired);
        if (at >= 0) Listeners = [.. Listeners[..at], .. Listeners[(at + 1)..]];
    }

    public void RemoveAll() => Listeners = Listeners[..wired];
}
