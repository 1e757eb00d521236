namespace Game;

/// <summary>Flies a figure of eight round the place where it first stood.</summary>
public sealed class InfinityTrajectoryMovingElement : Script
{
    /// <summary>Half the width of the figure.</summary>
    public float Scale = 100;

    /// <summary>Seconds a lap.</summary>
    public float Duration = 4;

    public int PointsAmount = 24;

    Vector3 home;
    Tween? flight;

    public void GeneratePath()
    {
        Reset();
        Transform.Position = PointAt(0);
        flight = Transform.TweenPath(Enumerable.Range(1, PointsAmount - 1).Select(PointAt), Duration).Eased(Ease.Linear).Looped();
    }

    public void Reset()
    {
        flight?.Kill();
        Transform.Position = home;
    }

    protected override void OnCreated() => home = Transform.Position;

    // A lemniscate of Bernoulli.
    Vector3 PointAt(int index)
    {
        var (sin, cos) = MathF.SinCos(MathF.Tau * index / (PointsAmount - 1));
        return home + new Vector3(cos, sin * cos, 0) * Scale / (1 + sin * sin);
    }
}
