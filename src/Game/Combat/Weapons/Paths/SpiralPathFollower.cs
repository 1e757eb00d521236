namespace Game;

/// <summary>Winds outwards from the start point, clockwise as seen from above.</summary>
public sealed class SpiralPathFollower : TimedPathFollower
{
    public int RingsCount = 3;
    public float FinalRadius = 10;

    /// <summary>Seconds.</summary>
    public float TimeToPass;

    protected override float Duration => TimeToPass;

    protected override Vector3 OffsetAt(float share) => Vector3.FromYaw(360 * RingsCount * share) * (FinalRadius * share);
}
