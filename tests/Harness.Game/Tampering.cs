using Game;

namespace Harness;

/// <summary>Changes the content of a game before it is loaded.</summary>
public static class Tampering
{
    public static void Replace<T>(string address, Func<T> build) where T : class
    {
        Assets.Catalogue.Remove(address);
        Assets.Catalogue.Add(address, build);
    }

    /// <summary>For tests that set states whose screens would ask for more than the test provides.</summary>
    public static void EmptyTheLobby() => Replace(GameScenes.Lobby, () => new SceneDefinition(() => { }));

    /// <summary>Adds persistent managers for a new player. Call it once the loading screen is up.</summary>
    public static void AddManagers(params Func<Script>[] managers)
    {
        List<AssetRef<Template>> addresses = [.. GameManagers.Persistent.Container.Managers];
        foreach (var (index, make) in managers.Index())
        {
            Assets.Catalogue.AddTemplate($"probes/{index}", () => Objects.New("Probe").With(make()));
            addresses.Add($"probes/{index}");
        }
        var set = ServiceLocator.GetManager<ApplicationManager>().ManagersContainer = new(addresses);
        Replace(GameManagers.TutorialGate, () => new Template(() => Objects.New("Gate").With(new MinimalisticTutorialManager
        {
            RequiredManagersContainer = set,
            GameManagersContainer = GameManagers.Battle.Container,
        })));
    }
}
