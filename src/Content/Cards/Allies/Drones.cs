using ActionKit;
using Game;
using static Content.Feedbacks;
using static Content.Livery;
using static Content.Rig;
using static Content.Sprays;

namespace Content;

/// <summary>
/// Young beasts that fly with the robot: one that breathes fire and one that shoots. Evolved, a dragon and a falcon. Crowds wear every
/// colour, so they are white, with their weapon's colour at the rims of their wings and on the tail.
/// </summary>
static class Drones
{
    /// <summary>The body flies this high. Higher up, one that is nearer to the camera than the robot would cover it.</summary>
    const float Height = 1.7f;

    /// <summary>Shots leave above any crowd.</summary>
    const float GunHeight = 1.85f;

    /// <summary>Small enough that six of them leave the robot in view.</summary>
    const float Size = 0.8f;

    /// <summary>That of a grown beast, which is then no wider than the robot.</summary>
    const float GrownSize = 0.57f;

    /// <summary>Seconds for which one breath of flame shows; a little longer than the pause between two.</summary>
    const float Breath = 0.16f;

    /// <summary>At the root of its fire, and in the bones of its dragon: no orange enemy has any blue.</summary>
    const uint PilotLight = 0x4CA8FF;

    const uint Pupil = 0x161A2E;

    static readonly WeaponStyle Ember = WeaponStyle.Flame, Lime = WeaponStyle.Sniper;

    /// <summary>Darker than its shots, for the robot is brighter than all that flies with it.</summary>
    static readonly WeaponStyle Plumage = Lime with { Main = 0xA2D822 };

    /// <summary>Mostly head, as the young are.</summary>
    static readonly Mesh Hatchling = Mesh(m => m
        .Ball(Ivory, new(0, 0, -0.2f), new(0.72f, 0.5f, 0.9f), segments: 8)
        .Ball(Ivory, new(0, 0.16f, 0.42f), new(0.78f, 0.56f, 0.68f), segments: 8)
        .Cylinder(PilotLight, new(0, 0.04f, 0.84f), new(0.34f, 0.3f, 0.34f), Forwards, segments: 6)
        .Mirrored(() => m.Ball(Paint.Plain(Pupil), new(0.2f, 0.38f, 0.52f), new(0.18f), segments: 5)));

    static readonly Mesh Horns = Mesh(m => m
        .Mirrored(() => m.Cone(Ember.Main, new(0.24f, 0.4f, 0.1f), new(0.17f, 0.5f, 0.17f), new(-70, -20, 0), segments: 4)));

    static readonly Mesh Tail = Mesh(m => m
        .Cone(Ember.Main, new(0, 0, -0.75f), new(0.34f, 0.7f, 0.26f), -Forwards, segments: 5)
        .Extrude(PilotLight, new(0, 0, -1.1f), [new(0, 0.2f), new(0.24f, -0.06f), new(0, -0.28f), new(-0.24f, -0.06f)], 0.1f, Forwards));

    static readonly Vector2[] WebbedStub =
        [new(0.2f, 0.24f), new(0.72f, 0.52f), new(1.16f, 0.06f), new(0.84f, 0.02f), new(0.74f, -0.44f), new(0.2f, -0.3f)];

    static readonly Mesh Chick = Mesh(m => m
        .Ball(Ivory, new(0, 0, -0.16f), new(0.92f, 0.66f, 0.98f), segments: 8)
        .Ball(Ivory, new(0, 0.22f, 0.42f), new(0.62f, 0.5f, 0.58f), segments: 8)
        .Cone(Gold, new(0, 0.16f, 0.82f), new(0.26f, 0.36f, 0.2f), Forwards, segments: 4)
        .Mirrored(() => m.Ball(Paint.Plain(Pupil), new(0.17f, 0.42f, 0.5f), new(0.15f), segments: 5)));

    static readonly Mesh Crest = Mesh(m => m
        .Extrude(Lime.Deep, new(0, 0.48f, 0.3f), [new(0, 0.12f), new(0.13f, -0.2f), new(0, -0.1f), new(-0.13f, -0.2f)], 0.08f, Forwards));

    static readonly Mesh TailFeathers = Mesh(m => m
        .Extrude(Lime.Deep, new(0, 0.04f, -0.75f), [new(0, 0.3f), new(0.36f, -0.34f), new(0, -0.18f), new(-0.36f, -0.34f)],
            0.08f, Forwards));

    static readonly Vector2[] DownyStub =
        [new(0.3f, 0.2f), new(0.7f, 0.22f), new(0.98f, -0.08f), new(0.92f, -0.46f), new(0.62f, -0.4f), new(0.3f, -0.26f)];

    static readonly Mesh Dragon = Mesh(m => m
        .Ball(Ivory, new(0, 0, 0.05f), new(0.95f, 0.6f, 1.5f), segments: 8)
        .Cone(Ember.Main, new(0, 0, -1.15f), new(0.56f, 1.5f, 0.36f), -Forwards, segments: 6)
        .Extrude(PilotLight, new(0, 0, -1.95f), [new(0, 0.4f), new(0.44f, -0.1f), new(0, -0.5f), new(-0.44f, -0.1f)], 0.1f, Forwards)
        .Ball(Ivory, new(0, 0.14f, 1.05f), new(0.84f, 0.56f, 0.94f), segments: 8)
        .Cylinder(PilotLight, new(0, 0.06f, 1.55f), new(0.42f, 0.32f, 0.36f), Forwards, segments: 6)
        .Mirrored(() => m
            .Cone(Ember.Main, new(0.3f, 0.4f, 0.62f), new(0.2f, 0.72f, 0.2f), new(-70, -20, 0), segments: 4)
            .Ball(Paint.Plain(Pupil), new(0.24f, 0.36f, 1.22f), new(0.18f), segments: 5)));

    /// <summary>Webbed between long fingers.</summary>
    static readonly Vector2[] BatWing =
    [
        new(0.1f, 0.5f), new(0.9f, 1), new(2.15f, 0.5f), new(1.8f, 0), new(1.75f, -0.7f), new(1.2f, -0.6f), new(0.95f, -1.1f),
        new(0.5f, -0.7f), new(0.1f, -0.7f),
    ];

    static readonly Mesh Falcon = Mesh(m => m
        .Ball(Ivory, new(0, 0, 0.05f), new(0.86f, 0.6f, 1.7f), segments: 8)
        .Extrude(Lime.Deep, new(0, 0, -1), [new(0, 0.6f), new(0.62f, -0.55f), new(0, -0.3f), new(-0.62f, -0.55f)], 0.08f, Forwards)
        .Ball(Paint.Glowing(White), new(0, 0.2f, 0.85f), new(0.66f, 0.5f, 0.66f), segments: 8)
        .Cone(Gold, new(0, 0.2f, 1.25f), new(0.28f, 0.4f, 0.22f), Forwards, segments: 4)
        .Mirrored(() => m.Ball(Paint.Plain(Pupil), new(0.2f, 0.4f, 0.95f), new(0.16f), segments: 5))
        .Cylinder(Slate, new(0, -0.32f, 1.2f), new(0.2f, 1.8f, 0.2f), Forwards, segments: 5)
        .Cylinder(Plumage.Main, new(0, -0.32f, 2.05f), new(0.34f, 0.3f, 0.34f), Forwards, segments: 5));

    /// <summary>Swept back.</summary>
    static readonly Vector2[] Pinion =
        [new(0.1f, 0.6f), new(0.95f, 0.85f), new(1.7f, 0.2f), new(2.2f, -1.1f), new(1.3f, -0.6f), new(0.1f, -0.5f)];

    static readonly AnimationGraph Flapping = new(AnimationClip.Loop("Flap", 0.9f)
        .Turn("Left", Beat.Sway, z: -22).Turn("Right", Beat.Sway, z: 22));

    /// <summary>
    /// White-hot between two blues and never orange, as enemies' fire is, and sheer at its end: whom it burns must stay in sight.
    /// </summary>
    static readonly Gradient Burning = Gradient.Through(
        (0, Colour.Hex(PilotLight)), (0.15f, Colour.Hex(White)), (0.35f, Colour.Hex(Hot)), (0.65f, Colour.Hex(Yellow, 0.85f)),
        (1, Colour.Hex(0x6FB8FF, 0.25f)));

    static readonly Template Rifle = Turrets.Gun(Turrets.Bolt(Lime), Lime, "drone-shot", pitch: 1.3f), Torch = new(Burner);

    static readonly Beast
        Fiery = new(Dragon, Ember with { Deep = PilotLight }, BatWing), SmallFiery = new(Hatchling, Ember, WebbedStub),
        Keen = new(Falcon, Plumage, Pinion), SmallKeen = new(Chick, Plumage, DownyStub);

    public static SceneObject Flame() => Build("FlameDrone", Ember, SmallFiery.Build(Horns, Tail), Fiery, Torch, barrel: 0.85f);
    public static SceneObject Sniper() => Build("SniperDrone", Lime, SmallKeen.Build(Crest, TailFeathers), Keen, Rifle, barrel: 1.3f);

    static SceneObject Build(string name, WeaponStyle style, SceneObject young, Beast grown, Template gun, float barrel)
    {
        var body = Objects.New("Body").At(0, Height).Scaled(Size).Holding(
            young.UntilEvolved(),
            grown.Build().Scaled(GrownSize).WhenEvolved(),
            Objects.New("Muzzle").At(0, (GunHeight - Height) / Size, barrel));
        return AllyBody.Build(name, gun, Objects.New("Model").Holding(body)).Guarding().Growing(style, body, sizeStep: 0.03f);
    }

    /// <summary>A body with two wings that beat.</summary>
    sealed class Beast(Mesh body, WeaponStyle style, Vector2[] wing)
    {
        /// <summary>Corners of a wing that lie farther out than this carry a finger, in the body's darker colour.</summary>
        const float FingerLength = 1.8f;

        /// <summary>How much of a wing is white, like the body.</summary>
        const float Covert = 0.7f;

        readonly Mesh right = Wing(style, wing, side: 1), left = Wing(style, wing, side: -1);

        public SceneObject Build() => Part("Beast", body, Allied).With(new Animator { Graph = Flapping })
            .Holding(Part("Right", right, Allied), Part("Left", left, Allied));

        /// <summary>With what its later levels add.</summary>
        public SceneObject Build(Mesh second, Mesh fourth) => Build()
            .Holding(Part("Second", second, AlliedTrim).UntilEvolved(from: 2), Part("Fourth", fourth, AlliedTrim).UntilEvolved(from: 4));

        static Mesh Wing(WeaponStyle style, Vector2[] outline, int side)
        {
            Vector2[] rim = [.. outline.Select(point => point with { X = side * point.X })];
            var middle = rim.Aggregate((sum, point) => sum + point) / rim.Length;
            return Mesh(m =>
            {
                m.Extrude(new Paint(style.Light, Glow: 0.15f), new(0, 0.1f, 0), rim, 0.09f, Forwards);
                m.Extrude(Ivory, new(0, 0.13f, 0), [.. rim.Select(point => Vector2.Lerp(middle, point, Covert))], 0.07f, Forwards);
                foreach (var tip in rim.Where(point => point.Length() > FingerLength))
                {
                    var (root, end) = (new Vector3(side * 0.6f, 0.16f, 0.5f), tip.OnGround + Vector3.Up * 0.16f);
                    m.Block(style.Deep, (root + end) / 2, new(0.1f, 0.06f, Vector3.Distance(root, end)), new(0, (end - root).Yaw, 0));
                }
            });
        }
    }

    /// <summary>Burns all in a box before it. Its record says how wide and long that is, and the flame follows.</summary>
    static SceneObject Burner()
    {
        var flame = new ParticleEffect
        {
            Look = ParticleLook.Flame, Shape = EmitterShape.Cone, Duration = Breath, Rate = 130, Life = (0.26f, 0.36f), Stretch = 0.035f,
            Lift = (-2.5f, -0.5f), SizeOverLife = Curve.Smooth((0, 0.35f), (0.65f, 1), (1, 0.2f)),
            ColourOverLife = Burning,
        };
        var nozzle = Layered("Flame", flame).At(0, GunHeight, 0.6f);
        var torch = Objects.New("Torch").Holding(nozzle);
        return torch
            .With(new MeleeWeapon
            {
                TargetLayers = GameLayers.Prey, ActiveTime = 0.05f, AreaOffset = new(0, 0.5f, 0.5f),
                ShotFeedback = torch.Playing(Sound("fire", volume: 0.3f), SpotParts.Plays(nozzle)),
            })
            .With(new MeleeFlameParticlesScaler { Particles = flame, LengthFactor = 2.7f, ParticleScaleMult = 0.11f });
    }
}
