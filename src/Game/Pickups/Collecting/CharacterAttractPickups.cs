using ActionKit;

namespace Game;

/// <summary>The robot's magnet for pickups.</summary>
public sealed class CharacterAttractPickups() : ProximityScanner(interval: 0.5f, capacity: 50)
{
    protected override void OnFound(SceneObject entity)
    {
        if (entity.Get<IConditionalPickable>()?.SatisfyPickupCondition(Object) != false)
            entity.Get<PickableObjectMover>()?.SetTarget(Transform);
    }
}
