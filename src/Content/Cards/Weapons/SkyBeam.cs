using ActionKit;
using Game;
using static Content.Feedbacks;
using static Content.Rig;
using static Content.SpotParts;
using static Content.Sprays;

namespace Content;

/// <summary>A column of light from orbit that a path follower leads over the ground, scorching it.</summary>
sealed class SkyBeam
{
    /// <summary>The column leaves the top of the picture from anywhere on the field.</summary>
    const float Height = 20;
    const float Radius = 1.1f;
    /// <summary>Seconds after which a beam goes that no path has ended.</summary>
    const float LongestLife = 12;

    static readonly Mesh Core = Column(White, width: 0.5f), Sheath = Column(White, width: 1.15f);

    /// <summary>Evolved, it comes from three places in orbit at once, like the prongs of a trident that meet on the ground.</summary>
    static readonly Mesh Prongs = Mesh(m =>
    {
        foreach (float lean in (float[])[-24, 24])
        {
            m.In(Vector3.Zero, new(0, 0, lean), () => m
                .Cylinder(Paint.Glowing(White), new(0, Height / 2, 0), new(0.55f, Height, 0.55f), segments: 6));
        }
    });

    static readonly AnimationGraph Throbbing = new(AnimationClip.Loop("Throb", 0.16f)
        .Grow("Core", Beat.Swell, x: 0.25f, z: 0.25f).Grow("Sheath", Beat.Swell.Late(0.5f), x: 0.12f, z: 0.12f));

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
            Part("Core", Core, new Material { CastsShadow = false, Tint = Colour.White.WithAlpha(0.32f) }),
            Part("Sheath", Sheath, new Material { Tint = style.Light.WithAlpha(0.25f) }),
            Layered("Rings", rings).At(0, 7).UntilEvolved(from: 3),
            Layered("Lava", lava.Steady(14)).FromStage(4),
            Part("Prongs", Prongs, new Material { CastsShadow = false, Tint = style.Light.WithAlpha(0.35f) }).WhenEvolved(),
            Mark(style.Main, inside: 0.4f).Scaled(Radius),
            Layered("Ground", scorch, Wave(3.6f, 0.45f, style.Main).Steady(5).Carried()).At(0, AboveGround),
            Layered("Spray",
                Flash(1.8f, 0.15f, style.Main).Steady(8).Carried(),
                Streaks(0, width: 0.15f, speed: (5, 11), lift: (3, 10), style.Main).Steady(45)).At(0, 0.4f));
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
            .With(new BossCourtesy { Part = look })
            .With(new FeedbackPlayer(Sound("sky-beam"), new CameraShakeFeedback(0.15f)) { PlaysWhenActivated = true })
            .Growing(style);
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
