namespace Game;

/// <summary>The short way to the <see cref="Scheduler"/>.</summary>
static class DelayedCalls
{
    /// <summary>Calls once, unless the owner is destroyed first.</summary>
    public static void CallAfter(this Script owner, float seconds, bool unscaled, Action action) =>
        ServiceLocator.GetManager<Scheduler>().CallMethodWithDelay(owner, action, seconds, unscaled);
}
