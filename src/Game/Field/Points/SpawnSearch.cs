namespace Game;

/// <summary>Where a selector looks.</summary>
public sealed class SpawnSearch
{
    public float MinDistance;
    public float MaxDistance;
    public int DirectionsCount;

    /// <summary>The layers of the obstacles to keep away from.</summary>
    public LayerSet SpawnBlockerMask;

    /// <summary>Nobody may see the point, however much farther to one side the picture reaches than to another.</summary>
    public bool IsOutOfView;

    /// <summary>Whether an enemy there would show, if only its head.</summary>
    public static bool IsInView(Vector3 point)
    {
        const float Tallest = 3;
        return IsShown(point) || IsShown(point + Vector3.Up * Tallest);

        static bool IsShown(Vector3 point) => Camera.Main?.WorldToViewport(point) is { X: > 0 and < 1, Y: > 0 and < 1 };
    }

    public bool IsObstructed(Vector3 point) => Physics.AnyInSphere(point, IPointSelector.DetectRadius, SpawnBlockerMask);
}
