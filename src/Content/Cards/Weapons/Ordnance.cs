/*
 * Makes the templates for the projectiles, shards and landing marker of the card weapons. Meshes
 * are built once, in static fields or at the start of a factory method, and each template's
 * function assembles objects that share them. Growing lets all but the shards change with their
 * weapon's stage, and Passing gives a shot the component that hands on its TouchDamage. The caller
 * chooses the style of a rocket or shard, and how long a shard lives.
 */
using ActionKit;
using Game;
using static Content.Livery;
using static Content.Rig;
using static Content.SpotParts;
using static Content.Sprays;

namespace Content;

/// <summary>What the weapons of cards send on its way.</summary>
static class Ordnance
{
    /// <summary>
    /// Must stay above the meshes: static fields are set in the order of the text, and PlainShell,
    /// Missile and Reticle read its colours at once. Below them it would still be null.
    /// </summary>
    static readonly WeaponStyle Artillery = WeaponStyle.Artillery;
    static readonly Mesh PlainShell = Bomb(Artillery.Deep, Artillery.Main);

    /// <summary>What an evolved one throws in place of bombs. Dark: six white ones at once would hide the robot that they leave.</summary>
    static readonly Mesh Missile = Mesh(m => m
        .Cylinder(Artillery.Deep, Vector3.Zero, new(0.62f, 1.9f, 0.62f), Forwards, segments: 8)
        .Cylinder(Ivory, new(0, 0, 0.45f), new(0.68f, 0.3f, 0.68f), Forwards, segments: 8)
        .Cone(Paint.Glowing(Artillery.Main), new(0, 0, 1.35f), new(0.62f, 0.8f, 0.62f), Forwards, segments: 8)
        .Mirrored(() => m.Extrude(Artillery.Main, Vector3.Zero,
            [new(0.25f, -0.3f), new(0.85f, -0.9f), new(0.85f, -1.25f), new(0.25f, -0.95f)], 0.1f, Forwards))
        .Block(Artillery.Main, new(0, 0, -0.8f), new(0.1f, 1.5f, 0.5f)));

    static readonly Mesh Reticle = Mesh(m => m
        .Torus(Paint.Plain(White), Vector3.Zero, new(1.2f, 0.07f, 1.2f), segments: 16, sides: 3)
        .Round(4, () => m.Quad(Paint.Plain(Artillery.Main), new(0, 0.05f, 0.6f), new(0.14f, 0.5f))));

    /// <summary>
    /// A quarter turn for each loop is enough: the reticle has four ticks, so at 90 degrees it
    /// looks as it did at 0 and the loop shows no jump. "Rotor" must match the name of the part in
    /// Marker.
    /// </summary>
    static readonly AnimationGraph Homing = new(AnimationClip.Loop("Aim", 1.2f)
        .Turn("Rotor", Beat.Roll, y: 90).Grow("Rotor", Beat.Swell.Times(3), all: 0.15f));

    /// <summary>Touches nobody, so that it comes down on its marker: what it leaves there does the damage.</summary>
    public static Template Shell { get; } = new(() =>
    {
        // Both bodies are built, and WeaponGrowth shows the first at stages 1 to 5 and the second
        // at 6. There the scale is 0.75 * (1 + 0.04 * 5) = 0.9.
        var body = Objects.New("Body").Scaled(0.75f).Holding(
            Part("Plain", PlainShell).UntilEvolved(), Part("Missile", Missile).WhenEvolved());
        var flight = new BallisticProjectile { LaunchForce = 8 };
        var shell = Shots.OfPlayer(Objects.New("Shell").Holding(body), flight, Artillery.Light, lifetime: 5);
        // The TouchDamage loses its targets but is not removed, since Passing requires one on the
        // shot.
        shell.Require<TouchDamage>().TargetLayers = LayerSet.None;
        return shell.Passing()
            .With(new Trail { Colour = Artillery.Light, Width = 0.35f, Life = 0.4f, Glows = false })
            .Growing(Artillery, body, sizeStep: 0.04f);
    });

    public static Template Rocket(WeaponStyle style)
    {
        // Built once for each call, outside the template's function, so that all rockets from one
        // template share the mesh.
        var missile = Mesh(m => m
            .Cylinder(Ivory, Vector3.Zero, new(0.34f, 0.7f, 0.34f), Forwards, segments: 6)
            .Cone(style.Deep, new(0, 0, 0.54f), new(0.36f, 0.4f, 0.36f), Forwards, segments: 6)
            .Block(style.Deep, new(0, 0, -0.26f), new(0.72f, 0.06f, 0.24f))
            .Cone(Paint.Glowing(style.Main), new(0, 0, -0.66f), new(0.3f, 0.6f, 0.3f), -Forwards, segments: 6));

        return new(() =>
        {
            var body = Part("Body", missile).Scaled(0.85f);
            var smoke = Puffs(0, size: (0.25f, 0.4f), speed: (0, 1), lift: 0.5f, life: (0.25f, 0.35f), style.Main, style.Pale, White);
            var flight = new HomingProjectile { Speed = 11 * Projectile.SpeedUnit, HomingDelay = 0.25f };
            // The exhaust hangs on the rocket and not on its body, so the growing body does not
            // stretch it. Its particles increase instead: at stage 5 by 1 + 0.1 * 4 = 1.4, the
            // same factor as the body's size.
            return Shots.OfPlayer(Objects.New("Rocket").Holding(body), flight, style.Light, lifetime: 4).Passing()
                .Holding(Layered("Exhaust", smoke.Steady(35)).At(0, 0, -0.8f))
                .Growing(style, body);
        });
    }

    /// <summary>Has no health, so it flies through all: the ring begins inside whoever stopped its parent.</summary>
    public static Template Shard(WeaponStyle style, float seconds)
    {
        var splinter = Mesh(m => m.Ball(new Paint(style.Light, Glow: 0.7f), Vector3.Zero, new(0.4f), segments: 4, rings: 2, faceted: true));
        // Without Growing, a shard looks the same at every stage. The pooled lifetime is what ends
        // its flight, so its reach follows from speed times seconds.
        return new(() => Part("Shard", splinter).OnLayer(GameLayers.PlayerShot)
            .With(new SphereCollider { IsTrigger = true, Radius = 0.25f })
            .With(new PooledObject { Lifetime = seconds })
            .With(new TouchDamage { TargetLayers = GameLayers.Prey })
            .With(new Projectile { Speed = 12 * Projectile.SpeedUnit })
            .With(new Trail { Colour = style.Light, Width = 0.3f, Life = 0.16f, Glows = false }));
    }

    /// <summary>Bare crosshairs in the weapon's colour: a filled or warm mark on the ground means danger.</summary>
    public static Template Marker { get; } = new(() =>
    {
        var look = Objects.New("Look").With(new Animator { Graph = Homing })
            .Holding(Part("Rotor", Reticle, new Material { CastsShadow = false }));
        // The entrance works on the look and the animation on the rotor inside it, so neither
        // overwrites the other's scale. Growing gets no body here: the crosshairs keep their size
        // at every stage, and only their glow rises, by 0.05 a stage.
        return Objects.New("LandingMarker").Holding(look)
            .With(new FeedbackPlayer(Grows(look)) { PlaysWhenActivated = true })
            .With(new ProjectileOnGroundTarget())
            .Growing(Artillery);
    });

    /// <summary>Lets shards inherit its damage.</summary>
    public static SceneObject Passing(this SceneObject shot) =>
        shot.With(new RecursiveProjectileDamageApplier { DamageOnTouch = shot.Require<TouchDamage>() });

    /// <summary>
    /// The two fin blocks share one centre and have width and height exchanged, which makes a cross
    /// at the tail.
    /// </summary>
    public static Mesh Bomb(uint body, uint fins) => Mesh(m => m
        .Ball(body, Vector3.Zero, new(0.62f, 0.62f, 0.9f), segments: 8)
        .Cylinder(Paint.Glowing(fins), new(0, 0, 0.06f), new(0.66f, 0.18f, 0.66f), Forwards, segments: 8)
        .Block(fins, new(0, 0, -0.52f), new(0.62f, 0.07f, 0.3f))
        .Block(fins, new(0, 0, -0.52f), new(0.07f, 0.62f, 0.3f)));
}
