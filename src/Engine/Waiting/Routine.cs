/*
 * Advances a script's enumerator from one wait to the next. Each resume passes through Guarded,
 * which skips a routine that is over and ends one whose step throws. RunToNextWait then steps the
 * innermost enumerator, and BeginWait records what it yielded. End-of-frame waits return through
 * the EndOfFrame queue, fixed-step waits through ResumeAfterFixedStep, others through ResumeIfDue.
 */
using System.Collections;

namespace Engine;

/// <summary>Steps of a script that are spread over frames. Started by <see cref="Script.Run"/>.</summary>
public sealed class Routine : IWaitable
{
    readonly Stack<IEnumerator> nested = [];
    readonly int deactivationsAtStart;
    Action? resume;
    object? awaited;
    float deadline;
    int waitingSince;
    bool ended;

    internal Routine(Script owner, IEnumerator steps, bool isAwaited)
    {
        Owner = owner;
        IsAwaited = isAwaited;
        deactivationsAtStart = owner.Object.Deactivations;
        nested.Push(steps);
    }

    /// <summary>
    /// Comparing counts ends it even if the object was switched off and on again between two
    /// resumes.
    /// </summary>
    public bool IsOver => ended || Owner.IsDestroyed || Owner.Object.Deactivations != deactivationsAtStart;

    internal Script Owner { get; }

    /// <summary>It came to its last step and was not stopped.</summary>
    internal bool Finished => nested.Count == 0;

    /// <summary>What ended it, kept for the task that awaits it.</summary>
    internal Exception? Error { get; private set; }

    bool IsAwaited { get; }

    internal void End() => ended = true;

    internal void Resume() => Guarded(static routine => routine.RunToNextWait());

    internal void ResumeIfDue() => Guarded(static routine =>
    {
        // A wait begun in this frame is not checked until a later one, so yielding null pauses
        // until then.
        if (routine.waitingSince != Clock.Frame && routine.WaitIsOver()) routine.RunToNextWait();
    });

    internal void ResumeAfterFixedStep()
    {
        if (awaited == Wait.FixedStep) Resume();
    }

    bool WaitIsOver()
    {
        // The error of a failed task ends the routine that waited for it.
        if (awaited is Task { IsFaulted: true } failed) failed.GetAwaiter().GetResult();
        // A cancelled task counts as completed, so the routine goes on.
        return awaited switch
        {
            Wait wait => wait != Wait.EndOfFrame && wait != Wait.FixedStep && wait.IsOver(deadline),
            Task task => task.IsCompleted,
            IWaitable waitable => waitable.IsOver,
            _ => true,
        };
    }

    void RunToNextWait()
    {
        // A yielded enumerator starts, and a finished one hands back to its caller, within the
        // same call.
        while (!IsOver && nested.TryPeek(out var steps))
        {
            if (!steps.MoveNext()) nested.Pop();
            else if (steps.Current is IEnumerator inner) nested.Push(inner);
            else
            {
                BeginWait(steps.Current);
                return;
            }
        }
        End();
    }

    void BeginWait(object? next)
    {
        awaited = next is SceneLoad load ? load.Task : next;
        waitingSince = Clock.Frame;
        // The delegate is made once and reused. If the routine ends while queued, Guarded makes
        // the late call do nothing.
        if (next == Wait.EndOfFrame) EndOfFrame.Add(resume ??= Resume);
        else if (next is Wait wait) deadline = wait.Deadline;
    }

    void Guarded(Action<Routine> step)
    {
        if (IsOver) return;
        try
        {
            step(this);
        }
        catch (Exception error)
        {
            End();
            if (IsAwaited) Error = error;
            else Log.Exception(error, Owner);
        }
    }
}
