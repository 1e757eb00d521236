using ActionKit;
using Game;
using static Content.Feedbacks;
using static Content.Livery;
using static Content.Rig;
using static Content.SpotParts;
using static Content.Sprays;

namespace Content;

/// <summary>A column of light from orbit that a path follower leads over the ground, scorching it; evolved, the satellite itself.</summary>
sealed class SkyBeam
{
    /// <summary>The column leaves the top of the picture from anywhere on the field.</summary>
    const float Height = 20;

    const float Radius = 1.1f;

    /// <summary>Seconds after which a beam goes that no path has ended.</summary>
    const float LongestLife = 12;

    /// <summary>How far behind its foot a column is taken to cover the robot.</summary>
    const float Behind = 2.3f;

    static readonly Mesh Core = Column(White, width: 0.5f), Sheath = Column(White, width: 1.15f);

    /// <summary>What an evolved beam comes from: gold foil between two wings of solar cells, which are dark beside any robot.</summary>
    static readonly Mesh Satellite = Mesh(m => m
        .Cylinder(Gold, Vector3.Zero, new(0.56f, 0.5f, 0.56f), segments: 6, faceted: true)
        .Cylinder(Ivory, new(0, 0.3f, 0), new(0.34f, 0.14f, 0.34f), segments: 8)
        .Cone(Ivory, new(0, -0.34f, 0), new(0.62f, 0.3f, 0.62f), segments: 8)
        .Mirrored(() =>
        {
            m.Block(WeaponStyle.SkyBeam.Main, new(0.7f, 0, 0), new(0.78f, 0.07f, 0.56f));
            foreach (float x in (float[])[0.48f, 0.7f, 0.92f])
                foreach (float z in (float[])[-0.125f, 0.125f]) m.Block(Paint.Plain(0x1F3F5C), new(x, 0.04f, z), new(0.18f, 0.03f, 0.21f));
        }));

    /// <summary>How wide its light is on the ground: twice as wide as a lesser beam's.</summary>
    const float Width = 2.3f;

    /// <summary>The light, one unit high: thin rays from the dish and a faint veil, so that whatever walks behind them is seen.</summary>
    static readonly Mesh
        Ray = Mesh(m => m.Cylinder(Paint.Glowing(White), Vector3.Up / 2, new(0.34f, 1, 0.34f), taper: 0.3f)),
        Cage = Mesh(m => m.Round(5, () => m.Rod(Paint.Glowing(White), new(Width / 2, 0, 0), new(0.1f, 1, 0), 0.07f, taper: 0.4f))),
        Veil = Mesh(m => m.Cylinder(Paint.Glowing(White, 0.3f), Vector3.Up / 2, new(Width, 1, Width), taper: 0.15f));

    /// <summary>Its white heat lies on the ground, under whoever stands there.</summary>
    static readonly Mesh Heat = Mesh(m => m.Glow(White, clear: 0.62f * Width, full: 0.3f, strength: 1));

    static readonly AnimationGraph Throbbing = new(AnimationClip.Loop("Throb", 0.16f)
        .Grow("Core", Beat.Swell, x: 0.25f, z: 0.25f).Grow("Sheath", Beat.Swell.Late(0.5f), x: 0.12f, z: 0.12f));

    static readonly AnimationGraph Orbiting = new(AnimationClip.Loop("Orbit", 5)
        .Turn("Satellite", Beat.Roll, y: 360).Turn("Cage", Beat.Roll, y: -720)
        .Grow("Ray", Beat.Swell.Times(30), x: 0.25f, z: 0.25f));

    static readonly Template Runner = new(() => Objects.New("PathRunner").With(new PathFollowRunner()));

    readonly Template beam;

    SkyBeam(WeaponStyle style) => beam = new(() => BuildBeam(style));

    public static SkyBeam OfCard { get; } = new(WeaponStyle.SkyBeam);
    public static SkyBeam OfSpectre { get; } = new(WeaponStyle.Spectre);

    public SceneObject Weapon() => Objects.New("SkyBeam")
        .Holding(Objects.New("Runners").With(new SimplePool { Builder = Runner, Size = 2 }).As(out SimplePool runners))
        .With(new SimplePool { Builder = beam, Size = 2 })
        .With(new ProjectileWeapon { Automatic = false })
        .With(new ProjectileWeaponFlickering())
        .With(new PathFollowerInvoker { Pooler = runners, EnemyMask = GameLayers.Enemies, ParentAsScanCenter = true });

    static SceneObject BuildBeam(WeaponStyle style)
    {
        var scorch = Stain(size: 1.5f, life: 2, Colour.Hex(Soot, 0.2f), most: 30).Steady(12);
        var lava = Fireballs(style, 0, size: (0.3f, 0.55f), speed: (4, 8), lift: (3, 8), life: (0.25f, 0.4f));
        var rings = Wave(1.9f, 0.5f, style.Pale, Curve.Linear((0, 0.5f), (1, 1))).Steady(6).Carried();
        rings.Lift = -14;
        var look = Objects.New("Look").With(new Animator { Graph = Throbbing }).Holding(
            Part("Core", Core, Sheer(0.32f)).UntilEvolved(),
            Part("Sheath", Sheath, new Material { Tint = style.Light.WithAlpha(0.25f) }).UntilEvolved(),
            Layered("Rings", rings).At(0, 7).UntilEvolved(from: 3),
            Layered("Lava", lava.Steady(14)).FromStage(4),
            Satellites(style).WhenEvolved(),
            Mark(style.Main, inside: 0.4f).Scaled(Radius),
            Layered("Ground", scorch).At(0, AboveGround),
            Layered("Waves", Wave(3.6f, 0.45f, style.Main).Steady(5).Carried()).At(0, AboveGround).UntilEvolved(),
            Layered("Flare", Flash(1.8f, 0.15f, style.Main).Steady(8).Carried()).At(0, 0.4f),
            Layered("Spray", Streaks(0, width: 0.15f, speed: (5, 11), lift: (3, 10), style.Main).Steady(45)).At(0, 0.4f));
        var area = new SphereCollider { IsTrigger = true, Radius = Radius, Centre = Vector3.Up / 2 };
        var touch = new TouchDamage { TargetLayers = GameLayers.Prey };

        // Without a health, nothing that it hits can end it.
        return Objects.New("Beam").OnLayer(GameLayers.PlayerShot).Holding(look)
            .With(area)
            .With(new PooledObject { Lifetime = LongestLife })
            .With(touch)
            .With(new Projectile { OwnMovement = false })
            .With(new FlickeringDamageOnTouch { DamageOnTouchColliders = [area], StartWhenEnabled = true })
            .With(new AnimatedMovableObject { AppearAnimations = Scaling(look, 0, 1), DisappearAnimations = Scaling(look, 1, 0) })
            .With(new FeedbackPlayer(Sound("sky-beam"), new CameraShakeFeedback(0.15f)) { PlaysWhenActivated = true })
            .Growing(style)
            .With(new FadesNearRobot { Behind = Behind });
    }

    /// <summary>Without a shadow, since three of them may hang over one fight: the light tells where each one is.</summary>
    static SceneObject Satellites(WeaponStyle style)
    {
        var satellite = Objects.New("Place").Holding(Part("Satellite", Satellite, Trim));
        var light = Objects.New("Light").Holding(
            Part("Ray", Ray, new Material { Tint = Colour.White.WithAlpha(0.7f) }),
            Part("Cage", Cage, new Material { Tint = style.Light.WithAlpha(0.6f) }),
            Part("Veil", Veil, new Material { Tint = style.Light.WithAlpha(0.1f) }));
        return Objects.New("Orbit").With(new Animator { Graph = Orbiting })
            .Holding(satellite, light, Part("Heat", Heat, Sheer(0.95f)).At(0, AboveGround),
                Layered("Blaze", Wave(5.4f, 0.5f, style.Main).Steady(3).Carried()).At(0, AboveGround))
            .With(new InOrbit { Satellite = satellite.Transform, Light = light.Transform });
    }

    static MultipleAnimations Scaling(SceneObject part, float from, float to) => new()
    {
        Duration = 0.18f,
        Animations = [new ScaleAnimation { Target = part.Transform, StartScale = from, EndScale = to, Ease = Ease.OutQuad }],
    };

    // It narrows towards the camera, which would otherwise see it grow to fill the picture.
    static Mesh Column(uint colour, float width) =>
        Mesh(m => m.Cylinder(Paint.Glowing(colour), Vector3.Up * (Height / 2), new(width, Height, width), taper: 0.4f));
}
