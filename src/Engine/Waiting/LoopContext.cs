using System.Collections.Concurrent;

namespace Engine;

/// <summary>Brings continuations back to the loop, from whichever thread.</summary>
sealed class LoopContext : SynchronizationContext
{
    readonly ConcurrentQueue<(SendOrPostCallback Callback, object? State)> posted = [];

    public override void Post(SendOrPostCallback callback, object? state) => posted.Enqueue((callback, state));

    public override SynchronizationContext CreateCopy() => this;

    /// <summary>Only what is there now: code that keeps posting itself must not hold up the frame.</summary>
    public void RunPosted()
    {
        for (int left = posted.Count; left > 0 && posted.TryDequeue(out var post); left--)
            Guard.Run(static p => p.Callback(p.State), post);
    }
}
