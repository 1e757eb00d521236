namespace Screens;

/// <summary>Goes off all round the robot once a battle is won.</summary>
static class Fireworks
{
    /// <summary>Half the edge of the cube in which they burst. It stands on the ground.</summary>
    const float Reach = 7;

    /// <summary>Seconds from one to the next; the last is over before the battle is left.</summary>
    const float Pause = 0.14f;

    static readonly Template[] Bursts =
    [
        new(() => Burst(0xFFD23A)), new(() => Burst(0xFF5C9A)), new(() => Burst(0x5CE1FF)), new(() => Burst(0x9CF56A)),
    ];

    public static FeedbackPlayer Build(int rockets = 10) => Objects.New("Fireworks")
        .Holding([.. Enumerable.Range(0, rockets).Select(Rocket)])
        .Playing([new InvokeFeedback(RiseAboveRobot), .. Enumerable.Range(0, rockets).SelectMany(Start)]);

    static SceneObject Rocket(int number)
    {
        var rocket = Objects.New("Rocket").With(new RandomPositionSetter { Radius = Reach });
        var pool = rocket.Add(new SimplePool { Builder = Bursts[number % Bursts.Length], Size = 1 });
        return rocket.With(new PoolableObjectSpawner { Pooler = pool, SpawnPoint = rocket.Transform });
    }

    static Feedback[] Start(int number) =>
    [
        new InvokeFeedback(player => Launch(player.Object.Children[number])) { Delay = number * Pause },
        new SoundFeedback("sounds/pop") { Delay = number * Pause },
    ];

    static void RiseAboveRobot(FeedbackPlayer player)
    {
        if (LevelManager.Player is { } robot) player.Transform.Position = robot.Transform.Position + Vector3.Up * Reach;
    }

    static void Launch(SceneObject rocket)
    {
        rocket.Require<RandomPositionSetter>().SetRandomPosition();
        rocket.Require<PoolableObjectSpawner>().SpawnPoolableObject();
    }

    static SceneObject Burst(uint colour)
    {
        var hue = Colour.Hex(colour);
        return Sprays.Layered("Firework",
            new ParticleEffect
            {
                Look = ParticleLook.Spark, BurstCount = 64, StartSpeed = (10, 12), Drag = 2.2f, Gravity = 3, Stretch = 0.16f,
                StartSize = (0.16f, 0.22f), Life = (0.7f, 0.95f), SizeOverLife = Sprays.Shrinks, PlaysWhenActivated = true,
                ColourOverLife = Gradient.Through((0, Colour.White), (0.2f, hue), (0.75f, hue), (1, hue.WithAlpha(0))),
            },
            Sprays.Flash(5, 0.35f, colour),
            Sprays.Star(2.6f, 0.2f, Sprays.White)).With(new PooledObject { Lifetime = 1.5f });
    }
}
