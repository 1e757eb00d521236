namespace ActionKit;

/// <summary>Flies an arc by itself, so that it outlives its thrower. It hurts only where it lands, and then leaves.</summary>
public sealed class ThrownObject : Script
{
    /// <summary>Seconds that it lies there and hurts.</summary>
    public float Lingers = 0.1f;

    public FeedbackPlayer? LandingFeedback;

    TouchDamage? zone;
    Vector3 from, to;
    float height, flightTime, elapsed;
    bool isFlying, isLying;

    public Signal Landed { get; } = new();

    protected override int Order => FrameOrder.Projectiles;

    /// <summary>From where it is.</summary>
    public void Launch(Vector3 point, float seconds, float arcHeight, TouchDamage? damageZone)
    {
        from = Transform.Position;
        to = point;
        flightTime = seconds;
        height = arcHeight;
        zone = damageZone;
        elapsed = 0;
        isFlying = true;
        isLying = false;
        zone?.Enabled = false;
    }

    protected override void OnDeactivated() => isFlying = isLying = false;

    protected override void OnFrame(float dt)
    {
        if (dt <= 0) return;

        // By the time before this frame: the zone, enabled at the landing, must get a frame of its own however long that is.
        if (isLying && elapsed > Lingers) Object.Active = false;
        elapsed += dt;
        if (isFlying) Fly(elapsed >= flightTime ? 1 : elapsed / flightTime);
    }

    void Fly(float share)
    {
        Transform.Position = Vector3.Lerp(from, to, share) + Vector3.Up * (height * Arc.HeightAt(share));
        if (share < 1) return;

        isFlying = false;
        isLying = true;
        elapsed = 0;
        zone?.Enabled = true;
        LandingFeedback?.Play();
        Landed.Raise();
    }
}
