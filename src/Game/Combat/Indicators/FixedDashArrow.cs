namespace Game;

/// <summary>A dash arrow of one authored size. Its marks are measured from their middles.</summary>
public sealed class FixedDashArrow : FillingIndicator
{
    /// <summary>How far the head overlaps the filled body.</summary>
    const float Offset = 0.5f;

    /// <summary>Half of the way that the head runs.</summary>
    public float Length;

    /// <summary>Seconds.</summary>
    public float TimeToCharge;

    public GroundMark ArrowHead = null!, ArrowBody = null!;

    protected override float SecondsToFill => TimeToCharge;

    public override void UpdateVisual() => UpdateArrow(Progress);

    public void UpdateArrow(float fillProgress)
    {
        float fill = Maths.Clamp01(fillProgress);
        ArrowHead.Transform.LocalPosition = Vector3.Forward * (ArrowHead.HalfSize + 2 * fill * Length - Offset);
        ArrowBody.Material.Fill = fill;
    }

    protected override void OnCreated()
    {
        ArrowBody.HalfSize = Length;
        ArrowBody.Transform.LocalPosition = Vector3.Forward * Length;
    }
}
