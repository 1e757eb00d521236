namespace Game;

/// <summary>An arrow whose head runs along the way of a coming dash.</summary>
public sealed class DashIndicatorDecal : UpdatedScript
{
    public float Length;
    /// <summary>Seconds.</summary>
    public float TimeToCharge;
    /// <summary>The body is a strip, as wide as the head.</summary>
    public GroundMark ArrowHead = null!, ArrowBody = null!;

    float timer;

    public void UpdateDashValues(float length, float timeToCharge)
    {
        (Length, TimeToCharge) = (length, timeToCharge);
        (ArrowBody.Width, ArrowBody.Length, ArrowBody.Pivot) = (ArrowHead.Width, length, new(0, length / 2));
    }

    public override void CustomUpdate(float deltaTime)
    {
        timer += deltaTime;
        ShowProgress(timer < TimeToCharge ? timer / TimeToCharge : 1);
    }

    protected override void OnCreated() => UpdateDashValues(Length, TimeToCharge);

    protected override void OnActivated()
    {
        ShowProgress(timer = 0);
        base.OnActivated();
    }

    void ShowProgress(float progress)
    {
        ArrowHead.Transform.LocalPosition = Vector3.Forward * (progress * Length);
        ArrowBody.Material.Fill = progress;
    }
}
