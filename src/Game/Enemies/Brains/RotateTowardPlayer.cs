using ActionKit;

namespace Game;

/// <summary>Keeps an enemy turned to the player for a while, at a pace of its own.</summary>
public sealed class RotateTowardPlayer : Script
{
    /// <summary>Unset, the one on its object.</summary>
    public OrientationAbility? Orientation;

    (bool Forced, float Speed)? before;

    public void StartRotate(float rotationSpeedMultiplier)
    {
        var orientation = Orientation ??= Require<OrientationAbility>();
        before ??= (orientation.ForcedRotation, orientation.RotationSpeed);
        orientation.ForcedRotation = true;
        orientation.RotationSpeed = before.Value.Speed * rotationSpeedMultiplier;
    }

    public void StopRotate()
    {
        if (before is { } own && Orientation is { } orientation) (orientation.ForcedRotation, orientation.RotationSpeed) = own;
        before = null;
    }

    protected override void OnDeactivated() => StopRotate();

    protected override void OnFrame(float dt)
    {
        if (before is not null && LevelManager.Player is { } player)
            Orientation?.ForcedDirection = (player.Transform.Position - Transform.Position).Normalized;
    }
}
