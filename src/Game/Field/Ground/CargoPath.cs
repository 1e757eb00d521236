namespace Game;

/// <summary>The way of a cargo, in one piece for each leg.</summary>
public sealed class CargoPath : Component
{
    public List<Spline> Splines = [];

    /// <summary>The nearest one for a stage that has none of its own.</summary>
    public Spline GetSpline(int stageIndex) => Splines[Math.Clamp(stageIndex, 0, Splines.Count - 1)];
}
