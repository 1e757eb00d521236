using ActionKit;
using static Content.Feedbacks;
using static Content.Livery;
using static Content.Rig;
using static Content.Sprays;

namespace Content;

/// <summary>Guns under a rotor: a fat one with a tank of fuel, and a slim one with a long barrel. Evolved, they grow wings.</summary>
static class Drones
{
    /// <summary>The body flies this high, and shots leave this far below it: low enough for the smallest enemy.</summary>
    const float Height = 1.5f, GunDrop = 0.5f;

    /// <summary>Small enough that six of them leave the robot in view.</summary>
    const float Size = 0.7f;

    /// <summary>Seconds that a flame flies.</summary>
    const float ShortBreath = 0.4f, LongBreath = 0.56f;

    static readonly Mesh Rotor = Mesh(m => m
        .Cylinder(Slate, new(0, -0.08f, 0), new(0.2f, 0.26f, 0.2f), segments: 6)
        .Round(2, () => m.Block(Steel, new(0, 0, 0.36f), new(0.18f, 0.05f, 0.6f))));

    static readonly Mesh Tongue = Mesh(m => m.Ball(Paint.Glowing(Yellow), Vector3.Zero, new(0.3f, 0.3f, 0.7f), segments: 6, rings: 4));

    static readonly AnimationGraph Hovering = new(AnimationClip.Loop("Hover", 0.9f)
        .Turn("Rotor", Beat.Roll, y: 1080).Squash("Hull", Beat.Swell, 0.06f));

    static readonly Template Rifle = Turrets.Gun(Turrets.Bolt, "shot-rifle", pitch: 1.3f),
        Torch = Burner(ShortBreath), DragonTorch = Burner(LongBreath);

    public static SceneObject Flame() => Build("FlameDrone", FlameHull(Ivory, winged: false), Torch, barrel: 0.85f);
    public static SceneObject Dragon() => Build("DragonDrone", FlameHull(Brass, winged: true), DragonTorch, barrel: 0.85f);
    public static SceneObject Sniper() => Build("SniperDrone", SniperHull(Ivory, winged: false), Rifle, barrel: 1.3f);
    public static SceneObject Deadeye() => Build("DeadeyeDrone", SniperHull(Brass, winged: true), Rifle, barrel: 1.3f);

    static SceneObject Build(string name, Mesh hull, Template gun, float barrel)
    {
        var body = Objects.New("Body").At(0, Height).Scaled(Size).With(new Animator { Graph = Hovering })
            .Holding(Part("Hull", hull), Part("Rotor", Rotor).At(0, 0.52f), Objects.New("Muzzle").At(0, -GunDrop, barrel));
        return AllyBody.Build(name, gun, Objects.New("Model").Holding(body)).Guarding();
    }

    static Mesh FlameHull(uint colour, bool winged) => Mesh(m =>
    {
        m.Ball(colour, Vector3.Zero, new(0.85f, 0.72f, 0.9f), segments: 10)
            .Ball(Paint.Glowing(Hot), new(0, 0.1f, 0.38f), new(0.36f, 0.22f, 0.2f), segments: 6)
            .Cylinder(Slate, new(0, -0.3f, 0.45f), new(0.24f, 0.6f, 0.24f), Forwards, segments: 6)
            .Cylinder(Brass, new(0, -0.3f, 0.76f), new(0.38f, 0.18f, 0.38f), Forwards, segments: 8)
            .Mirrored(() => m.Cylinder(Blue, new(0.46f, -0.08f, -0.12f), new(0.32f, 0.66f, 0.32f), Forwards, segments: 8));
        if (winged) Wings(m);
    });

    static Mesh SniperHull(uint colour, bool winged) => Mesh(m =>
    {
        m.Box(colour, Vector3.Zero, new(0.6f, 0.5f, 0.9f))
            .Ball(Paint.Glowing(Yellow), new(0, 0.06f, 0.44f), new(0.32f), segments: 8)
            .Cylinder(Slate, new(0, -0.32f, 0.6f), new(0.16f, 1.3f, 0.16f), Forwards, segments: 6)
            .Cylinder(Blue, new(0, -0.32f, 1.2f), new(0.26f, 0.22f, 0.26f), Forwards, segments: 6)
            .Mirrored(() => m.Block(Blue, new(0.4f, 0, -0.3f), new(0.42f, 0.1f, 0.4f), new(0, 25, 0)));
        if (winged) Wings(m);
    });

    static void Wings(MeshBuilder mesh) => mesh.Mirrored(() => mesh.Extrude(Ivory, new(0, 0.12f, 0),
        [new(0.25f, 0.2f), new(0.75f, 0.35f), new(1.15f, -0.45f), new(0.7f, -0.15f), new(0.25f, -0.3f)], 0.08f, Forwards));

    static Template Burner(float breath)
    {
        // Without a health, a flame passes through all that it burns.
        var flame = new Template(() => Part("Flame", Tongue).OnLayer(GameLayers.PlayerShot)
            .Holding(Layered("Fire", Fire(0, size: (0.35f, 0.65f), speed: (0, 2), lift: 1, life: (0.2f, 0.3f)).Steady(36)))
            .With(new SphereCollider { IsTrigger = true, Radius = 0.6f })
            .With(new PooledObject { Lifetime = breath })
            .With(new TouchDamage { TargetLayers = GameLayers.Prey })
            .With(new Projectile { Speed = 11 * Projectile.SpeedUnit }));
        return new(() =>
        {
            var torch = Objects.New("Torch").With(new SimplePool { Builder = flame, Size = 4, ShareWaiting = true });
            var hiss = torch.Playing(Sound("fire", volume: 0.3f));
            return torch.With(new ProjectileWeapon { Muzzles = [new("Muzzle")], ShotFeedback = hiss });
        });
    }
}
