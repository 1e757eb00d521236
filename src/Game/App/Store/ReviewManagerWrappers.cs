namespace ZElvoGames.Services.Reviews.ReviewManagerWrappers;

/// <summary>Asks for a review on one platform, or in one store.</summary>
interface IReviewManagerWrapper
{
    void Initialize();
    Task RequestReviewAsync(CancellationToken cancellationToken);
}

/// <summary>Chooses the store.</summary>
sealed class AndroidReviewWrapper(IReviewManagerWrapper store) : IReviewManagerWrapper
{
    public void Initialize() => store.Initialize();
    public Task RequestReviewAsync(CancellationToken cancellationToken) => store.RequestReviewAsync(cancellationToken);
}

/// <summary>Opens the game's page; there is no dialog inside the game.</summary>
sealed class GooglePlayReviewManagerWrapper(Func<string> storePage) : IReviewManagerWrapper
{
    public void Initialize() { }

    public Task RequestReviewAsync(CancellationToken cancellationToken)
    {
        if (storePage() is { Length: > 0 } page) App.OpenUrl(page);
        else Log.Info("[ReviewManager] A review was requested, but no store page is set.");
        return Task.CompletedTask;
    }
}
