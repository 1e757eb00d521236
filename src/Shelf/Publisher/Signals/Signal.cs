/*
 * Signals with no, one or two values, whose listeners may be bound to a tag. Adding and removing
 * go to the base list under an identity made of listener and tag. Fire calls the matching
 * listeners at once, while SafeFire queues the same firing through Defer. The overloads without a
 * tag pass null.
 */
namespace OrvennaGames.PlexaCore;

/// <summary>Listeners with optional tags. A tagged listener hears only the firings of an equal tag.</summary>
public abstract class TaggedListeners<TAction> : ListenerList<TAction> where TAction : Delegate
{
    /// <summary>
    /// Without a tag the listener hears every firing, tagged or not.
    /// </summary>
    public void Add(TAction? listener) => Add(null, listener);
    public void AddFirst(TAction? listener) => AddFirst(null, listener);
    public void Once(TAction? listener) => Once(null, listener);
    public void OnceFirst(TAction? listener) => OnceFirst(null, listener);

    public void Add(object? tag, TAction? listener) => Listen(tag, listener, first: false, once: false);
    public void AddFirst(object? tag, TAction? listener) => Listen(tag, listener, first: true, once: false);
    public void Once(object? tag, TAction? listener) => Listen(tag, listener, first: false, once: true);
    public void OnceFirst(object? tag, TAction? listener) => Listen(tag, listener, first: true, once: true);

    /// <summary>
    /// The tag must equal the one given on adding: after Add("a", f), Remove(f) leaves the entry in
    /// place and Remove(f, "a") takes it out.
    /// </summary>
    public void Remove(TAction? listener, object? tag = null) => RemoveEntry((listener, tag));

    /// <summary>
    /// One listener can stand under several tags, but a second entry with an equal listener and tag
    /// is ignored.
    /// </summary>
    void Listen(object? tag, TAction? listener, bool first, bool once) =>
        Insert(listener, (listener, tag), tag, first, once);
}

/// <summary>
/// A listener's exception leaves <c>Fire</c>. <c>SafeFire</c> waits for the next tick and reports it to <see cref="Stats"/>.
/// </summary>
public sealed class Signal : TaggedListeners<Action>
{
    /// <summary>
    /// Reaches only the listeners without a tag, since no other tag equals null.
    /// </summary>
    public void Fire() => Fire(null);
    public void Fire(object? tag) => Call(tag, 0, static (listener, _) => listener());

    /// <summary>Several calls before one tick give one firing.</summary>
    public void SafeFire() => Defer(Fire);

    /// <summary>
    /// The lambda is a new delegate on each call, so it does not equal one queued earlier, as the
    /// plain Fire does.
    /// </summary>
    public void SafeFire(object? tag) => Defer(() => Fire(tag));
}

/// <inheritdoc cref="Signal"/>
public sealed class Signal<T> : TaggedListeners<Action<T>>
{
    public void Fire(T value) => Fire(null, value);
    public void Fire(object? tag, T value) => Call(tag, value, static (listener, given) => listener(given));

    public void SafeFire(T value) => SafeFire(null, value);
    /// <summary>
    /// Tag and value are held from this call, but the listeners are those present when the firing
    /// happens.
    /// </summary>
    public void SafeFire(object? tag, T value) => Defer(() => Fire(tag, value));
}

/// <inheritdoc cref="Signal"/>
public sealed class Signal<T1, T2> : TaggedListeners<Action<T1, T2>>
{
    public void Fire(T1 first, T2 second) => Fire(null, first, second);

    /// <summary>
    /// Call carries a single value, so the two travel as a tuple. The static lambda then needs no
    /// closure.
    /// </summary>
    public void Fire(object? tag, T1 first, T2 second) =>
        Call(tag, (first, second), static (listener, given) => listener(given.first, given.second));

    public void SafeFire(T1 first, T2 second) => SafeFire(null, first, second);
    public void SafeFire(object? tag, T1 first, T2 second) => Defer(() => Fire(tag, first, second));
}
