namespace Game;

/// <summary>An arc that grows out to where an area attack will reach.</summary>
public sealed class ArcIndicatorDecal : FillingIndicator, IFillableIndicator
{
    public GroundMark ArcRegionProjector = null!;

    /// <summary>Seconds.</summary>
    public float TimeToFill;

    public float MaxRadius;

    protected override float SecondsToFill => TimeToFill;

    public void SetTimeToFill(float timeToFill) => TimeToFill = timeToFill;

    public override void UpdateVisual() => ArcRegionProjector.Radius = MaxRadius * Progress;
}
