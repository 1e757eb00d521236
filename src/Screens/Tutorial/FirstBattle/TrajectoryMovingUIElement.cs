namespace Screens;

/// <summary>Leads its target along a path again and again, also while time stands still.</summary>
public sealed class TrajectoryMovingUIElement : Script
{
    public IPathStrategy? PathStrategy;
    public Transform Target = null!;

    /// <summary>Seconds a lap.</summary>
    public float Duration = 2;

    Vector3 initialPosition;
    Tween? movement;

    /// <summary>Are played before and after each lap.</summary>
    internal Tween? BeforePath { get; set; }

    internal Tween? AfterPath { get; set; }

    public bool IsMoving => movement is { IsActive: true };

    /// <summary>The path will lie round the place where the target is now.</summary>
    public void UpdateInitialPosition() => initialPosition = Target.Position;

    public void StartMovement()
    {
        ResetMovement();
        if (PathStrategy?.GetPath() is not [var first, .. var others]) return;
        Target.Position = initialPosition + first;
        var lap = Target.TweenPath(others.Select(point => initialPosition + point), Duration).Eased(Ease.Linear);
        movement = Tweens.Sequence().Append(BeforePath).Append(lap).Append(AfterPath).BindTo(this).Unscaled().Looped();
    }

    public void ResetMovement()
    {
        movement?.Kill();
        Target.Position = initialPosition;
    }

    protected override void OnStarted() => UpdateInitialPosition();

    protected override void OnDeactivated() => movement?.Kill();
}

/// <summary>The shape of a path.</summary>
public interface IPathStrategy
{
    /// <summary>Points as seen from where the moved thing began.</summary>
    Vector3[] GetPath();
}

/// <summary>A lying figure of eight: a lemniscate of Bernoulli.</summary>
public sealed class InfinitySignPathStrategy : IPathStrategy
{
    /// <summary>Half the width of the figure.</summary>
    public float Scale = 100;

    /// <summary>At least 2.</summary>
    public int PointsAmount = 24;

    /// <summary>Where on it the path begins, in half turns; 0 is its right end.</summary>
    public float Offset;

    public Vector3[] GetPath()
    {
        Vector3[] points = [.. Enumerable.Range(0, PointsAmount).Select(PointAt)];
        points[^1] = points[0];
        return points;
    }

    Vector3 PointAt(int index)
    {
        var (sin, cos) = MathF.SinCos(MathF.Tau * index / (PointsAmount - 1) + Offset * MathF.PI);
        return new Vector3(cos, sin * cos, 0) * Scale / (1 + sin * sin);
    }
}
