namespace ActionKit;

/// <summary>One of several states, and word of every change.</summary>
public sealed class StateMachine<T> where T : struct, Enum
{
    public T Current { get; private set; }
    public T Previous { get; private set; }

    /// <summary>Raised after each change, if it was a real one.</summary>
    public Signal Changed { get; } = new();

    public void Change(T state)
    {
        if (EqualityComparer<T>.Default.Equals(state, Current)) return;
        (Previous, Current) = (Current, state);
        Changed.Raise();
    }
}
