namespace Engine;

// What ends by itself when the script is deactivated. Begin it in OnActivated.
public abstract partial class Script
{
    List<Action>? ends;

    /// <summary>For what begins when the script is activated: says how it ends.</summary>
    public void WhenDeactivated(Action end) => (ends ??= []).Add(end);

    protected void Listen<T>(SignalBase<T> signal, T handler) where T : Delegate
    {
        signal.Add(handler);
        WhenDeactivated(() => signal.Remove(handler));
    }

    internal void StopListening()
    {
        var pending = ends;
        ends = null;
        pending?.ForEach(static end => Guard.Run(static call => call(), end));
    }
}
