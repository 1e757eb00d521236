namespace Screens;

/// <summary>Goes off above and beside the robot, and beside what a boss has left, once a battle is won.</summary>
static class Fireworks
{
    /// <summary>Half the edge of the cube in which they burst, and the distance of its middle from the camera.</summary>
    const float Reach = 9, Distance = 18;

    /// <summary>That middle in the picture, from 0 at its foot to 1.</summary>
    const float Level = 0.75f;

    /// <summary>How large a burst gets, and whatever it must not cover.</summary>
    const float BurstRadius = 4, ThingRadius = 1.8f;

    const int MostDraws = 60;

    /// <summary>Seconds from one to the next; the last is over before the battle is left.</summary>
    const float Pause = 0.14f;

    /// <summary>Sparks begin small: all in one place, they would be a ball of light.</summary>
    static readonly Curve Opens = Curve.Linear((0, 0.2f), (0.2f, 1), (0.6f, 0.8f), (1, 0));

    static readonly Template[] Bursts =
    [
        new(() => Burst(0xFFD23A)), new(() => Burst(0xFF5C9A)), new(() => Burst(0x5CE1FF)), new(() => Burst(0x9CF56A)),
    ];

    public static FeedbackPlayer Build(int rockets = 10) => Objects.New("Fireworks")
        .Holding([.. Enumerable.Range(0, rockets).Select(Rocket)])
        .Playing([.. Enumerable.Range(0, rockets).SelectMany(Start)]);

    static SceneObject Rocket(int number)
    {
        var rocket = Objects.New("Rocket").With(new RandomPositionSetter { Radius = Reach });
        var pool = rocket.Add(new SimplePool { Builder = Bursts[number % Bursts.Length], Size = 1 });
        return rocket.With(new PoolableObjectSpawner { Pooler = pool, SpawnPoint = rocket.Transform });
    }

    static Feedback[] Start(int number) =>
    [
        new InvokeFeedback(player => Launch(player, number)) { Delay = number * Pause },
        new SoundFeedback("sounds/pop") { Delay = number * Pause },
    ];

    static void Launch(FeedbackPlayer sky, int number)
    {
        if (Camera.Main is not { } eye) return;
        sky.Transform.Position = eye.ViewportToWorld(new(0.5f, Level, Distance));
        sky.Transform.Rotation = eye.Transform.Rotation;

        var rocket = sky.Object.Children[number];
        Vector3[] things = [.. Keepsakes.Places, .. LevelManager.Player is { } robot ? [robot.Transform.Position] : Array.Empty<Vector3>()];
        for (int draws = 0; draws == 0 || draws < MostDraws && !IsClear(eye, rocket.Transform.Position, things); draws++)
            rocket.Require<RandomPositionSetter>().SetRandomPosition();
        rocket.Require<PoolableObjectSpawner>().SpawnPoolableObject();
    }

    /// <summary>It bursts within the picture, above the ground, and covers none of them.</summary>
    static bool IsClear(Camera eye, Vector3 burst, Vector3[] things)
    {
        if (burst.Y < BurstRadius / 2 || eye.WorldToViewport(burst) is not { X: > 0.08f and < 0.92f, Y: > 0.1f and < 0.92f }) return false;
        var (way, size) = Seen(burst, BurstRadius);
        return things.All(thing => Seen(thing + Vector3.Up * ThingRadius, ThingRadius) is var (other, breadth)
            && Vector3.Distance(way, other) > size + breadth);

        (Vector3 Way, float Size) Seen(Vector3 place, float radius)
        {
            var way = place - eye.Transform.Position;
            return (way.Normalized, radius / way.Length());
        }
    }

    static SceneObject Burst(uint colour)
    {
        var hue = Colour.Hex(colour);
        return Sprays.Layered("Firework",
            new ParticleEffect
            {
                Look = ParticleLook.Spark, BurstCount = 48, StartSpeed = (10, 12), Drag = 2.2f, Gravity = 3, Stretch = 0.16f,
                StartSize = (0.16f, 0.22f), Life = (0.7f, 0.95f), SizeOverLife = Opens, PlaysWhenActivated = true,
                ColourOverLife = Gradient.Through((0, hue), (0.75f, hue), (1, hue.WithAlpha(0))),
            },
            Sprays.Star(2.2f, 0.2f, colour)).With(new PooledObject { Lifetime = 1.5f });
    }
}
