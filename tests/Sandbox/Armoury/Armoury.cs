using Game;

namespace Sandbox;

/// <summary>Tries spots, weapon modules and status effects on a crowd, one at a time. E goes on to the next, Q back.</summary>
public sealed class Armoury : Script
{
    /// <summary>Seconds in which a new weapon finds its target.</summary>
    const float FirstUse = 0.1f;

    readonly List<Trial> trials = Trial.ReadAll();
    readonly Template dummy = new(Dummy);
    readonly List<Component> services = [];
    SceneObject? tried;
    Action? use;
    string title = "";
    float nextUse;
    int index;

    Arena Arena => field ??= Require<Arena>();

    public void Choose(string name) => Choose(trials.FindIndex(trial => trial.Name == name));

    protected override void OnStarted()
    {
        Serve(Require<UpdateService>());
        Serve(Object.Add<EntityStorage>());
        Serve(Object.Add<CullingManager>()).InitializeAsync().Forget();
        Serve(Objects.Build(StatusEffects.Manager, Object).Require<StatusEffectsManager>());

        Arena.AutoShoots = false;
        Object.Add(new SteadyCrowd { Kind = dummy, Count = 24, NearestSpawn = 3.5f, FarthestSpawn = 8 });
        Choose(0);
    }

    protected override void OnFrame(float dt)
    {
        if (Input.WasPressed(Key.E)) Choose(index + 1);
        if (Input.WasPressed(Key.Q)) Choose(index + trials.Count - 1);
        if (Clock.Now < nextUse) return;
        nextUse = Clock.Now + trials[index].Every;
        use?.Invoke();
    }

    // The arena writes its kills there.
    protected override void OnLateFrame(float dt) => Arena.Status.Text = title;

    protected override void OnDestroyed() => services.ForEach(ServiceLocator.Remove);

    T Serve<T>(T service) where T : Component
    {
        services.Add(service);
        ServiceLocator.Register(service, overwrite: true);
        return service;
    }

    void Choose(int chosen)
    {
        if (tried is not null) Objects.Destroy(tried);
        index = chosen % trials.Count;
        tried = Objects.Create(Assets.Load(trials[index].Template), Arena.Robot.Object);
        title = $"< Q   {trials[index].Name}   E >";
        (use, nextUse) = (trials[index].Arm(tried), Clock.Now + FirstUse);
    }

    /// <summary>Keeps its distance, so that what happens to it can be seen.</summary>
    static SceneObject Dummy()
    {
        var enemy = CommonSpider.Body().With(new Findable()).WithBrain(new BrainState("Stroll", new WanderAction()));
        enemy.Require<MovementAbility>().WalkSpeed = 1;
        return enemy;
    }

    /// <summary>Lets range queries find its object, as the game's spawner does for enemies.</summary>
    sealed class Findable : Script
    {
        EntityStorage? storage;

        protected override void OnActivated() => (storage = ServiceLocator.GetManager<EntityStorage>()).AddEntity(Object);
        protected override void OnDeactivated() => storage.Live()?.RemoveEntity(Object);
    }
}
