namespace Engine;

// Subscriptions that end by themselves when the script is deactivated. Make them in OnActivated.
public abstract partial class Script
{
    List<Action>? unsubscribe;

    /// <summary>For a C# event: <c>Listen(Refresh, h => ads.Changed += h, h => ads.Changed -= h)</c>.</summary>
    protected void Listen<T>(T handler, Action<T> add, Action<T> remove)
    {
        add(handler);
        (unsubscribe ??= []).Add(() => remove(handler));
    }

    protected void Listen<T>(SignalBase<T> signal, T handler) where T : Delegate => Listen(handler, signal.Add, signal.Remove);

    internal void StopListening()
    {
        var pending = unsubscribe;
        unsubscribe = null;
        pending?.ForEach(static undo => Guard.Run(static call => call(), undo));
    }
}
