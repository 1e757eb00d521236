using ActionKit;

namespace Game;

/// <summary>Looks around its character at a fixed beat, in the entity storage, for as long as the character lives.</summary>
/// <param name="capacity">How many it takes in at one look.</param>
public abstract class ProximityScanner(float interval, int capacity) : UpdatedScript
{
    public float Radius;

    /// <summary>Seconds between two looks.</summary>
    public float ScanInterval = interval;

    public LayerSet TargetLayerMask;

    readonly Transform?[] found = new Transform?[capacity];
    Health? health;
    float timer;

    public override void CustomUpdate(float deltaTime)
    {
        if (health is { IsDead: true } || (timer += deltaTime) < ScanInterval) return;

        timer = 0;
        int count = PhysicsHelper.OverlapSphere(Transform.Position, Radius, found, TargetLayerMask);
        for (int i = 0; i < count; i++) OnFound(found[i]!.Object);
    }

    protected abstract void OnFound(SceneObject entity);

    protected override void OnActivated()
    {
        base.OnActivated();
        health = InParents<Health>();
    }
}
