namespace Harness;

/// <summary>How well a <see cref="Pilot"/> plays. Whatever is not set is as a machine would have it.</summary>
public sealed record Skill
{
    /// <summary>The battles after which a newcomer has become a practised player.</summary>
    const float BattlesToLearn = 24;

    /// <summary>Sees the whole field and never errs, but takes the first card and leaves the robot's skill alone.</summary>
    public static Skill Machine { get; } = new();

    public static Skill Newcomer => After(battles: 0);
    public static Skill Practised => After(BattlesToLearn);

    /// <summary>A practised player who runs round the crowd, but heeds neither shots nor red ground.</summary>
    public static Skill Heedless => Practised with { Alertness = 0 };

    /// <summary>Has eight directions, sees only the screen, and moves the hand one decision after the eye.</summary>
    public bool IsHuman { get; init; }
    /// <summary>Frames between two decisions.</summary>
    public int Reaction { get; init; } = 10;
    /// <summary>How often a second the mind wanders, and the hand stays as it is or lets go.</summary>
    public float Lapses { get; init; }
    /// <summary>What a step towards a pickup is worth, where an enemy at arm's length costs 1.</summary>
    public float Greed { get; init; } = 0.03f;
    /// <summary>The share of the enemies' shots and warnings that are noticed.</summary>
    public float Alertness { get; init; } = 1;
    /// <summary>The distance from which a boss frightens.</summary>
    public float BossBerth { get; init; } = 6;
    /// <summary>How often a second the key of the robot's skill is tried.</summary>
    public float SkillPresses { get; init; }
    /// <summary>The share of the cards that are chosen with a plan; a human takes the others at random.</summary>
    public float Planning { get; init; }

    /// <summary>Whether one shot or warning is noticed at this glance.</summary>
    public bool Notices() => Alertness >= 1 || Rand.Value < Alertness;

    /// <summary>A person at the keyboard, who learns most in the first few battles.</summary>
    public static Skill After(float battles)
    {
        float learnt = Maths.Clamp01(MathF.Log(1 + battles / 2, 1 + BattlesToLearn / 2));
        return new()
        {
            IsHuman = true,
            Reaction = Maths.RoundToInt(Maths.Lerp(20, 11, learnt)),
            Lapses = Maths.Lerp(0.25f, 0.05f, learnt),
            Greed = Maths.Lerp(0.12f, 0.06f, learnt),
            Alertness = Maths.Lerp(0.4f, 0.9f, learnt),
            BossBerth = 5,
            SkillPresses = Maths.Lerp(0.03f, 0.4f, learnt),
            Planning = learnt,
        };
    }
}
