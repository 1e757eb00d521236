/*
 * Checks the lifetimes of registered managers and of scene singletons, including what is handed
 * out once the object behind them has been destroyed.
 */
namespace Game.Tests;

public sealed class ManagerTests : ProfileTest
{
    [Fact]
    public void A_live_manager_is_replaced_only_on_request_and_a_destroyed_one_is_not_handed_out()
    {
        var first = AddManager(new UpdateService());
        var second = Objects.New("Second").With(new UpdateService());

        ServiceLocator.AddManager(second);
        Assert.Same(first, ServiceLocator.GetManager<UpdateService>());
        Assert.Contains(Lines, line => line.Text.Contains("Key UpdateService already registered with UpdateService."));

        ServiceLocator.AddManager(second, overwrite: true);
        Objects.DestroyNow(second);
        // The entry outlives the destroyed manager, so HasManager stays true while GetManager
        // throws.
        Assert.True(ServiceLocator.HasManager<UpdateService>());
        Assert.Equal(
            "Cannot get manager by type:Game.UpdateService", Assert.ThrowsAny<Exception>(ServiceLocator.GetManager<UpdateService>).Message);

        // Removal goes by type: the first manager clears the entry although the second had
        // replaced it.
        ServiceLocator.Remove(first);
        Assert.False(ServiceLocator.HasManager<UpdateService>());
    }

    [Fact]
    public void A_singleton_is_made_on_demand_but_not_again_after_its_end_in_the_same_engine()
    {
        Assert.Null(Lonely.InstanceIfExist);
        var made = Lonely.Instance!;
        Assert.Equal("AutoSingletons/Lonely", made.Object.ToString());
        Assert.Same(made, Lonely.Instance);

        Objects.DestroyNow(made.Object);
        // Once destroyed, the singleton is not made anew on demand. One placed by hand is
        // accepted, the first of several wins, and only a restart allows automatic creation again.
        Assert.Null(Lonely.Instance);
        var placed = Objects.New("Placed").Add<Lonely>();
        Objects.New("Second").Add<Lonely>();
        Assert.Same(placed, Lonely.Instance);

        Restart();
        Assert.NotNull(Lonely.Instance);
    }

    sealed class Lonely : SceneSingleton<Lonely>;
}
