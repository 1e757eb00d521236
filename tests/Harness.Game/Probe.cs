using Game;

namespace Harness;

/// <summary>A manager that does in each phase of the start whatever its test says.</summary>
public class Probe(Func<string, Task> act) : Script, ISaveMigratable, IAsyncInitializable, IPostInitializable, IAfterTutorialInitializable
{
    public Task MigrateAsync(CancellationToken token) => act("migrate");
    public Task InitializeAsync() => act("initialise");
    public Task PostInitializeAsync() => act("post");
    public void Initialize() => act("tutorial passed");
}

public sealed class LastingProbe(Func<string, Task> act) : Probe(act), INonReinitializable
{
    public bool HasInstance() => ServiceLocator.TryGetManager(out LastingProbe? _);
}
