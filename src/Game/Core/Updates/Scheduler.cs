namespace Game;

/// <summary>Delayed and repeating calls, which go with their owners. Adding and removing count from the next tick.</summary>
public sealed class Scheduler : UpdatedScript
{
    internal readonly List<SchedulerTask> Calls = [];

    public SchedulerTask CallMethodWithDelay(object? target, Action? method, float delay, bool unscaledTime = false)
    {
        var task = new SchedulerTask(target, method, delay, unscaledTime, autoRemove: true);
        Calls.Add(task);
        return task;
    }

    public override void CustomUpdate(float deltaTime)
    {
        Calls.RemoveAll(static task => task.IsOver || task.Target is ILive { IsDestroyed: true });
        for (int i = 0, count = Calls.Count; i < count; i++)
            Calls[i].CustomUpdate(Calls[i].IsNeedUnscaledDeltaTime ? Clock.RealDelta : deltaTime);
    }
}
