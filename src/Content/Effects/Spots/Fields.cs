using Game;
using static Content.Feedbacks;
using static Content.Rig;
using static Content.SpotParts;
using static Content.Sprays;

namespace Content;

/// <summary>Spots that stay and hurt at a beat. Give them an area with an interval.</summary>
static class Fields
{
    const uint Night = 0x1C2E66, Azure = 0x4C9CFF, Mist = 0xE6F2FF;

    static readonly Mesh Whirl = Mesh(m => m
        .Round(3, () => m.Extrude(Paint.Glowing(Mist, 0.2f), new(0, 0.03f, 0), SpiralArm(0.05f), 0.004f, Forwards))
        .In(Vector3.Zero, new(0, 60, 0), () => m
            .Round(3, () => m.Extrude(Paint.Glowing(Azure, 0.5f), new(0, 0.02f, 0), SpiralArm(0.11f), 0.004f, Forwards)))
        .Disc(Paint.Plain(0x161A2E), new(0, 0.045f, 0), new(0.42f))
        .Torus(Paint.Glowing(Azure), new(0, 0.05f, 0), new(0.46f, 0.04f, 0.46f), sides: 4));

    static readonly Mesh Hoop = Mesh(m => m
        .Torus(Paint.Glowing(Yellow), new(0, 0.03f, 0), new(2.04f, 0.05f, 2.04f), segments: 40, sides: 4));

    static readonly Mesh Puddle = Mesh(m =>
    {
        Blot(m, Paint.Plain(Soot), height: 0, scale: 1);
        Blot(m, Paint.Glowing(0xE8B030, 0.2f), height: 0.008f, scale: 0.85f);
        Blot(m, Paint.Glowing(0xFFE680, 0.3f), height: 0.016f, scale: 0.52f);
    });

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
        var look = Objects.New("Look").With(new Animator { Graph = Sucking }).Holding(
            Mark(Night, inside: 0.42f, alpha: 0.75f),
            Part("Rotor", Whirl, new Material { CastsShadow = false }),
            Layered("Draught", draught.Steady(45)).At(0, 0.2f));
        return Field("Vacuum", look, "vacuum", Wave(2.1f, 0.3f, Mist, Closes));
    }

    /// <summary>A hoop of pale fire round the robot, with three fans turning inside.</summary>
    public static SceneObject Aura()
    {
        var fans = Enumerable.Range(0, 3)
            .Select(i => Mark(Yellow, inside: 0.2f, alpha: 0.6f, angle: 60).Turned(0, 120 * i, 0).Scaled(0.85f));
        var look = Objects.New("Look").With(new Animator { Graph = Radiating }).Holding(
            Mark(Hot, inside: 0.1f),
            Objects.New("Rotor").Holding(fans),
            Part("Hoop", Hoop, new Material { CastsShadow = false }),
            Layered("Flames", Flames(1, size: (0.07f, 0.13f), lift: (0.4f, 0.8f), Hot, Yellow, Orange, Orange).Steady(150)));
        return Field("Aura", look, "aura", Wave(2, 0.25f, Yellow)).With(new StaysWithRobot());
    }

    /// <summary>A puddle of burning oil, in the player's yellow: it is safe to cross.</summary>
    public static SceneObject FirePool()
    {
        var smoke = Haze(0, size: (0.15f, 0.28f), speed: (0.5f, 2.5f), lift: (5, 8), life: (0.5f, 0.8f));
        var look = Objects.New("Look").Holding(
            Part("Puddle", Puddle),
            Layered("Flames",
                Flames(0.62f, size: (0.18f, 0.3f), lift: (1.5f, 2.4f), Hot, Yellow, Orange).Steady(20),
                Flames(0.25f, size: (0.22f, 0.36f), lift: (2.2f, 3.2f), White, Yellow, Orange).Steady(10),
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
