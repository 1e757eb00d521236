namespace Game;

/// <summary>A mark that lies in the world, and lingers where the shot went.</summary>
public sealed class OnGroundDelayedDelayedHideIndicator : IAbilityIndicator
{
    const float Lift = 0.3f;

    /// <summary>Has a <see cref="DelayedHideIndicator"/> on its root, and is inactive.</summary>
    public required Template IndicatorTemplate;

    public required Transform InitialOwner;

    /// <summary>The aim counts from <see cref="InitialOwner"/> itself; otherwise from what that hangs on.</summary>
    public bool UseParentTransform;

    DelayedHideIndicator? mark;
    float height;

    public Vector3 Position => mark.Live()?.Transform.Position ?? Owner.Position;

    Transform Owner => UseParentTransform ? InitialOwner : InitialOwner.Parent ?? InitialOwner;

    public void OnStart()
    {
        mark = mark.Live() ?? Objects.Create<DelayedHideIndicator>(IndicatorTemplate, position: InitialOwner.Position);
        height = Owner.Position.Y + Lift;
    }

    public void Update(Vector2 xzPosition) => mark.Live()?.Transform.Position = (Owner.Position + xzPosition.OnGround) with { Y = height };
    public void Show() => mark.Live()?.Show();
    public void Hide() => mark.Live()?.Hide();
}
