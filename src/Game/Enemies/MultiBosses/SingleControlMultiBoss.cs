using ActionKit;

namespace Game;

/// <summary>
/// A boss whose one brain commands all its elements at once. They begin invulnerable, until it says otherwise.
/// </summary>
public sealed class SingleControlMultiBoss : MultiBoss<ControllableMultiBossEnemyElement>
{
    const float FenceClearance = 1.6f;

    /// <summary>One for each element that all tiers have.</summary>
    public List<SpecialInitializerCollection> SpecialInitializers = [];

    /// <summary>The radius of the ring on which the elements appear.</summary>
    public float InitialSpawnHorizontalOffset;

    /// <summary>The tier's own, for one life.</summary>
    readonly List<SpecialInitializerCollection> added = [];

    /// <summary>Those that had fallen when the battle was saved, until they go.</summary>
    readonly List<ControllableMultiBossEnemyElement> fallen = [];

    /// <summary>An element that is put into the fence is squeezed out of it, on whichever side.</summary>
    internal static Vector3 InArena(Vector3 point) => Terrain.NearestOpen(point, FenceClearance);

    public void AddInitializerCollection(SpecialInitializerCollection collection) => added.Add(collection);

    public void SetElementsTrigger(string triggerName) => Command(element => element.SetAnimatorTrigger(triggerName));
    public void StartPerformAttack(int index) => Command(element => element.StartPerformAttack(index));
    public void PerformAttack(int index) => Command(element => element.PerformAttack(index));
    public void EndPerformAttack(int index) => Command(element => element.EndPerformAttack(index));
    public void SetInvulnerable(bool value) => Command(element => element.SetInvulnerable(value));
    public void SetElementsHealthBarVisible(bool value) => Command(element => element.SetHealthBarVisible(value));

    protected override string GetData(ControllableMultiBossEnemyElement element) => CompactJson.Write(
        new CrumblingMultiBossElementStateRestorer.SaveData
        {
            Position = element.Transform.Position, CurrentHealth = element.Health.Current, Number = element.Number,
        });

    protected override void SpawnInitialElements()
    {
        var saved = ElementsRestoreData?.ConvertAll(CompactJson.Read<CrumblingMultiBossElementStateRestorer.SaveData>) ?? [];
        if (Get<Character>() is { } character) TierStats.InvokeAdditionalInitialization(character);
        List<SpecialInitializerCollection> collections = [.. SpecialInitializers, .. added];
        added.Clear();
        foreach (var (index, collection) in collections.Index())
        {
            var element = Take(InArena(
                Transform.Position + CrumbleRing.Direction(index, collections.Count) * InitialSpawnHorizontalOffset));
            if (element.Get<OrientationAbility>() is null) element.Transform.Rotation = Quaternion.LookRotation(-Vector3.Forward);

            element.Number = index;
            var state = saved.Find(state => state?.Number == index);
            if (saved.Count > 0 && state is null) fallen.Add(element);

            // Earlier versions saved only what the boss has left, and its elements share that.
            Release(element, Stats.GetHealth() / collections.Count, state?.CurrentHealth ?? Health.Current / collections.Count);
            element.Get<OrientationAbility>()?.Face(-Vector3.Forward);
            element.Health.Invulnerable = true;
            if (element.Get<BossElementComponents>() is not { } components) continue;
            foreach (var initializer in collection.Initializers) initializer.InitializeTo(components);
        }
    }

    /// <summary>The fallen have come too, since the brain goes by how many it commands at first.</summary>
    protected override void OnArrived()
    {
        fallen.ForEach(Dismiss);
        fallen.Clear();
    }

    // An attack may end an element's life.
    void Command(Action<ControllableMultiBossEnemyElement> command)
    {
        foreach (var element in SpawnedElements.ToArray()) command(element);
    }
}

/// <summary>An element that does what its boss's brain says.</summary>
public sealed class ControllableMultiBossEnemyElement : MultiBossEnemyElement
{
    /// <summary>Its place among those with which its boss came.</summary>
    public int Number;

    /// <summary>Those through which it is hit.</summary>
    public Collider[] HealthColliders = [];

    /// <summary>By the attack's number. Every element has all that the brain uses.</summary>
    public Attacks[] Attacks = [];

    public void SetAnimatorTrigger(string triggerName) => Require<Character>().SetAnimatorTrigger(StableHash.Of(triggerName));
    public void StartPerformAttack(int index) => MomentsOf(index).StartPerform();
    public void PerformAttack(int index) => MomentsOf(index).Perform();
    public void EndPerformAttack(int index) => MomentsOf(index).EndPerform();
    public void SetHealthBarVisible(bool value) => Get<HealthBarMarker>()?.SetVisible(value);

    public void SetInvulnerable(bool value)
    {
        Health.Invulnerable = value;
        foreach (var collider in HealthColliders) collider.Enabled = !value;
    }

    Attacks MomentsOf(int index) => Attacks.ElementAtOrDefault(index)
        ?? throw new ContentException($"{this}, {nameof(Attacks)}: expected an attack {index}.");
}

/// <summary>The three moments of one attack of an element, for its template to wire.</summary>
public sealed class Attacks
{
    public Signal StartEvent { get; } = new();
    public Signal PerformEvent { get; } = new();
    public Signal EndEvent { get; } = new();

    public void StartPerform() => StartEvent.Raise();
    public void Perform() => PerformEvent.Raise();
    public void EndPerform() => EndEvent.Raise();
}
