using ActionKit;

namespace Game;

/// <summary>Keeps the rings of an aim indicator as wide as the auto-aim reaches.</summary>
public sealed class AimIndicatorWrapper : Script
{
    CharacterAutoAim? autoAim;
    SceneObject? indicator;
    float multiplier;

    /// <param name="indicatorController">Its children are the <see cref="TargetIndicator"/>s.</param>
    public void Initialize(SceneObject indicatorController, CharacterAutoAim autoAim, float multiplier)
    {
        StopListening();
        indicator = indicatorController;
        this.autoAim = autoAim;
        this.multiplier = multiplier;
        if (IsRunning) autoAim.RadiusChanged.Add(ApplyRadius);
    }

    public void ApplyRadius(float radius) => indicator.Live()?.SizeRings(radius * multiplier);

    protected override void OnActivated() => autoAim?.RadiusChanged.Add(ApplyRadius);
    protected override void OnDeactivated() => StopListening();

    void StopListening() => autoAim?.RadiusChanged.Remove(ApplyRadius);
}
