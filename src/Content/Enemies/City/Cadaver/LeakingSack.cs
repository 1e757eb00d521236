using ActionKit;
using Game;
using static Content.Feedbacks;
using static Content.Rig;

namespace Content;

/// <summary>
/// A sack that the cadaver lobs into the robot's way. Where it lands it leaks a pool that hurts for some seconds.
/// </summary>
sealed class LeakingSack : Script
{
    const float Radius = 2.1f, Lasts = 7;

    /// <summary>Seconds in which the pool spreads, and in which it dries.</summary>
    const float Spreading = 0.25f;

    /// <summary>Seconds by which the robot is led: those of the flight.</summary>
    const float Lead = 1.2f;

    /// <summary>Seconds between two burns. A burn gives no invincibility, or the pool would shield from hook and flop.</summary>
    const float BurnInterval = 0.7f;

    const uint Bile = 0xE8562A, Crust = 0x4A1A34;

    static readonly Mesh Pool = Mesh(m => m
        .Round(5, () => m.Disc(Paint.Plain(Crust), new(0, 0.05f, 1.3f), new(1.75f), segments: 9))
        .Disc(Paint.Glowing(Bile, 0.4f), new(0, 0.06f, 0), new(3.1f), segments: 12)
        .Round(5, () => m
            .Disc(Paint.Glowing(Bile, 0.4f), new(0, 0.06f, 1.3f), new(1.4f), segments: 9)
            .Ball(Paint.Glowing(0xFFB04A, 0.6f), new(0.55f, 0.1f, 1.1f), new(0.62f), segments: 6, rings: 4)
            .Ball(Paint.Glowing(0xFFD27A, 0.6f), new(-0.1f, 0.08f, 0.75f), new(0.4f), segments: 5, rings: 3)));

    static readonly Template Template = new(Build), Spot = Warnings.Spot(Radius);

    public SceneObject Puddle = null!;
    public Transform Look = null!;

    /// <summary>With the death of this one it is gone.</summary>
    Character? thrower;

    float lyingFor, nextBurn;

    /// <summary>One throw, by the table's ability "Sacks".</summary>
    public static Move Lob(SceneObject boss)
    {
        var lob = boss.Add(new ThrowObjectAction
        {
            Pool = boss.Add(new SimplePool { Builder = Template, Size = 3 }), Hand = boss.Find("Sack")!.Transform, Height = 5,
        });
        boss.Tuned(new ThrowObjectApplier { Name = "Sacks", Target = lob })
            .MarkingThrows(Spot)
            .Wire(static self => self.Require<ThrowObjectAction>().Thrown.Add((_, _) => Claim(self)));
        return Moves.Do(new LeadTargetAction { Seconds = Lead, Follows = true }, new FaceTargetAction(), lob, Moves.Pose("Lob"));
    }

    protected override void OnCreated() => Require<ThrownObject>().Landed.Add(() => Puddle.Active = true);

    protected override void OnActivated()
    {
        Puddle.Active = false;
        (lyingFor, nextBurn) = (0, BurnInterval);
        Look.LocalScale = new(Spreading);
    }

    protected override void OnFrame(float dt)
    {
        if (thrower is not { IsRunning: true, IsDead: false }) Object.Active = false;
        if (!Puddle.Active) return;
        lyingFor += dt;
        Look.LocalScale = new(Maths.Clamp(MathF.Min(lyingFor, Lasts - lyingFor) / Spreading, Spreading, 1));
        if (lyingFor < nextBurn) return;

        // Switched on anew, the area meets again whoever stands in it.
        nextBurn += BurnInterval;
        var area = Require<TouchDamage>();
        area.Enabled = false;
        area.Enabled = true;
    }

    static void Claim(SceneObject boss)
    {
        foreach (var sack in boss.Require<ThrowObjectAction>().Pool!.Objects)
            sack.Require<LeakingSack>().thrower = boss.Require<Character>();
    }

    static SceneObject Build()
    {
        // It says where the danger is, but is not seen: red hatches tell where a blow is still to fall.
        var mark = Warnings.Mark(MarkShape.Circle, Radius);
        mark.Material.Tint = Colour.Clear;
        var puddle = Objects.New("Puddle").At(0, Warnings.PoolHeight).Inactive().With(mark).Holding(Part("Look", Pool).As(out var look));
        var sack = Part("Sack", CadaverModel.Sack).Holding(puddle);
        Warnings.Harm(sack, Radius, push: 0).InvincibilityDuration = 0;
        var splash = sack.Playing(Sound("sack-splat"), Burst(BattleEffects.Pop, Colour.Hex(Bile), scale: 1.2f, height: 0.4f));
        return sack.With(new ThrownObject { Lingers = Lasts, LandingFeedback = splash })
            .With(new LeakingSack { Puddle = puddle, Look = look.Transform });
    }
}
