namespace Game;

/// <summary>Circles a target, from where it stood when it was given it.</summary>
public sealed class RotateAroundTarget : Script
{
    /// <summary>Degrees a second.</summary>
    public float RotationSpeed;

    Transform? centre;
    Vector3 offset;
    float angle;

    public void SetTarget(Transform target) => (centre, offset, angle) = (target, Transform.Position - target.Position, 0);

    protected override void OnDeactivated() => centre = null;

    protected override void OnFrame(float dt)
    {
        if (!centre.IsLive()) return;
        angle += RotationSpeed * dt;
        Transform.Position = centre.Position + Quaternion.FromYaw(angle) * offset;
    }
}
