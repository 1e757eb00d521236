namespace OrvennaGames.PlexaCore;

/// <summary>What signals and buses share: listeners in calling order, who may come and go during a firing.</summary>
public abstract class ListenerList<TAction> : IDisposable where TAction : Delegate
{
    List<SignalHandler>? handlers;

    /// <summary>Position of the entry being called. A nested firing shares it, and so ends the outer one.</summary>
    int fireIndex;

    /// <param name="Identity">An entry is not added beside one with an equal identity.</param>
    /// <param name="Tag">None for an entry that hears every firing.</param>
    readonly record struct SignalHandler(TAction Action, object Identity, object? Tag, bool Once);

    public bool IsDisposed { get; private set; }

    public bool HasListeners() => handlers is { Count: > 0 };

    /// <summary>Removes the entries of that tag, or all of them when none is given.</summary>
    public void RemoveAll(object? tag = null)
    {
        if (tag is null) handlers?.Clear();
        else RemoveWhere(handler => tag.Equals(handler.Tag));
    }

    public void Dispose()
    {
        GC.SuppressFinalize(this);
        RemoveAll();
        IsDisposed = true;
    }

    private protected void Insert(TAction? action, object identity, object? tag, bool first, bool once)
    {
        if (action is null || IsDisposed) return;
        handlers ??= [];
        if (handlers.Exists(handler => handler.Identity.Equals(identity))) return;
        handlers.Insert(first ? 0 : handlers.Count, new SignalHandler(action, identity, tag, once));

        // The entry being called has moved back by one, and must not be reached again.
        if (first) fireIndex++;
    }

    private protected void RemoveEntry(object identity) => RemoveWhere(handler => handler.Identity.Equals(identity));

    private protected void Call<TValues>(object? tag, TValues values, Action<TAction, TValues> call)
    {
        if (handlers is null) return;
        for (fireIndex = 0; fireIndex < handlers.Count; fireIndex++)
        {
            var handler = handlers[fireIndex];
            if (handler.Tag is not null && !handler.Tag.Equals(tag)) continue;
            if (handler.Once) RemoveAt(fireIndex);
            call(handler.Action, values);
        }
    }

    private protected void Defer(Action fire)
    {
        if (!IsDisposed) DelayedCall.Once(fire);
    }

    void RemoveWhere(Predicate<SignalHandler> matches)
    {
        while (handlers?.FindIndex(matches) is >= 0 and var index) RemoveAt(index);
    }

    void RemoveAt(int index)
    {
        if (index <= fireIndex) fireIndex--;
        handlers!.RemoveAt(index);
    }
}
