namespace Game;

/// <summary>A warning on the ground that is full when the attack is about to land.</summary>
public interface IFillableIndicator
{
    void SetTimeToFill(float timeToFill);
}

/// <summary>A circle that grows from nothing whenever it is enabled, and then stays.</summary>
public class CircularIndicatorDecal : FillingIndicator, IFillableIndicator
{
    public GroundMark CircleRegion = null!;

    /// <summary>Seconds.</summary>
    public float TimeToFill;

    /// <summary>The radius at which it stops.</summary>
    public float MaxSize;

    protected override float SecondsToFill => TimeToFill;

    public virtual void SetTimeToFill(float timeToFill) => TimeToFill = timeToFill;

    public override void UpdateVisual() => CircleRegion.Radius = MaxSize * Progress;
}
