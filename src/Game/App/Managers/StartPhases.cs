namespace Game;

/// <summary>Takes a set of managers through the three phases of a start. Each ends for all of them before the next begins.</summary>
static class StartPhases
{
    /// <summary>Real seconds after which a manager that has not finished a phase counts as stuck.</summary>
    public const float Patience = 20;

    public static async Task Run(IReadOnlyList<SceneObject> managers, Action? afterMigration = null, Action? beforeLastPhase = null)
    {
        await Phase<ISaveMigratable>(managers, manager => manager.MigrateAsync(CancellationToken.None));
        afterMigration?.Invoke();
        await Phase<IAsyncInitializable>(managers, manager => manager.InitializeAsync());
        beforeLastPhase?.Invoke();
        await Phase<IPostInitializable>(managers, manager => manager.PostInitializeAsync());
    }

    /// <exception cref="TimeoutException">The work is still not over after that many real seconds.</exception>
    public static async Task OrGiveUp(this Task work, float seconds, string name)
    {
        float deadline = Clock.RealNow + seconds;
        if (!work.IsCompleted) await Tasks.Until(() => work.IsCompleted || Clock.RealNow >= deadline);
        if (!work.IsCompleted) throw new TimeoutException($"{name} did not start within {seconds} seconds.");
        await work;
    }

    static Task Phase<T>(IReadOnlyList<SceneObject> managers, Func<T, Task> step) where T : class
    {
        return Task.WhenAll([.. managers.Select(manager => manager.Get<T>()).OfType<T>().Select(Start)]);

        // Being asynchronous, it turns a manager's immediate throw into a failed task, and the rest of the phase still starts.
        async Task Start(T manager) => await step(manager).OrGiveUp(Patience, manager.GetType().Name);
    }
}
