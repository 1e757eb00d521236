/*
 * Checks the two errands that lead to the app store, asking for an update and asking for a review.
 * The lobby is tried with a manager registered by hand, while the outcome of an update is tested
 * on its wrapper alone, against a small store with fixed answers.
 */
using ZElvoGames.Services.Updates;
using ZElvoGames.Services.Updates.UpdatesManagerWrappers;

namespace Game.Tests;

public sealed class StoreTests : GameTest
{
    [Fact]
    public void The_lobby_asks_a_registered_update_manager_once_and_a_review_opens_the_page_if_there_is_one()
    {
        Assert.False(ServiceLocator.TryGetManager<ApplicationVersionUpdateManager>(out _));
        var updates = Objects.New("Updates").Add<ApplicationVersionUpdateManager>();
        // Without this the manager would go with the old scene when ReturnToLobby loads the next
        // one.
        updates.Object.SurviveLoads();
        ServiceLocator.Register(updates);
        Finish(updates.InitializeAsync());
        ReturnToLobby();
        PlayUntil(() => !updates.CanCheckForUpdate());
        var check = updates.Check!;
        updates.RequestUpdate();
        Assert.Same(check, updates.Check);
        Assert.Equal(UpdateResult.NotAvailable, Finish(check));

        // No page is set yet, so this request opens nothing; the single entry in OpenedPages comes
        // from the second one.
        Application.ReviewController.RequestReview();
        Application.ReviewController.StorePage = "https://store.example/corvalt";
        Application.ReviewController.RequestReview();
        Assert.Equal([new("https://store.example/corvalt")], OpenedPages);
    }

    /// <summary>
    /// An availability of null means that the store gave no answer, which counts as a failure.
    /// </summary>
    [Theory]
    [InlineData(true, true, false, "Success")]
    [InlineData(true, false, false, "Failed")]
    [InlineData(null, true, false, "Failed")]
    [InlineData(false, true, true, "Failed")]
    public void An_update_succeeds_only_when_nothing_fails_or_is_cancelled(bool? available, bool installs, bool cancelled, string result)
    {
        var wrapper = new GooglePlayUpdatesManagerWrapper(new Store(available, installs));
        Assert.Equal(result, Finish(wrapper.RequestUpdateAsync(new CancellationToken(cancelled))).ToString());
    }

    sealed class Store(bool? available, bool installs) : IUpdateStore
    {
        public Task<bool?> IsUpdateAvailable(CancellationToken token) => Task.FromResult(available);
        public Task<bool> RunFlexibleUpdate(CancellationToken token) => Task.FromResult(installs);
    }
}
