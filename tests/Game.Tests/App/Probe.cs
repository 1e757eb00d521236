namespace Game.Tests;

/// <summary>A manager that does in each phase of the start whatever its test says.</summary>
class Probe(Func<string, Task> act) : Script, ISaveMigratable, IAsyncInitializable, IPostInitializable, IAfterTutorialInitializable
{
    public Task MigrateAsync(CancellationToken token) => act("migrate");
    public Task InitializeAsync() => act("initialise");
    public Task PostInitializeAsync() => act("post");
    public void Initialize() => act("tutorial passed");
}

sealed class LastingProbe(Func<string, Task> act) : Probe(act), INonReinitializable
{
    public bool HasInstance() => ServiceLocator.TryGetManager(out LastingProbe? _);
}

/// <summary>Changes the content of a game before it is loaded.</summary>
static class Tampering
{
    public static void Replace<T>(string address, Func<T> build) where T : class
    {
        Assets.Catalogue.Remove(address);
        Assets.Catalogue.Add(address, build);
    }

    /// <summary>Adds persistent managers for a new player. Call it once the loading screen is up.</summary>
    public static void AddManagers(params Func<Script>[] managers)
    {
        List<AssetRef<Template>> addresses = [.. Content.GameManagers.Persistent.Container.Managers];
        foreach (var (index, make) in managers.Index())
        {
            Assets.Catalogue.AddTemplate($"probes/{index}", () => Objects.New("Probe").With(make()));
            addresses.Add($"probes/{index}");
        }
        var set = ServiceLocator.GetManager<ApplicationManager>().ManagersContainer = new(addresses);
        Replace(Content.GameManagers.TutorialGate, () => new Template(() =>
            Objects.New("Gate").With(new MinimalisticTutorialManager { RequiredManagersContainer = set })));
    }
}
