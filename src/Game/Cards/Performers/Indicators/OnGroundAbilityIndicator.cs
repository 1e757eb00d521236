namespace Game;

/// <summary>A mark that hangs on the robot and so moves with it.</summary>
public sealed class OnGroundAbilityIndicator : IAbilityIndicator
{
    public required Transform IndicatorTransform;

    float initialHeight;

    public Vector3 Position => IndicatorTransform.Position;

    public void OnStart() => initialHeight = IndicatorTransform.LocalPosition.Y;
    public void Update(Vector2 xzPosition) => IndicatorTransform.LocalPosition = xzPosition.OnGround with { Y = initialHeight };
    public void Show() => IndicatorTransform.Object.Active = true;
    public void Hide() => IndicatorTransform.Object.Active = false;
}
