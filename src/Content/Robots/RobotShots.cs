using ActionKit;
using static Content.Rig;

namespace Content;

/// <summary>What the robots fire. All glow yellow to white; shape, speed and trail tell whose they are.</summary>
static class RobotShots
{
    static readonly Paint Hot = new(Shots.Yellow, Glow: 0.7f), White = new(Colour.Hex(0xFFFBE6), Glow: 0.8f);

    public static Template CannonShot { get; } = Shot("CannonShot", speed: 24, radius: 0.25f, Wake(0xFFD23A, 0.5f, 0.17f),
        Mesh(m => m.Ball(Hot, Vector3.Zero, new(0.44f, 0.44f, 1), segments: 6, rings: 4)));

    public static Template Tracer { get; } = Shot("Tracer", speed: 38, radius: 0.22f, Wake(0xFFF6C2, 0.32f, 0.16f),
        Mesh(m => m.Ball(White, Vector3.Zero, new(0.22f, 0.22f, 1.4f), segments: 6, rings: 4)));

    public static Template DrillBit { get; } = Shot("DrillBit", speed: 21, radius: 0.28f, Wake(0xFFC93A, 0.38f, 0.14f),
        Mesh(m => m.Cone(Hot, Vector3.Zero, new(0.38f, 0.6f, 0.38f), Forwards, segments: 5, faceted: true)));

    public static Template Rocket { get; } = Shot("Rocket", speed: 18, radius: 0.35f, Wake(0xFFF4D8, 0.5f, 0.24f), Mesh(m => m
        .Cylinder(White, Vector3.Zero, new(0.32f, 0.6f, 0.32f), Forwards, segments: 6)
        .Cone(Hot, new(0, 0, 0.47f), new(0.34f, 0.34f, 0.34f), Forwards, segments: 6)
        .Block(Hot, new(0, 0, -0.28f), new(0.66f, 0.06f, 0.2f))));

    public static Template Crescent { get; } = Shot("Crescent", speed: 26, radius: 0.4f, Wake(0xFFD6F8, 0.7f, 0.12f), Mesh(m => m.Extrude(
        White, Vector3.Zero, [new(0, 0.02f), new(0.58f, -0.26f), new(0.34f, 0.16f), new(0, 0.3f), new(-0.34f, 0.16f), new(-0.58f, -0.26f)],
        0.08f, Forwards)));

    public static Template Needle { get; } = Shot("Needle", speed: 30, radius: 0.22f, Wake(0xEEFF8A, 0.26f, 0.1f),
        Mesh(m => m.Ball(Hot, Vector3.Zero, new(0.2f, 0.2f, 0.6f), segments: 5, rings: 3)));

    public static Template Lance { get; } = Shot("Lance", speed: 28, radius: 0.3f, Wake(0xFFE9A0, 0.44f, 0.18f), Mesh(m => m
        .Lathe(White, Vector3.Zero, [new(0, -0.4f), new(0.24f, 0), new(0, 0.9f)], Forwards, segments: 4, faceted: true)));

    static Func<Trail> Wake(uint colour, float width, float seconds) => () => Shots.Tracer(colour, width, seconds);

    /// <param name="speed">Units a second.</param>
    static Template Shot(string name, float speed, float radius, Func<Trail> wake, Mesh mesh) => new(() =>
        Shots.OfPlayer(Part(name, mesh), new Projectile { Speed = speed * Projectile.SpeedUnit }, Shots.Yellow, radius)
            .With(wake()).Lingering());
}
