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
    static readonly Mesh Bomb = Mesh(m => m
        .Ball(Ivory, Vector3.Zero, new(0.62f, 0.62f, 0.9f), segments: 8)
        .Cylinder(Blue, new(0, 0, 0.06f), new(0.66f, 0.18f, 0.66f), Forwards, segments: 8)
        .Block(Blue, new(0, 0, -0.52f), new(0.62f, 0.07f, 0.3f))
        .Block(Blue, new(0, 0, -0.52f), new(0.07f, 0.62f, 0.3f)));

    static readonly Mesh Missile = Mesh(m => m
        .Cylinder(Ivory, Vector3.Zero, new(0.34f, 0.7f, 0.34f), Forwards, segments: 8)
        .Cone(Blue, new(0, 0, 0.54f), new(0.36f, 0.4f, 0.36f), Forwards, segments: 8)
        .Block(Blue, new(0, 0, -0.26f), new(0.72f, 0.06f, 0.24f))
        .Block(Blue, new(0, 0, -0.26f), new(0.06f, 0.72f, 0.24f))
        .Cone(Paint.Glowing(Yellow), new(0, 0, -0.66f), new(0.3f, 0.6f, 0.3f), -Forwards, segments: 6));

    static readonly Mesh Splinter = Mesh(m => m
        .Ball(new Paint(Colour.Hex(Hot), Glow: 0.7f), Vector3.Zero, new(0.42f), segments: 4, rings: 2, faceted: true));

    static readonly Mesh Reticle = Mesh(m => m
        .Torus(Paint.Plain(White), Vector3.Zero, new(1.2f, 0.07f, 1.2f), segments: 16, sides: 3)
        .Round(4, () => m.Quad(Paint.Plain(Blue), new(0, 0.05f, 0.6f), new(0.14f, 0.5f))));

    static readonly Mesh PlainDisc = Quoit(Brass), HotDisc = Quoit(new Paint(Colour.Hex(Hot), Glow: 1));
    static readonly AnimationGraph Whirling = Turning(0.3f);

    static readonly AnimationGraph Homing = new(AnimationClip.Loop("Aim", 1.2f)
        .Turn("Rotor", Beat.Roll, y: 90).Grow("Rotor", Beat.Swell.Times(3), all: 0.15f));

    /// <summary>Touches nobody, so that it comes down on its marker: what it leaves there does the damage.</summary>
    public static Template Shell { get; } = new(() =>
    {
        var shell = Shots.OfPlayer(Part("Shell", Bomb), new BallisticProjectile { LaunchForce = 8 }, Shots.Yellow, lifetime: 5);
        shell.Require<TouchDamage>().TargetLayers = LayerSet.None;
        return Passing(shell).With(new Trail { Colour = Colour.Hex(White, 0.8f), Width = 0.4f, Life = 0.4f, Glows = false });
    });

    public static Template Rocket { get; } = new(() =>
    {
        var smoke = Haze(0, size: (0.3f, 0.5f), speed: (0, 1), lift: 0.5f, life: (0.3f, 0.4f));
        var flight = new HomingProjectile { Speed = 11 * Projectile.SpeedUnit, HomingDelay = 0.25f };
        return Passing(Shots.OfPlayer(Part("Rocket", Missile), flight, Shots.Yellow, lifetime: 4))
            .Holding(Layered("Exhaust", smoke.Steady(55)).At(0, 0, -0.8f));
    });

    /// <summary>Has two models: brass, and white-hot for a higher level. A module can make it dwindle at its end.</summary>
    public static Template Disc { get; } = new(() =>
    {
        SceneObject[] models = [Part("Plain", PlainDisc), Part("Hot", HotDisc).Inactive()];
        var body = Objects.New("Body").Holding(Objects.New("Rotor").Holding(models)).With(new Animator { Graph = Whirling });
        var disc = Objects.New("Disc").Holding(body).With(new LifeTimeModifiersApplier
        {
            Enabled = false, LifeTimeModifiers = [new ScaleLifeTimeModifier { ScaleTarget = body.Transform, EndScale = Vector3.Zero }],
        });
        return Passing(Shots.OfPlayer(disc, new Projectile { Speed = 13 * Projectile.SpeedUnit }, Shots.Yellow, radius: 0.45f, lifetime: 2))
            .With(new MultipleModelStatesProjectile { ModelStates = models })
            .With(new Trail { Colour = Colour.Hex(White, 0.7f), Width = 0.8f, Life = 0.16f, Glows = false });
    });

    /// <summary>Has no health, so it flies through all: the ring begins inside whoever stopped its parent.</summary>
    public static Template Shard { get; } = new(() => Part("Shard", Splinter).OnLayer(GameLayers.PlayerShot)
        .With(new SphereCollider { IsTrigger = true, Radius = 0.25f })
        .With(new PooledObject { Lifetime = 0.4f })
        .With(new TouchDamage { TargetLayers = GameLayers.Prey })
        .With(new Projectile { Speed = 12 * Projectile.SpeedUnit })
        .With(new Trail { Colour = Shots.Yellow, Width = 0.3f, Life = 0.16f, Glows = false }));

    /// <summary>Bare crosshairs in the robot's colours: a filled or warm mark on the ground means danger.</summary>
    public static Template Marker { get; } = new(() =>
    {
        var look = Objects.New("Look").With(new Animator { Graph = Homing })
            .Holding(Part("Rotor", Reticle, new Material { CastsShadow = false }));
        return Objects.New("LandingMarker").Holding(look)
            .With(new FeedbackPlayer(Grows(look)) { PlaysWhenActivated = true })
            .With(new ProjectileOnGroundTarget());
    });

    /// <summary>Lets shards inherit its damage.</summary>
    static SceneObject Passing(SceneObject shot) =>
        shot.With(new RecursiveProjectileDamageApplier { DamageOnTouch = shot.Require<TouchDamage>() });

    static Mesh Quoit(Paint paint) => Mesh(m => m
        .Torus(paint, Vector3.Zero, new(0.85f, 0.2f, 0.85f), segments: 12, sides: 4)
        .Round(4, () => m.Cone(Ivory, new(0, 0, 0.52f), new(0.26f, 0.3f, 0.12f), Forwards, segments: 4)));
}
