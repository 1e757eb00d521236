/*
 * Builds two lasting damage spots, a vacuum and a pool of fire. Each builder makes a "Look" from
 * meshes and steady sprays and hands it to Field, which wraps it with SpotParts.Spot and sets the
 * feedbacks for its start, its end and, given a pulse, its beat. Spot scales the look's parent,
 * "Reach", to the radius in the spot's record, so shapes here are drawn for a radius of about 1.
 */
using Game;
using static Content.Feedbacks;
using static Content.Rig;
using static Content.SpotParts;
using static Content.Sprays;

namespace Content;

/// <summary>Spots that stay and hurt at a beat. Give them an area with an interval.</summary>
static class Fields
{
    /// <summary>
    /// Must stay above the meshes: static fields are set in the order of the text, and their
    /// builders read its colours.
    /// </summary>
    static readonly WeaponStyle Void = WeaponStyle.Vacuum;

    /// <summary>
    /// The broad dark arms are turned by 60 degrees, half the 120 between two arms, and so fill the
    /// gaps between the bright ones.
    /// </summary>
    static readonly Mesh Whirl = Mesh(m => m
        .Round(3, () => m.Extrude(Paint.Glowing(Void.Main, 0.2f), new(0, 0.03f, 0), SpiralArm(0.05f), 0.004f, Forwards))
        .In(Vector3.Zero, new(0, 60, 0), () => m
            .Round(3, () => m.Extrude(Paint.Plain(Void.Deep), new(0, 0.02f, 0), SpiralArm(0.11f), 0.004f, Forwards)))
        .Disc(Paint.Plain(0x161A2E), new(0, 0.045f, 0), new(0.42f))
        .Torus(Paint.Glowing(Void.Main), new(0, 0.05f, 0), new(0.46f, 0.04f, 0.46f), sides: 4));

    /// <summary>A thin line round all that a field reaches.</summary>
    public static readonly Mesh Hoop = Mesh(m => m
        .Torus(Paint.Glowing(Livery.Edge, 0.3f), new(0, 0.03f, 0), new(2.04f, 0.035f, 2.04f), segments: 40, sides: 4));

    /// <summary>Rings that widen upwards, each a little off the axis, so that the funnel wobbles as it turns.</summary>
    static readonly Mesh Funnel = Mesh(m =>
    {
        for (int ring = 1; ring <= 3; ring++)
        {
            // Ring 1 is 0.52 wide at height 0.2, ring 3 is 0.96 wide at height 0.6.
            float width = 0.3f + 0.22f * ring;
            var centre = Vector3.FromYaw(120 * ring) * 0.05f + Vector3.Up * (0.2f * ring);
            m.Torus(Paint.Glowing(ring == 2 ? Void.Pale : Void.Main), centre, new(width, 0.035f, width), segments: 14, sides: 3);
        }
    });

    static readonly Mesh BlackHole = Mesh(m => m
        .Ball(0x0C0A1E, new(0, 0.24f, 0), new(0.4f), segments: 14)
        .Torus(Livery.Edge, new(0, 0.24f, 0), new(0.62f, 0.04f, 0.62f), new(14, 0, 0), sides: 3));

    static readonly Mesh Puddle = Mesh(m =>
    {
        // Each coat lies 0.008 above the last, so that the smaller one shows on top and no two
        // share a plane.
        Blot(m, Paint.Plain(Soot), height: 0, scale: 1);
        Blot(m, Paint.Glowing(0xE8B030, 0.2f), height: 0.008f, scale: 0.85f);
        Blot(m, Paint.Glowing(0xFFE680, 0.3f), height: 0.016f, scale: 0.52f);
    });

    /// <summary>What glows as it falls into the black hole.</summary>
    static readonly Mesh Accretion = Mesh(m => m.Glow(Void.Main, clear: 0.75f, full: 0.2f, strength: 1));

    static readonly Material Thin = Livery.Sheer(0.6f), Faint = Livery.Sheer(0.35f), Deep = Livery.Sheer(0.97f);
    static readonly AnimationGraph Sucking = Turning(0.8f);
    /// <summary>
    /// As the growth of a Wave, in place of Spreads, it makes the ring close in: from 2.1 wide to
    /// about 0.32.
    /// </summary>
    static readonly Curve Closes = Curve.Linear((0, 1), (1, 0.15f));

    /// <summary>A whirl round a black hole, into which the air streams.</summary>
    public static SceneObject Vacuum()
    {
        // The negative speed sends the sparks inwards. In 0.42 seconds at 2.2 they cover 0.92 of
        // the radius of 1.1 and die just short of the centre; a longer life would carry them out
        // on the far side.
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
        // The graph from Turning moves the child called "Rotor", so the whirl must keep that name,
        // and whatever is to turn with it must hang here. The tall funnel's lowest ring, at 0.8,
        // carries on from the top of the other at 0.75.
        look.Find("Rotor")!.Holding(
            Layered("Rubble", rubble.Steady(9)).At(0, 0.1f).FromStage(2),
            Part("Funnel", Funnel, Thin).At(0, 0.15f).UntilEvolved(),
            Part("TallFunnel", Funnel, Faint).At(0, 0.6f).Scaled(1.5f, 1, 1.5f).UntilEvolved(from: 4),
            Part("Accretion", Accretion, Deep).At(0, 0.024f).WhenEvolved(),
            Part("BlackHole", BlackHole, Deep).WhenEvolved(),
            Part("Horizon", Hoop, Thin).WhenEvolved());
        return Field("Vacuum", look, "vacuum", Wave(2.1f, 0.3f, Void.Pale, Closes)).Growing(Void).With(new FadesNearRobot());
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

    public static SceneObject Field(string name, SceneObject look, string sound, ParticleEffect? pulse = null)
    {
        var spot = new DamageSpot();
        var field = Spot(name, spot, look);
        // These scale the look and not its parent "Reach", so the growth from 0 to 1 multiplies
        // with the record's radius instead of overwriting it.
        spot.EnableFeedback = field.Playing(Grows(look), Sound(sound));
        spot.DisableFeedback = field.Playing(Dwindles(look));
        if (pulse is null) return field;

        look.Holding(Layered("Pulse", pulse.Carried()).As(out var beat));
        spot.OnStartFeedback = field.Playing(Plays(beat));
        return field;
    }

    /// <summary>From the centre to the rim, pointed at both ends.</summary>
    static Vector2[] SpiralArm(float halfWidth)
    {
        const int Steps = 12;
        const float Winding = -190;

        // Runs out along one edge through steps 0 to 11 and back along the other through 12 to 1.
        // Root and tip thus come once each, which gives a closed outline of 24 different points.
        return [.. Enumerable.Range(0, Steps).Select(i => Edge(i, 1)), .. Enumerable.Range(0, Steps).Select(i => Edge(Steps - i, -1))];

        Vector2 Edge(int step, int side)
        {
            float along = (float)step / Steps;
            // The sine is 0 at both ends, which makes the points. Halfway, a half width of 0.05
            // gives radii of 0.61 and 0.51 at the same yaw of -95 degrees.
            return Vector3.FromYaw(Winding * along).XZ * (0.16f + 0.8f * along + side * halfWidth * MathF.Sin(along * MathF.PI));
        }
    }

    static void Blot(MeshBuilder mesh, Paint paint, float height, float scale)
    {
        (float Yaw, float Size)[] lobes = [(10, 0.9f), (85, 0.65f), (150, 1), (225, 0.7f), (295, 0.85f)];
        mesh.Disc(paint, Vector3.Up * height, new(1.6f * scale));
        foreach (var (yaw, size) in lobes)
        {
            // Lobes move in by the root of the scale but shrink by its square, so a small blot is
            // no mere copy of a large one. At 0.52 the disc is 0.83 wide, and the largest lobe,
            // 0.27 wide, sits 0.42 out, about on its rim.
            var centre = Vector3.FromYaw(yaw) * (0.58f * MathF.Sqrt(scale)) + Vector3.Up * height;
            mesh.Disc(paint, centre, new(size * scale * scale), segments: 12);
        }
    }
}
