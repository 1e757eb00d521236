using Game;
using static Content.Feedbacks;
using static Content.Rig;
using static Content.SpotParts;
using static Content.Sprays;

namespace Content;

/// <summary>Spots that stay and hurt at a beat. Give them an area with an interval.</summary>
static class Fields
{
    static readonly WeaponStyle Void = WeaponStyle.Vacuum, Sun = WeaponStyle.Aura;

    static readonly Mesh Whirl = Mesh(m => m
        .Round(3, () => m.Extrude(Paint.Glowing(Void.Main, 0.2f), new(0, 0.03f, 0), SpiralArm(0.05f), 0.004f, Forwards))
        .In(Vector3.Zero, new(0, 60, 0), () => m
            .Round(3, () => m.Extrude(Paint.Plain(Void.Deep), new(0, 0.02f, 0), SpiralArm(0.11f), 0.004f, Forwards)))
        .Disc(Paint.Plain(0x161A2E), new(0, 0.045f, 0), new(0.42f))
        .Torus(Paint.Glowing(Void.Main), new(0, 0.05f, 0), new(0.46f, 0.04f, 0.46f), sides: 4));

    static readonly Mesh Hoop = Mesh(m => m
        .Torus(Paint.Glowing(Livery.Edge, 0.3f), new(0, 0.03f, 0), new(2.04f, 0.035f, 2.04f), segments: 40, sides: 4));

    /// <summary>Rings that widen upwards, each a little off the axis, so that the funnel wobbles as it turns.</summary>
    static readonly Mesh Funnel = Mesh(m =>
    {
        for (int ring = 1; ring <= 3; ring++)
        {
            float width = 0.3f + 0.22f * ring;
            var centre = Vector3.FromYaw(120 * ring) * 0.05f + Vector3.Up * (0.2f * ring);
            m.Torus(Paint.Glowing(ring == 2 ? Void.Pale : Void.Main), centre, new(width, 0.035f, width), segments: 14, sides: 3);
        }
    });

    static readonly Mesh BlackHole = Mesh(m => m
        .Ball(0x0C0A1E, new(0, 0.24f, 0), new(0.4f), segments: 14)
        .Torus(Livery.Edge, new(0, 0.24f, 0), new(0.62f, 0.04f, 0.62f), new(14, 0, 0), sides: 3));

    /// <summary>One of sixteen flames that together close a ring. It leans as in a wind, and licks outwards to where it burns.</summary>
    static readonly Vector2[] Tongue =
    [
        new(0, 0.82f), new(-0.165f, 0.82f), new(-0.175f, 0.88f), new(-0.09f, 0.92f), new(-0.02f, 0.98f), new(0.12f, 1.12f),
        new(0.1f, 0.98f), new(0.12f, 0.91f), new(0.175f, 0.88f), new(0.165f, 0.82f),
    ];

    static readonly Mesh Fire = Blazing(0xF8B000, 1), FireHeart = Blazing(0xFFF6B0, 0.92f);

    /// <summary>
    /// As a child draws the sun: tongues round a disc, whose tips tell how far it burns. They are gold, for orange is the enemies'.
    /// </summary>
    static readonly Mesh Rays = Mesh(m => m.Round(10, () => m
        .Sheet(Paint.Glowing(0xF8B000, 0.3f), [new(-0.21f, 0.63f), new(0, 1.06f), new(0.21f, 0.63f)])
        .In(new(0, 0.002f, 0), Vector3.Zero, () => m
            .Sheet(Paint.Glowing(0xFFF6B0, 0.3f), [new(-0.16f, 0.63f), new(0, 0.96f), new(0.16f, 0.63f)]))));

    static readonly Mesh Puddle = Mesh(m =>
    {
        Blot(m, Paint.Plain(Soot), height: 0, scale: 1);
        Blot(m, Paint.Glowing(0xE8B030, 0.2f), height: 0.008f, scale: 0.85f);
        Blot(m, Paint.Glowing(0xFFE680, 0.3f), height: 0.016f, scale: 0.52f);
    });

    static readonly Material Thin = Livery.Sheer(0.6f), Faint = Livery.Sheer(0.35f), Veiled = Livery.Sheer(0.7f), Deep = Livery.Sheer(0.97f);
    static readonly AnimationGraph Sucking = Turning(0.8f), Radiating = Turning(5);
    static readonly Curve Closes = Curve.Linear((0, 1), (1, 0.15f));

    /// <summary>A whirl round a black hole, into which the air streams.</summary>
    public static SceneObject Vacuum()
    {
        var draught = new ParticleEffect
        {
            Look = ParticleLook.Spark, Shape = EmitterShape.Ring, Radius = 1.1f, StartSpeed = -2.2f, Life = 0.42f, StartSize = 0.035f,
            Stretch = 0.09f, LocalSpace = true, SizeOverLife = Billows, ColourOverLife = Hues(White),
        };
        var rubble = new ParticleEffect
        {
            Look = ParticleLook.Chunk, Shape = EmitterShape.Ring, Radius = 0.9f, StartSpeed = -1.1f, Lift = 0.4f, Life = 0.7f,
            StartSize = (0.06f, 0.1f), Spin = 500, LocalSpace = true, SizeOverLife = Billows, Colour = Void.Light,
        };
        var look = Objects.New("Look").With(new Animator { Graph = Sucking }).Holding(
            Mark(Void.Deep, inside: 0.3f, alpha: 0.6f),
            Part("Rotor", Whirl, Thin),
            Layered("Draught", draught.Steady(35)).At(0, 0.2f));
        look.Find("Rotor")!.Holding(
            Layered("Rubble", rubble.Steady(9)).At(0, 0.1f).FromStage(2),
            Part("Funnel", Funnel, Thin).At(0, 0.15f).UntilEvolved(),
            Part("TallFunnel", Funnel, Faint).At(0, 0.6f).Scaled(1.5f, 1, 1.5f).UntilEvolved(from: 4),
            Part("BlackHole", BlackHole, Deep).WhenEvolved(),
            Part("Horizon", Hoop, Thin).WhenEvolved());
        return Field("Vacuum", look, "vacuum", Wave(2.1f, 0.3f, Void.Pale, Closes)).Growing(Void).With(new FadesNearRobot());
    }

    /// <summary>A ring of flames round the robot, which thickens as it grows; evolved, a sun with the robot at its heart.</summary>
    public static SceneObject Aura()
    {
        var look = Objects.New("Look").With(new Animator { Graph = Radiating }).Holding(
            Objects.New("Rotor").Holding(
                Part("Fire", Fire, Veiled).UntilEvolved(),
                Part("Heart", FireHeart, Veiled).At(0, 0.004f).UntilEvolved(),
                Part("Tips", Fire, Veiled).At(0, -0.004f).Turned(0, 11, 0).Scaled(1.05f).UntilEvolved(from: 3),
                Part("Rays", Rays, Veiled).WhenEvolved(),
                Mark(Livery.Edge, inside: 0.12f).Scaled(0.62f).WhenEvolved()),
            Part("Hoop", Hoop, Thin).UntilEvolved(),
            Layered("Flames", Flames(1, size: (0.04f, 0.07f), lift: (0.3f, 0.6f), Sun.Main, Sun.Deep).Steady(40)).UntilEvolved());
        return Field("Aura", look, "aura", Wave(2, 0.25f, Livery.Edge)).With(new StaysWithRobot()).Growing(Sun);
    }

    /// <summary>A puddle of burning oil, in the player's yellow: it is safe to cross.</summary>
    public static SceneObject FirePool()
    {
        var smoke = Haze(0, size: (0.15f, 0.28f), speed: (0.5f, 2.5f), lift: (5, 8), life: (0.5f, 0.8f));
        var look = Objects.New("Look").Holding(
            Part("Puddle", Puddle),
            Layered("Flames",
                Flames(0.62f, size: (0.18f, 0.3f), lift: (1.5f, 2.4f), White, Hot, Yellow).Steady(20),
                Flames(0.25f, size: (0.22f, 0.36f), lift: (2.2f, 3.2f), White, White, Yellow).Steady(10),
                smoke.Steady(4)));
        return Field("FirePool", look, "fire-pool");
    }

    static SceneObject Field(string name, SceneObject look, string sound, ParticleEffect? pulse = null)
    {
        var spot = new DamageSpot();
        var field = Spot(name, spot, look);
        spot.EnableFeedback = field.Playing(Grows(look), Sound(sound));
        spot.DisableFeedback = field.Playing(Dwindles(look));
        if (pulse is null) return field;

        look.Holding(Layered("Pulse", pulse.Carried()).At(0, 0.06f).As(out var beat));
        spot.OnStartFeedback = field.Playing(Plays(beat));
        return field;
    }

    /// <summary>From the centre to the rim, pointed at both ends.</summary>
    static Vector2[] SpiralArm(float halfWidth)
    {
        const int Steps = 12;
        const float Winding = -190;

        return [.. Enumerable.Range(0, Steps).Select(i => Edge(i, 1)), .. Enumerable.Range(0, Steps).Select(i => Edge(Steps - i, -1))];

        Vector2 Edge(int step, int side)
        {
            float along = (float)step / Steps;
            return Vector3.FromYaw(Winding * along).XZ * (0.16f + 0.8f * along + side * halfWidth * MathF.Sin(along * MathF.PI));
        }
    }

    static Mesh Blazing(uint colour, float reach) => Mesh(m => m
        .Round(16, () => m.Sheet(Paint.Glowing(colour, 0.3f), Tongue.Select(point => point * new Vector2(1, reach)))));

    static void Blot(MeshBuilder mesh, Paint paint, float height, float scale)
    {
        (float Yaw, float Size)[] lobes = [(10, 0.9f), (85, 0.65f), (150, 1), (225, 0.7f), (295, 0.85f)];
        mesh.Disc(paint, Vector3.Up * height, new(1.6f * scale));
        foreach (var (yaw, size) in lobes)
        {
            var centre = Vector3.FromYaw(yaw) * (0.58f * MathF.Sqrt(scale)) + Vector3.Up * height;
            mesh.Disc(paint, centre, new(size * scale * scale), segments: 12);
        }
    }
}
