using ActionKit;
using static Content.Sprays;

namespace Content;

/// <summary>Shows where the robot is and how it fares: a ring round its feet, which throbs red under a plume of smoke near death.</summary>
sealed class RobotCondition : Script
{
    /// <summary>The share of its health below which a robot is near death.</summary>
    public const float LowHealth = 0.3f;

    const float RingRadius = 1.35f;

    /// <summary>Throbs a second.</summary>
    const float Pulse = 2.2f;

    /// <summary>The share by which the ring swells with each throb.</summary>
    const float Swell = 0.22f;

    static readonly Colour Well = Colour.Hex(0xDFF8FF, 0.7f), Failing = Colour.Hex(0xFF3048);

    public GroundMark Ring = null!;
    public SceneObject Smoke = null!;

    Health health = null!;

    /// <summary>From 0 to 1: all that warns of low health throbs in step.</summary>
    public static float Heartbeat => Beat.Kick.At(Clock.Now * Pulse % 1);

    public static bool IsHealthLow(Health health) => health.Current < LowHealth * health.Maximum;

    public static SceneObject Build() => Objects.New("Condition")
        .With(new GroundMark { Radius = RingRadius, Inside = 0.1f, ShowsThrough = true }).As(out GroundMark ring)
        .Holding(Layered("Smoke",
                Haze(0, size: (0.4f, 0.7f), speed: (0.5f, 2), lift: (6, 10), life: (0.6f, 0.9f)).Steady(14),
                Streaks(0, width: 0.12f, speed: (3, 6), lift: (2, 6), Orange).Steady(22))
            .At(0, 1.8f).Inactive().As(out var smoke))
        .With(new RobotCondition { Ring = ring, Smoke = smoke });

    protected override void OnStarted() => health = InParents<Health>()!;

    protected override void OnLateFrame(float dt)
    {
        bool isFailing = IsHealthLow(health);
        Smoke.Active = isFailing;
        Ring.Visible = health.Current > 0;
        Ring.Material.Tint = isFailing ? Failing : Well;
        Ring.Radius = RingRadius * (isFailing ? 1 + Swell * Heartbeat : 1);
    }
}
