namespace Game;

/// <summary>Flies a figure of eight round the place where it first stood.</summary>
public sealed class InfinityTrajectoryMovingElement : Script
{
    public InfinitySignPathStrategy Path = new();

    /// <summary>Seconds a lap.</summary>
    public float Duration = 4;

    Vector3 home;
    Tween? flight;

    public void GeneratePath()
    {
        Reset();
        var points = Path.GetPath();
        Transform.Position = home + points[0];
        flight = Transform.TweenPath(points.Skip(1).Select(point => home + point), Duration).Eased(Ease.Linear).Looped();
    }

    public void Reset()
    {
        flight?.Kill();
        Transform.Position = home;
    }

    protected override void OnCreated() => home = Transform.Position;
}
