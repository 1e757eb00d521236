namespace Game;

/// <summary>An arrow whose head runs along the way of a coming dash.</summary>
public sealed class DashArrow : FillingIndicator
{
    public float Length;

    /// <summary>The body begins this far behind the start of the head, under the dasher itself.</summary>
    public float Tail;

    /// <summary>Seconds.</summary>
    public float TimeToCharge;

    /// <summary>The body is a strip, as wide as the head.</summary>
    public GroundMark ArrowHead = null!, ArrowBody = null!;

    protected override float SecondsToFill => TimeToCharge;

    public void UpdateDashValues(float length, float timeToCharge)
    {
        Length = length;
        TimeToCharge = timeToCharge;
        ArrowBody.Width = ArrowHead.Width;
        ArrowBody.Length = Tail + length;
        ArrowBody.Pivot = new(0, (length - Tail) / 2);
    }

    public override void UpdateVisual()
    {
        ArrowHead.Transform.LocalPosition = Vector3.Forward * (Progress * (ArrowBody.ShownLength - Tail));
        ArrowBody.Material.Fill = Progress;
    }

    protected override void OnCreated() => UpdateDashValues(Length, TimeToCharge);
}
