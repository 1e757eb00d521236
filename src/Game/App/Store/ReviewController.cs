using ZElvoGames.Services.Reviews.ReviewManagerWrappers;

namespace Game;

/// <summary>Sends the player to where the game can be reviewed. It stands beside the <see cref="ApplicationManager"/>.</summary>
public sealed class ReviewController : Script
{
    /// <summary>The game's http or https page, which a build for a store sets. While it is empty a request is only logged.</summary>
    [Dormant] public string StorePage = "";

    AndroidReviewWrapper? reviewManager;

    /// <summary>The player has gone to rate the game, and is not asked again.</summary>
    public static bool CameFromLink
    {
        get => CustomPlayerPrefs.GetBool(GamePrefs.CAME_FROM_LINK);
        set => CustomPlayerPrefs.SetBool(GamePrefs.CAME_FROM_LINK, value);
    }

    /// <summary>Without a store there is nobody to give a rating to, and the game does not ask for one.</summary>
    public bool HasStore => StorePage != "";

    public void Initialize()
    {
        if (reviewManager is not null) return;
        reviewManager = new AndroidReviewWrapper(new GooglePlayReviewManagerWrapper(() => StorePage));
        reviewManager.Initialize();
    }

    public void RequestReview()
    {
        if (reviewManager is null) throw new InvalidOperationException("A review was requested before the game had started.");
        reviewManager.RequestReviewAsync(LifeToken).Forget();
    }
}
