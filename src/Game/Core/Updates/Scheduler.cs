namespace Game;

/// <summary>Delayed and repeating calls for owners, who cancel them before they go. Adding and removing count from the next tick.</summary>
public sealed class Scheduler : UpdatedScript
{
    readonly List<SchedulerTask> tasks = [];

    public SchedulerTask CallMethodWithDelay(object? target, Action? method, float delay, bool unscaledTime = false)
    {
        var task = new SchedulerTask(target, method, delay, unscaledTime, autoRemove: true);
        tasks.Add(task);
        return task;
    }

    /// <summary>Repeats the call, or retimes it when it is scheduled already, even if it was unscheduled in this frame.</summary>
    public void ScheduleMethod(object? target, Action? method, float interval = 0, bool unscaledTime = false)
    {
        var existing = TasksOf(target, method);
        foreach (var task in existing)
        {
            CustomDebug.Log($"Scheduler: update interval for method {method} from: {task.Interval} to: {interval}");
            (task.Elapsed, task.Interval) = (0, interval);
        }
        if (existing.Count == 0) tasks.Add(new SchedulerTask(target, method, interval, unscaledTime));
    }

    public void UnscheduleTask(SchedulerTask? task)
    {
        if (task is not null && tasks.Contains(task)) task.IsOver = true;
    }

    public void UnscheduleMethod(object? target, Action? method) => TasksOf(target, method).ForEach(task => task.IsOver = true);
    public void UnscheduleAllMethodForTarget(object? target) => TasksOf(target).ForEach(task => task.IsOver = true);

    public void PauseMethod(object? target, Action? method) => TasksOf(target, method).ForEach(task => task.Paused = true);
    public void UnpauseMethod(object? target, Action? method) => TasksOf(target, method).ForEach(task => task.Paused = false);
    public void PauseAllMethodForTarget(object? target) => TasksOf(target).ForEach(task => task.Paused = true);
    public void UnpauseAllMethodForTarget(object? target) => TasksOf(target).ForEach(task => task.Paused = false);

    public override void CustomUpdate(float deltaTime)
    {
        tasks.RemoveAll(static task => task.IsOver);
        for (int i = 0, count = tasks.Count; i < count; i++)
            tasks[i].CustomUpdate(tasks[i].IsNeedUnscaledDeltaTime ? Clock.RealDelta : deltaTime);
    }

    List<SchedulerTask> TasksOf(object? target) => tasks.FindAll(task => task.Target == target);
    List<SchedulerTask> TasksOf(object? target, Action? method) => tasks.FindAll(task => task.Target == target && task.Method == method);
}
