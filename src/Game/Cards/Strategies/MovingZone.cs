namespace Game;

/// <summary>A circle under fire from the sky, which creeps after the enemy that was nearest when it appeared.</summary>
public sealed class MovingZone : UpdatedScript
{
    const float MinSqrDistance = 0.01f;

    public float DetectRadius = 10;
    public GroundMark? CircleRegion;

    readonly Transform?[] near = new Transform?[20];
    Transform? target;
    float speed;

    /// <param name="speed">Units a second; with 0 it stays.</param>
    public void Initialize(LayerSet targetLayers, float speed, float radius)
    {
        (this.speed, target) = (speed, null);
        CircleRegion?.Radius = radius;
        if (speed <= 0) return;
        var here = Transform.Position;
        int count = PhysicsHelper.OverlapSphere(here, DetectRadius, near, targetLayers);
        target = near.Take(count).MinBy(enemy => Vector3.DistanceSquared(enemy!.Position, here));
    }

    public override void CustomUpdate(float deltaTime)
    {
        // A dead one returns from its pool somewhere else.
        if (target.Live()?.Object.ActiveInScene != true) target = null;
        if (target is null || Vector3.DistanceSquared(target.Position, Transform.Position) < MinSqrDistance) return;
        Transform.Position = Vector3.MoveTowards(Transform.Position, target.Position, speed * deltaTime);
    }
}
