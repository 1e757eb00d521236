namespace Game;

/// <summary>Where a selector looks.</summary>
public sealed class SpawnSearch
{
    public float MinDistance;
    public float MaxDistance;
    public int DirectionsCount;
    /// <summary>The layers of the obstacles to keep away from.</summary>
    public LayerSet SpawnBlockerMask;

    public bool IsObstructed(Vector3 point) => Physics.AnyInSphere(point, IPointSelector.DetectRadius, SpawnBlockerMask);
}
