using System.Collections;
using System.Runtime.ExceptionServices;

namespace Engine;

/// <summary>Waits for <c>async</c> code. Each is tested once a frame, from the next frame on, and its awaiter continues in line.</summary>
public static class Tasks
{
    static readonly List<Pending> pending = [];
    static LoopContext context = new();

    public static Task NextFrame(CancellationToken token = default) => When(static () => true, token);

    public static Task Frames(int count, CancellationToken token = default)
    {
        int frame = Clock.Frame + count;
        return When(() => Clock.Frame >= frame, token);
    }

    /// <summary>In scaled time.</summary>
    public static Task Delay(float seconds, CancellationToken token = default) => After(Wait.Seconds(seconds), token);

    public static Task RealDelay(float seconds, CancellationToken token = default) => After(Wait.RealSeconds(seconds), token);

    public static Task Until(Func<bool> test, CancellationToken token = default) => When(test, token);

    /// <summary>Acts at a beat of scaled time until it is cancelled. Unlike a loop of delays it makes no garbage.</summary>
    public static Task Every(float seconds, Action act, CancellationToken token)
    {
        var wait = Wait.Seconds(seconds);
        float deadline = wait.Deadline;
        return When(() =>
        {
            if (!wait.IsOver(deadline)) return false;
            deadline = wait.Deadline;
            act();
            return false;
        }, token);
    }

    public static Task EndOfFrame(CancellationToken token = default)
    {
        var wait = new Pending(static () => true, token);
        Engine.EndOfFrame.Add(wait.Test);
        return wait.Task;
    }

    /// <summary>Runs a routine. The task fails with its error, and is cancelled when the routine is stopped.</summary>
    public static async Task FromRoutine(Script owner, IEnumerator steps)
    {
        var routine = Routines.Start(owner, steps, isAwaited: true);
        if (!routine.IsOver) await Until(() => routine.IsOver);
        if (routine.Error is { } error) ExceptionDispatchInfo.Throw(error);
        if (!routine.Finished) throw new OperationCanceledException();
    }

    /// <summary>Nobody waits for it: an error goes to the log, a cancellation nowhere.</summary>
    public static async void Forget(this Task task)
    {
        try
        {
            await task.Quietly();
        }
        catch (Exception error)
        {
            Log.Exception(error);
        }
    }

    /// <summary>True when the task was cancelled, instead of an exception.</summary>
    public static async Task<bool> Quietly(this Task task)
    {
        try
        {
            await task;
            return false;
        }
        catch (OperationCanceledException)
        {
            return true;
        }
    }

    internal static void EnterLoop() => SynchronizationContext.SetSynchronizationContext(context);

    internal static void Step()
    {
        context.RunPosted();
        for (int i = 0, count = pending.Count; i < count; i++)
        {
            if (pending[i].Since == Clock.Frame) continue;
            pending[i].Test();
            // Of several awaiters of one task the runtime continues only the first in line and posts the others.
            if (pending[i].Task.IsCompleted) context.RunPosted();
        }
        pending.RemoveAll(static wait => wait.Task.IsCompleted);
    }

    /// <summary>Whatever still waits never continues.</summary>
    internal static void Reset()
    {
        pending.Clear();
        context = new LoopContext();
    }

    static Task After(Wait wait, CancellationToken token)
    {
        float deadline = wait.Deadline;
        return When(() => wait.IsOver(deadline), token);
    }

    static Task When(Func<bool> isOver, CancellationToken token)
    {
        var wait = new Pending(isOver, token);
        pending.Add(wait);
        return wait.Task;
    }

    sealed class Pending(Func<bool> isOver, CancellationToken token) : TaskCompletionSource
    {
        public int Since { get; } = Clock.Frame;

        public void Test()
        {
            try
            {
                if (token.IsCancellationRequested) SetCanceled(token);
                else if (isOver()) SetResult();
            }
            catch (Exception error)
            {
                TrySetException(error);
            }
        }
    }
}
