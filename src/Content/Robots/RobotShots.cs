/*
 * Makes the projectile templates for the robots' guns. Each property calls Shot once, during
 * static initialisation, with a colour style, flight numbers and a callback that draws the body.
 * Shot makes that mesh at once and puts the rest into a builder, which assembles a fresh body,
 * projectile and trail for every copy. Darts and Collar are meshes common to all the shots and
 * appear at later stages.
 */
using ActionKit;
using static Content.Rig;

namespace Content;

/// <summary>What the robots fire, each in the colour of its lights. Shots swell as the robot rises in the battle.</summary>
static class RobotShots
{
    /// <summary>
    /// White instead of the gun's light, which lets one mesh serve all the shots.
    /// </summary>
    static readonly Mesh Darts = Mesh(m => m.Mirrored(() => m
        .Ball(Paint.Glowing(Sprays.White), new(0.36f, 0, -0.4f), new(0.14f, 0.14f, 0.6f), segments: 4, rings: 2)));

    static readonly Mesh Collar = Mesh(m => m
        .Torus(Paint.Glowing(Sprays.White), new(0, 0, -0.1f), new(0.8f, 0.07f, 0.8f), Forwards, segments: 8, sides: 3));

    /// <summary>
    /// A trail is about as long as speed times its seconds: 24 × 0.17 gives some 4 units here, 38 ×
    /// 0.16 some 6 for the Tracer.
    /// </summary>
    public static Template CannonShot { get; } = Shot("CannonShot", WeaponStyle.Rocky.Gun(), speed: 24, radius: 0.25f, wake: (0.4f, 0.17f),
        (m, hot) => m.Ball(hot, Vector3.Zero, new(0.38f, 0.38f, 0.9f), segments: 6, rings: 4));

    public static Template Tracer { get; } = Shot("Tracer", WeaponStyle.Jackie.Gun(), speed: 38, radius: 0.22f, wake: (0.26f, 0.16f),
        (m, hot) => m.Ball(hot, Vector3.Zero, new(0.22f, 0.22f, 1.4f), segments: 6, rings: 4));

    public static Template DrillBit { get; } = Shot("DrillBit", WeaponStyle.Miner.Gun(), speed: 21, radius: 0.28f, wake: (0.32f, 0.14f),
        (m, hot) => m.Cone(hot, Vector3.Zero, new(0.38f, 0.6f, 0.38f), Forwards, segments: 5, faceted: true));

    /// <summary>
    /// The cone, 0.34 long around 0.47, begins at 0.3, just where the cylinder of length 0.6 ends,
    /// so a change to one must move the other. The cylinder ignores the gun's light; nose and fins
    /// carry it.
    /// </summary>
    public static Template Rocket { get; } = Shot("Rocket", WeaponStyle.Dred.Gun(), speed: 18, radius: 0.35f, wake: (0.42f, 0.24f),
        (m, hot) => m
            .Cylinder(Livery.Ivory, Vector3.Zero, new(0.32f, 0.6f, 0.32f), Forwards, segments: 6)
            .Cone(hot, new(0, 0, 0.47f), new(0.34f, 0.34f, 0.34f), Forwards, segments: 6)
            .Block(hot, new(0, 0, -0.28f), new(0.66f, 0.06f, 0.2f)));

    /// <summary>
    /// The outline runs from the notch at 0.02 out to horns at ±0.58, so the blade is drawn wider
    /// than its radius of 0.4.
    /// </summary>
    public static Template Crescent { get; } = Shot("Crescent", WeaponStyle.Spectre.Gun(), speed: 26, radius: 0.4f, wake: (0.55f, 0.12f),
        (m, hot) => m.Extrude(
            hot, Vector3.Zero,
            [new(0, 0.02f), new(0.58f, -0.26f), new(0.34f, 0.16f), new(0, 0.3f), new(-0.34f, 0.16f), new(-0.58f, -0.26f)],
            0.08f, Forwards));

    public static Template Needle { get; } = Shot("Needle", WeaponStyle.Spider.Gun(), speed: 30, radius: 0.22f, wake: (0.22f, 0.1f),
        (m, hot) => m.Ball(hot, Vector3.Zero, new(0.2f, 0.2f, 0.6f), segments: 5, rings: 3));

    /// <summary>It bends after its prey.</summary>
    public static Template Lance { get; } = Shot("Lance", WeaponStyle.Alfa.Gun(), speed: 28, radius: 0.3f, wake: (0.36f, 0.18f),
        (m, hot) => m.Lathe(hot, Vector3.Zero, [new(0, -0.4f), new(0.24f, 0), new(0, 0.9f)], Forwards, segments: 4, faceted: true),
        flight: () => new HomingProjectile { HomingDelay = 0.02f, TurnSpeed = 300, ScanRadius = 4 });

    /// <param name="speed">Units a second.</param>
    /// <param name="wake">Its trail at the first stage.</param>
    /// <param name="shape">Is handed the glowing paint of its weapon.</param>
    public static Template Shot(
        string name, WeaponStyle style, float speed, float radius, (float Width, float Seconds) wake, Action<MeshBuilder, Paint> shape,
        Func<Projectile>? flight = null, float lifetime = 1)
    {
        // Made outside the builder, so that copies of a template share one mesh instead of drawing
        // it again for each shot.
        var mesh = Mesh(m => shape(m, new Paint(style.Light, Glow: 0.7f)));
        return new(() =>
        {
            // At stage 4, for example, a shot has its darts but not yet its collar.
            var body = Part("Body", mesh).Holding(Part("Darts", Darts).FromStage(3), Part("Collar", Collar).FromStage(5));
            // A factory and not an instance, because each copy needs a projectile of its own.
            // Speed is written afterwards, so a speed set inside the factory would be lost.
            var projectile = flight?.Invoke() ?? new Projectile();
            projectile.Speed = speed * Projectile.SpeedUnit;
            return Shots.OfPlayer(Objects.New(name).Holding(body), projectile, style.Light, radius, lifetime)
                .With(Shots.Tracer(style.Main, wake.Width, wake.Seconds))
                .Lingering()
                .Passing()
                .Growing(style, body, sizeStep: 0.14f);
        });
    }
}
