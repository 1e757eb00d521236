namespace Game;

/// <summary>Lets an event of a weapon or an animation stop the turning of the enemy three levels above it.</summary>
public sealed class AffectParentRotation : Script
{
    RotateTowardPlayer? rotator;

    public void StopParentRotation() => (rotator ??= Object.Parent?.Parent?.Parent?.Get<RotateTowardPlayer>())?.StopRotate();
}
