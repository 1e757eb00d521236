using ActionKit;
using Game;
using static Content.Feedbacks;
using static Content.Livery;
using static Content.Rig;
using static Content.Sprays;

namespace Content;

/// <summary>Guns under a rotor: a fat one with a tank of fuel, a slim one with a long barrel. Evolved, a dragon and a falcon.</summary>
static class Drones
{
    /// <summary>The body flies this high, above any crowd.</summary>
    const float Height = 2.2f;

    /// <summary>Shots leave this far below the body.</summary>
    const float GunDrop = 0.4f;

    /// <summary>Small enough that six of them leave the robot in view.</summary>
    const float Size = 0.8f;

    /// <summary>Seconds for which one breath of flame shows; a little longer than the pause between two.</summary>
    const float Breath = 0.16f;

    /// <summary>At the root of its fire, and in the bones of its dragon, which is gold and not orange as enemies' edges are.</summary>
    const uint PilotLight = 0x4CA8FF;

    static readonly WeaponStyle Amber = WeaponStyle.Flame, Lime = WeaponStyle.Sniper;

    static readonly Mesh Rotor = Mesh(m => m
        .Cylinder(Slate, new(0, -0.08f, 0), new(0.2f, 0.26f, 0.2f), segments: 6)
        .Round(2, () => m.Block(Steel, new(0, 0, 0.36f), new(0.18f, 0.05f, 0.6f))));

    static readonly Mesh FlameHull = Mesh(m => m
        .Ball(new Paint(Amber.Light, Glow: 0.15f), Vector3.Zero, new(0.85f, 0.72f, 0.9f), segments: 8)
        .Ball(Paint.Glowing(Hot), new(0, 0.1f, 0.38f), new(0.36f, 0.22f, 0.2f), segments: 6)
        .Cylinder(Slate, new(0, -0.3f, 0.45f), new(0.24f, 0.6f, 0.24f), Forwards, segments: 6)
        .Cylinder(Steel, new(0, -0.3f, 0.76f), new(0.38f, 0.18f, 0.38f), Forwards, segments: 6));

    static readonly Mesh SniperHull = Mesh(m => m
        .Cone(new Paint(Lime.Light, Glow: 0.15f), new(0, 0, 0.1f), new(0.85f, 1.2f, 0.55f), Forwards, segments: 4, faceted: true)
        .Ball(Paint.Glowing(White), new(0, 0.16f, 0.2f), new(0.32f), segments: 6)
        .Cylinder(Slate, new(0, -0.32f, 0.6f), new(0.16f, 1.3f, 0.16f), Forwards, segments: 5)
        .Cylinder(Lime.Main, new(0, -0.32f, 1.2f), new(0.26f, 0.22f, 0.26f), Forwards, segments: 5));

    static readonly Mesh AmberTanks = Tanks(Amber), LimeTanks = Tanks(Lime);

    static readonly Mesh Dragon = Mesh(m => m
        .Ball(Amber.Main, new(0, 0, 0.1f), new(0.7f, 0.5f, 1.3f), segments: 8)
        .Cone(Amber.Main, new(0, 0, -1.15f), new(0.42f, 1.6f, 0.3f), -Forwards, segments: 6)
        .Extrude(PilotLight, new(0, 0, -1.95f), [new(0, 0.35f), new(0.38f, -0.1f), new(0, -0.45f), new(-0.38f, -0.1f)], 0.1f, Forwards)
        .Cylinder(PilotLight, new(0, 0.05f, 0.85f), new(0.3f, 0.6f, 0.3f), Forwards, segments: 6)
        .Ball(Amber.Main, new(0, 0.1f, 1.25f), new(0.56f, 0.4f, 0.7f), segments: 6)
        .Mirrored(() => m
            .Cone(Ivory, new(0.24f, 0.28f, 0.95f), new(0.14f, 0.6f, 0.14f), new(-70, -20, 0), segments: 4)
            .Ball(Paint.Glowing(Hot), new(0.17f, 0.24f, 1.36f), new(0.14f), segments: 5)));

    /// <summary>Webbed between long fingers.</summary>
    static readonly Vector2[] BatWing =
    [
        new(0.1f, 0.4f), new(0.85f, 0.85f), new(2.1f, 0.25f), new(1.55f, 0.05f), new(1.6f, -0.65f), new(1.05f, -0.25f), new(0.85f, -0.95f),
        new(0.5f, -0.4f), new(0.1f, -0.5f),
    ];

    static readonly Mesh Falcon = Mesh(m => m
        .Cone(Lime.Main, new(0, 0, 0.55f), new(0.6f, 1.3f, 0.5f), Forwards, segments: 6)
        .Cone(Lime.Main, new(0, 0, -0.5f), new(0.6f, 0.9f, 0.5f), -Forwards, segments: 6)
        .Extrude(Lime.Deep, new(0, 0, -0.9f), [new(0, 0.5f), new(0.5f, -0.5f), new(0, -0.25f), new(-0.5f, -0.5f)], 0.08f, Forwards)
        .Ball(Paint.Glowing(White), new(0, 0.22f, 0.45f), new(0.34f), segments: 6)
        .Cylinder(Slate, new(0, -0.32f, 1), new(0.18f, 2.2f, 0.18f), Forwards, segments: 5)
        .Cylinder(Lime.Main, new(0, -0.32f, 2), new(0.32f, 0.3f, 0.32f), Forwards, segments: 5));

    /// <summary>Narrow and swept back.</summary>
    static readonly Vector2[] Pinion =
        [new(0.1f, 0.45f), new(0.85f, 0.65f), new(1.5f, 0.1f), new(2.2f, -1.15f), new(1.2f, -0.35f), new(0.1f, -0.2f)];

    static readonly AnimationGraph Hovering = new(AnimationClip.Loop("Hover", 0.9f)
        .Turn("Rotor", Beat.Roll, y: 1080).Squash("Hull", Beat.Swell, 0.06f)
        .Turn("Left", Beat.Sway, z: -22).Turn("Right", Beat.Sway, z: 22));

    /// <summary>
    /// White-hot between two blues and never orange, as enemies' fire is, and sheer at its end: whom it burns must stay in sight.
    /// </summary>
    static readonly Gradient Burning = Gradient.Through(
        (0, Colour.Hex(PilotLight)), (0.15f, Colour.Hex(White)), (0.35f, Colour.Hex(Hot)), (0.65f, Colour.Hex(Yellow, 0.85f)),
        (1, Colour.Hex(0x6FB8FF, 0.25f)));

    static readonly Template Rifle = Turrets.Gun(Turrets.Bolt(Lime), Lime, "shot-rifle", pitch: 1.3f), Torch = new(Burner);

    static readonly Beast Fiery = new(Dragon, Amber with { Deep = PilotLight }, BatWing), Keen = new(Falcon, Lime, Pinion);

    public static SceneObject Flame() => Build("FlameDrone", Amber, FlameHull, AmberTanks, Fiery, Torch, barrel: 0.85f);
    public static SceneObject Sniper() => Build("SniperDrone", Lime, SniperHull, LimeTanks, Keen, Rifle, barrel: 1.3f);

    static SceneObject Build(string name, WeaponStyle style, Mesh hull, Mesh tanks, Beast beast, Template gun, float barrel)
    {
        var body = Objects.New("Body").At(0, Height).Scaled(Size).With(new Animator { Graph = Hovering }).Holding(
            Part("Hull", hull, Allied).UntilEvolved(),
            Part("Rotor", Rotor, AlliedTrim).At(0, 0.52f).UntilEvolved(),
            Part("Tanks", tanks, AlliedTrim).UntilEvolved(from: 2),
            Part("MoreTanks", tanks, AlliedTrim).At(0, 0.2f, -0.35f).Scaled(0.7f).UntilEvolved(from: 4),
            beast.Build().WhenEvolved(),
            Objects.New("Muzzle").At(0, -GunDrop, barrel));
        return AllyBody.Build(name, gun, Objects.New("Model").Holding(body)).Guarding().Growing(style, body, sizeStep: 0.03f);
    }

    static Mesh Tanks(WeaponStyle style) => Mesh(m => m.Mirrored(() => m
        .Cylinder(Slate, new(0.52f, -0.08f, -0.12f), new(0.32f, 0.66f, 0.32f), Forwards, segments: 6)
        .Cone(Paint.Glowing(style.Main), new(0.52f, -0.08f, -0.62f), new(0.26f, 0.36f, 0.26f), -Forwards, segments: 5)));

    /// <summary>What a drone evolves into: a body with two wings that beat.</summary>
    sealed class Beast(Mesh body, WeaponStyle style, Vector2[] wing)
    {
        /// <summary>Corners of a wing that lie farther out than this carry a finger, in the body's darker colour.</summary>
        const float FingerLength = 1.2f;

        readonly Mesh right = Wing(style, wing, side: 1), left = Wing(style, wing, side: -1);

        /// <summary>No wider than the robot.</summary>
        public SceneObject Build() => Part("Beast", body, Allied).Scaled(0.57f).Holding(Part("Right", right, Allied), Part("Left", left, Allied));

        static Mesh Wing(WeaponStyle style, Vector2[] outline, int side)
        {
            Vector2[] rim = [.. outline.Select(point => point with { X = side * point.X })];
            return Mesh(m =>
            {
                m.Extrude(new Paint(style.Light, Glow: 0.15f), new(0, 0.1f, 0), rim, 0.09f, Forwards);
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
        var nozzle = Layered("Flame", flame).At(0, Height - GunDrop, 0.6f);
        var torch = Objects.New("Torch").Holding(nozzle);
        return torch
            .With(new MeleeWeapon
            {
                TargetLayers = GameLayers.Prey, ActiveTime = 0.05f, AreaOffset = new(0, 0.5f, 0.5f),
                ShotFeedback = torch.Playing(Sound("fire", volume: 0.3f), SpotParts.Plays(nozzle)),
            })
            .With(new MeleeFlameParticlesScaler { Particles = flame, LenghtFactor = 2.7f, ParticleScaleMult = 0.11f });
    }
}
