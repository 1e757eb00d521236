using ActionKit;

namespace Game;

/// <summary>The robot's magnet for pickups.</summary>
public sealed class CharacterAttractPickups() : ProximityScanner(interval: 0.5f, capacity: 50)
{
    protected override void OnFound(SceneObject entity)
    {
        if (entity.Get<PickableObjectMover>() is not { } mover) return;
        if (entity.Get<IConditionalPickable>()?.SatisfyPickupCondition(Object) != false) mover.SetTarget(Transform);
        else if (mover.IsFollowing)
        {
            // It has become useless on its way, and would hang on the robot until the next scratch.
            mover.SetTarget(null, startFollow: false);
            entity.Transform.Position = entity.Transform.Position.Flat;
        }
    }
}
