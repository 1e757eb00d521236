using ActionKit;

namespace Game;

/// <summary>Switches damage areas on for a single frame at a fixed beat, so that whoever stays inside is hit again and again.</summary>
public sealed class FlickeringDamageOnTouch : Script, IReusable
{
    public List<Collider> DamageOnTouchColliders = [];

    /// <summary>Seconds.</summary>
    public float FlickeringInterval = 1;

    public bool StartWhenEnabled;

    bool flickers, isLit;
    float untilPulse;
    float? ownInterval;
    int startedInFrame;

    // Before all that looks for contacts.
    protected override int Order => FrameOrder.Projectiles - 1;

    /// <summary>The first pulse comes at once.</summary>
    public void StartFlickering()
    {
        flickers = true;
        isLit = false;
        untilPulse = 0;
        startedInFrame = Clock.Frame;
        SetCollidersActive(true);
    }

    public void StopFlickering() => flickers = false;

    public void ApplyCooldown(float cooldown) => FlickeringInterval = cooldown;

    public void SetCollidersActive(bool active)
    {
        foreach (var collider in DamageOnTouchColliders) collider.Live()?.Enabled = active;
    }

    public void OnTaken() => FlickeringInterval = ownInterval ??= FlickeringInterval;

    protected override void OnActivated()
    {
        if (StartWhenEnabled) StartFlickering();
    }

    protected override void OnDeactivated() => StopFlickering();

    protected override void OnFrame(float dt)
    {
        // A projectile hits nothing in the frame of its birth, so the first pulse lasts into the next.
        if (!flickers || dt <= 0 || startedInFrame == Clock.Frame) return;
        isLit = !isLit && untilPulse <= 0;
        // What a pulse comes too late, the next one comes earlier.
        if (isLit) untilPulse += FlickeringInterval;
        untilPulse -= dt;
        SetCollidersActive(isLit);
    }
}
