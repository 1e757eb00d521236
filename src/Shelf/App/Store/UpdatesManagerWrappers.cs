namespace ZElvoGames.Services.Updates.UpdatesManagerWrappers;

enum UpdateResult { Success = 0, NotAvailable = 1, UserCancelled = 2, Failed = 3 }

/// <summary>Updates the application on one platform, or through one store.</summary>
interface IUpdatesManagerWrapper
{
    void Initialize();
    Task<UpdateResult> RequestUpdateAsync(CancellationToken cancellationToken);
}

/// <summary>Chooses the store.</summary>
sealed class AndroidUpdatesWrapper(IUpdatesManagerWrapper store) : IUpdatesManagerWrapper
{
    public void Initialize() => store.Initialize();

    public Task<UpdateResult> RequestUpdateAsync(CancellationToken cancellationToken) =>
        store.RequestUpdateAsync(cancellationToken);
}

/// <summary>Starts the store's update if it has one. That downloads while the game goes on.</summary>
sealed class GooglePlayUpdatesManagerWrapper(IUpdateStore store) : IUpdatesManagerWrapper
{
    public void Initialize() { }

    public async Task<UpdateResult> RequestUpdateAsync(CancellationToken cancellationToken)
    {
        try
        {
            bool? isAvailable = await store.IsUpdateAvailable(cancellationToken);
            cancellationToken.ThrowIfCancellationRequested();
            if (isAvailable is null) return UpdateResult.Failed;
            if (isAvailable is false) return UpdateResult.NotAvailable;

            bool isUpdated = await store.RunFlexibleUpdate(cancellationToken);
            return isUpdated && !cancellationToken.IsCancellationRequested ? UpdateResult.Success : UpdateResult.Failed;
        }
        catch (OperationCanceledException)
        {
            return UpdateResult.Failed;
        }
    }
}

/// <summary>What the game needs of a store to update itself.</summary>
interface IUpdateStore
{
    /// <summary>None when the store reports an error.</summary>
    Task<bool?> IsUpdateAvailable(CancellationToken token);

    /// <summary>False when the store reports an error.</summary>
    Task<bool> RunFlexibleUpdate(CancellationToken token);
}

/// <summary>The desktop game comes from no store, so there is never an update.</summary>
sealed class NoStore : IUpdateStore
{
    public async Task<bool?> IsUpdateAvailable(CancellationToken token)
    {
        await Tasks.NextFrame(token);
        return false;
    }

    public Task<bool> RunFlexibleUpdate(CancellationToken token) => Task.FromResult(false);
}
