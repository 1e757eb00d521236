/*
 * Builds a pooled root and runs it through one timeline: 0.85 s of warning, 0.6 s of standing
 * thorns, 0.2 s of sinking. The animation, the filling mark and the pooled lifetime take their
 * times from the same constants, while the script counts its own age to switch the damage on and
 * off. Change the constants and not the single users, or sight and harm drift apart.
 */
using ActionKit;
using Game;
using static Content.Feedbacks;
using static Content.Rig;

namespace Content;

/// <summary>One of a treant's roots: a mark on the ground, then thorns that stand there for a moment and sink again.</summary>
sealed class TreantRoot : Script
{
    /// <summary>Seconds of the mark alone, of the standing thorns, and of their sinking.</summary>
    public const float Warning = 0.85f, Stands = 0.6f, Sinks = 0.2f;

    const float Radius = 1.4f, Life = Warning + Stands + Sinks;

    static readonly Mesh Thorns = Mesh(m => m
        .Cone(TreantModel.Bark, new(0, 0.95f, 0), new(0.7f, 1.9f, 0.7f), segments: 4, faceted: true)
        .Round(4, () => m.In(new(0, 0, 0.5f), new(26, 0, 0), () => m
            .Cone(TreantModel.Bark, new(0, 0.55f, 0), new(0.48f, 1.2f, 0.48f), segments: 3, faceted: true)
            .Cone(Paint.Glowing(0xFF5224), new(0, 1.02f, 0), new(0.22f, 0.46f, 0.22f), segments: 3))));

    /// <summary>
    /// Over a life of 1.65 s the tips peep out at about 0.78 s, overshoot to 1.15 at 0.88 s, just
    /// after the harm begins, settle to 1 by 1.45 s and then sink.
    /// </summary>
    static readonly Beat Risen =
        Beat.Keys((0, 0), (Warning / Life - 0.04f, 0.15f), (Warning / Life + 0.02f, 1.15f), (1 - Sinks / Life, 1), (1, 0));

    /// <summary>
    /// Grow takes the difference from full size, hence the -1: a Risen of 0 gives -1, which is no
    /// thorns at all.
    /// </summary>
    static readonly AnimationGraph Rising = new(AnimationClip.Once("Rise", Life).BlendedIn(0.001f)
        .Grow("Thorns", t => new(Risen.At(t) - 1)).Turn("Thorns", Risen, y: 70));

    public static readonly Template Template = new(() =>
    {
        var root = Objects.New("Root").Holding(Part("Thorns", Thorns)).With(Warnings.Mark(MarkShape.Circle, Radius));
        // A second mark that starts at radius 0 and reaches the rim of the first just as the
        // warning ends.
        var filling = root.Add(Warnings.Mark(MarkShape.Circle, 0));
        // These 0.8 s outlast the 0.6 s in which the thorns can hurt, so one root bites once.
        Warnings.Harm(root, Radius, push: 0).InvincibilityDuration = Stands + Sinks;
        return root
            .With(new CircularIndicatorDecal { CircleRegion = filling, MaxSize = Radius, TimeToFill = Warning })
            .With(new Animator { Graph = Rising })
            .With(new PooledObject { Lifetime = Life })
            .With(new Projectile { Speed = 0 }).With(new FallsWithOwner())
            .With(new FeedbackPlayer(Sound("root-burst"), Burst(BattleEffects.Puff, Colour.Hex(0x9A7550, 0.8f), height: 0.2f)))
            .With(new TreantRoot());
    });

    float age;

    TouchDamage Harm => field ??= Require<TouchDamage>();

    /// <summary>
    /// A pooled root comes back with the age and the harm of its last use, so both are reset here.
    /// </summary>
    protected override void OnActivated()
    {
        age = 0;
        Harm.Enabled = false;
    }

    protected override void OnFrame(float dt)
    {
        age += dt;
        bool stands = age is >= Warning and < Warning + Stands;
        // Must come before Harm.Enabled is set: the old value tells the first standing frame from
        // the later ones, so the burst plays once.
        if (stands && !Harm.Enabled) Require<FeedbackPlayer>().Play();
        Harm.Enabled = stands;
    }
}
