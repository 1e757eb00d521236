/*
 * Keeps started routines in one list and advances them from Step and FixedStep; those that are
 * over stay listed until the end of the next Step.
 */
using System.Collections;

namespace Engine;

/// <summary>All running routines, in the order they were started.</summary>
static class Routines
{
    static readonly List<Routine> running = [];

    public static Routine Start(Script owner, IEnumerator steps, bool isAwaited = false)
    {
        var routine = new Routine(owner, steps, isAwaited);
        if (!owner.Object.ActiveInScene)
        {
            Log.Error("A routine cannot start on an inactive object.", owner);
            routine.End();
            return routine;
        }

        // Listed before its first resume, so a StopAllOf called from within that first stretch
        // finds it too.
        running.Add(routine);
        routine.Resume();
        return routine;
    }

    public static void StopAllOf(Script owner)
    {
        foreach (var routine in running)
            if (routine.Owner == owner) routine.End();
    }

    public static void Step()
    {
        // The count is taken first, so a routine started during this pass, which Start has already
        // resumed, waits for the next one.
        for (int i = 0, count = running.Count; i < count; i++) running[i].ResumeIfDue();
        running.RemoveAll(static routine => routine.IsOver);
    }

    public static void FixedStep()
    {
        for (int i = 0, count = running.Count; i < count; i++) running[i].ResumeAfterFixedStep();
    }

    public static void Reset() => running.Clear();
}
