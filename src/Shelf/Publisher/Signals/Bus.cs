namespace OrvennaGames.PlexaCore;

/// <summary>Listeners that are picked by the exact class of the event.</summary>
public abstract class TypedListeners<T> : ListenerList<Action<T>> where T : class
{
    public void Add<TEvent>(Action<TEvent>? listener) where TEvent : T =>
        Listen(listener, typeof(TEvent), first: false, once: false);

    public void AddFirst<TEvent>(Action<TEvent>? listener) where TEvent : T =>
        Listen(listener, typeof(TEvent), first: true, once: false);

    public void Once<TEvent>(Action<TEvent>? listener) where TEvent : T =>
        Listen(listener, typeof(TEvent), first: false, once: true);

    public void OnceFirst<TEvent>(Action<TEvent>? listener) where TEvent : T =>
        Listen(listener, typeof(TEvent), first: true, once: true);

    public void Remove<TEvent>(Action<TEvent>? listener) where TEvent : T => RemoveEntry(IdentityOf(listener));
    public void RemoveAll<TEvent>() where TEvent : T => RemoveAll(typeof(TEvent));

    public void Fire<TEvent>(TEvent happened) where TEvent : T
    {
        ArgumentNullException.ThrowIfNull(happened);
        Call<T>(happened.GetType(), happened, static (listener, given) => listener(given));
    }

    public void SafeFire<TEvent>(TEvent happened) where TEvent : T
    {
        ArgumentNullException.ThrowIfNull(happened);
        Defer(() => Fire(happened));
    }

    public static Action<T>? Convert<TEvent>(Action<TEvent>? listener) where TEvent : T =>
        listener is null ? null : happened => listener((TEvent)happened);

    private protected void Listen<TEvent>(Action<TEvent>? listener, Type? tag, bool first, bool once) where TEvent : T =>
        Insert(Convert(listener), IdentityOf(listener), tag, first, once);

    /// <summary>Not the delegate itself: one method is one listener, whichever event type it was offered for.</summary>
    static object IdentityOf(Delegate? listener) => (listener?.Method, new Same(listener?.Target));

    /// <summary>Compares by reference, so that two equal records still listen separately.</summary>
    readonly record struct Same(object? Target)
    {
        public bool Equals(Same other) => ReferenceEquals(Target, other.Target);
        public override int GetHashCode() => System.Runtime.CompilerServices.RuntimeHelpers.GetHashCode(Target);
    }
}

/// <summary>Carries events of any class.</summary>
public sealed class Bus : TypedListeners<object>;

/// <summary>Carries one family of events. A listener of <typeparamref name="T"/> itself hears them all.</summary>
public sealed class Bus<T> : TypedListeners<T> where T : class
{
    public void Add(Action<T>? listener) => Listen(listener, null, first: false, once: false);
    public void AddFirst(Action<T>? listener) => Listen(listener, null, first: true, once: false);
    public void Once(Action<T>? listener) => Listen(listener, null, first: false, once: true);
    public void OnceFirst(Action<T>? listener) => Listen(listener, null, first: true, once: true);

    // Declared again because the compiler prefers any fitting method of this class to those of its base.
    public new void Add<TEvent>(Action<TEvent>? listener) where TEvent : T => base.Add(listener);
    public new void AddFirst<TEvent>(Action<TEvent>? listener) where TEvent : T => base.AddFirst(listener);
    public new void Once<TEvent>(Action<TEvent>? listener) where TEvent : T => base.Once(listener);
    public new void OnceFirst<TEvent>(Action<TEvent>? listener) where TEvent : T => base.OnceFirst(listener);
}
