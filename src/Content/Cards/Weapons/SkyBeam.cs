using ActionKit;
using Game;
using static Content.Feedbacks;
using static Content.Rig;
using static Content.SpotParts;
using static Content.Sprays;

namespace Content;

/// <summary>A column of light from orbit that a path follower leads over the ground, scorching it.</summary>
static class SkyBeam
{
    /// <summary>The column leaves the top of the picture from anywhere on the field.</summary>
    const float Height = 20;
    const float Radius = 1.1f;
    /// <summary>Seconds after which a beam goes that no path has ended.</summary>
    const float LongestLife = 12;

    static readonly Mesh Core = Column(White, width: 0.55f), Sheath = Column(Yellow, width: 1.15f);

    static readonly AnimationGraph Throbbing = new(AnimationClip.Loop("Throb", 0.16f)
        .Grow("Core", Beat.Swell, x: 0.25f, z: 0.25f).Grow("Sheath", Beat.Swell.Late(0.5f), x: 0.12f, z: 0.12f));

    static readonly Template Beam = new(BuildBeam), Runner = new(() => Objects.New("PathRunner").With(new PathFollowRunner()));

    public static SceneObject Weapon() => Objects.New("SkyBeam")
        .Holding(Objects.New("Runners").With(new SimplePool { Builder = Runner, Size = 2 }).As(out SimplePool runners))
        .With(new SimplePool { Builder = Beam, Size = 2 })
        .With(new ProjectileWeapon { Automatic = false })
        .With(new ProjectileWeaponFlickering())
        .With(new PathFollowerInvoker { Pooler = runners, EnemyMask = GameLayers.Enemies, ParentAsScanCenter = true });

    static SceneObject BuildBeam()
    {
        var scorch = Scorch(1.1f, life: 1.1f).Steady(16);
        var look = Objects.New("Look").With(new Animator { Graph = Throbbing }).Holding(
            Part("Core", Core, new Material { CastsShadow = false, Tint = Colour.White.WithAlpha(0.55f) }),
            Part("Sheath", Sheath, new Material { Tint = Colour.White.WithAlpha(0.25f) }),
            Mark(Yellow, inside: 0.4f).Scaled(Radius),
            Layered("Ground", scorch, Wave(3.6f, 0.45f, Hot).Steady(5).Carried()).At(0, AboveGround),
            Layered("Spray",
                Flash(2.6f, 0.15f).Steady(10).Carried(),
                Streaks(0, width: 0.15f, speed: (5, 11), lift: (3, 10), Yellow).Steady(70)).At(0, 0.4f));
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
            .With(new FeedbackPlayer(Sound("sky-beam"), new CameraShakeFeedback(0.15f)) { PlaysWhenActivated = true });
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
