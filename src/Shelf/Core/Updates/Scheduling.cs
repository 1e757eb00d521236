/*
 * Adds, retimes, pauses and ends the calls held in a Scheduler's Calls list. TasksOf selects by
 * target and CallsOf narrows that by method; nearly everything else changes the tasks these two
 * find. Unscheduling only sets IsOver and leaves the entry in the list.
 */
namespace Game;

/// <summary>Repeating calls of the <see cref="Scheduler"/>, and calls that are held or taken back one by one.</summary>
public static class Scheduling
{
    extension(Scheduler scheduler)
    {
        /// <summary>Repeats the call, or retimes it when it is scheduled already, even if it was unscheduled in this frame.</summary>
        public void ScheduleMethod(object? target, Action? method, float interval = 0, bool unscaledTime = false)
        {
            var existing = scheduler.CallsOf(target, method);
            // Elapsed returns to 0, so a retimed call waits one full new interval.
            foreach (var call in existing) (call.Elapsed, call.Interval) = (0, interval);
            if (existing.Count == 0) scheduler.Calls.Add(new SchedulerTask(target, method, interval, unscaledTime));
        }

        public void UnscheduleTask(SchedulerTask? task)
        {
            // A task that is not in this scheduler's list is left untouched.
            if (task is not null && scheduler.Calls.Contains(task)) task.IsOver = true;
        }

        public void UnscheduleMethod(object? target, Action? method) =>
            scheduler.CallsOf(target, method).ForEach(call => call.IsOver = true);

        public void UnscheduleAllMethodForTarget(object? target) => scheduler.TasksOf(target).ForEach(call => call.IsOver = true);

        public void PauseMethod(object? target, Action? method) => scheduler.CallsOf(target, method).ForEach(call => call.Paused = true);
        public void UnpauseMethod(object? target, Action? method) => scheduler.CallsOf(target, method).ForEach(call => call.Paused = false);
        public void PauseAllMethodForTarget(object? target) => scheduler.TasksOf(target).ForEach(call => call.Paused = true);
        public void UnpauseAllMethodForTarget(object? target) => scheduler.TasksOf(target).ForEach(call => call.Paused = false);

        // Targets are compared by reference, and a null target finds the calls that were scheduled
        // without one. FindAll builds a new list, so callers can walk it apart from Calls.
        List<SchedulerTask> TasksOf(object? target) => scheduler.Calls.FindAll(call => call.Target == target);
        // Delegates are equal when method and instance agree, so naming the same method again
        // finds the earlier call.
        List<SchedulerTask> CallsOf(object? target, Action? method) => scheduler.TasksOf(target).FindAll(call => call.Method == method);
    }

    extension(SchedulerTask task)
    {
        // With an interval of 5, an elapsed time of 2 leaves 3 and one of 6 leaves 0. A negative
        // elapsed time still gives no more than 5.
        public float GetRemainingTime() => MathF.Max(0, MathF.Min(task.Interval - task.Elapsed, task.Interval));
    }
}
