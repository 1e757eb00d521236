/*
 * Assembles the common skeleton: Build joins model, body, arc blow and brain, and Kind hands
 * Build, the portrait and the sounds to the game. The brain goes from Rise to Seek to Chase, then
 * loops through WindUp and Sweep back to Chase, returning to Seek only when Chase finds its target
 * dead. State names, pose names and sound names are plain strings that must match those in
 * SkeletonModel's graph and in AddSounds.
 */
using ActionKit;
using Game;
using static Content.EnemyPortraits;
using static Content.Feedbacks;
using static Content.Theme;
using static Engine.Tone;

namespace Content;

/// <summary>Comes in crowds and sweeps its shovel through the arc before it. Its touch is harmless, so its back is safe.</summary>
static class CommonSkeleton
{
    public static readonly EnemyKind Kind = new(ConcreteEnemyType.Skeleton, "skeleton", "graveyard", Build, Portrait)
    {
        IsFodder = true,
        Extras = AddSounds,
    };

    public const float WindUp = 0.55f;

    const float Recovery = 0.8f;

    /// <summary>Seconds between its thoughts while it winds up. Otherwise it thinks as seldom as a crowd must.</summary>
    const float Alertness = 0.03f;

    /// <summary>
    /// Trigger distance, ground mark and damage zone are all taken from this one blow, so changing
    /// it keeps the warning true to the hit.
    /// </summary>
    static readonly ArcBlow Sweep = new(Reach: 2.2f, Angle: 130);

    public static SceneObject Build()
    {
        var skeleton = EnemyBody.Build(SkeletonModel.Build(), Colour.Hex(Undead.Bone), height: 1.5f, radius: 0.5f, smoke: Undead.Mist);
        var arc = Sweep.MarkOn(skeleton);
        arc.Inside = 0.15f;
        var strike = Warnings.Blow(
            skeleton.Zone("Blow", Sweep.Radius, Sweep.Ahead, push: 5), skeleton.Playing(Sound("shovel-swish")));
        // WindUp ends only when the brain thinks, so an interval of 0.03 lets the blow fall at
        // most about that much after 0.55 seconds. Chase and Sweep both set it back to null.
        var quicken = new InvokeAction(brain => brain.UpdateInterval = Alertness);
        var relax = new InvokeAction(brain => brain.UpdateInterval = null);
        return skeleton.WithBrain(
                skeleton.Rising(then: "Seek"),
                EnemyBrains.Seeking(then: "Chase"),
                new BrainState("Chase", new MoveToTargetAction(), relax)
                    .Unless(new TargetAliveDecision(), "Seek")
                    .When(new DistanceDecision { AtMost = Sweep.Reach }, "WindUp"),
                new BrainState("WindUp", new TelegraphAction { Mark = arc, Seconds = WindUp }, Moves.Pose("Charge"), quicken)
                    .When(new TimeInStateDecision(WindUp), "Sweep"),
                new BrainState("Sweep", strike, Moves.Pose("Attack"), relax)
                    .When(new TimeInStateDecision(Recovery), "Chase"))
            .WithDeathSound("bone-rattle")
            .AsEnemy(ConcreteEnemyType.Skeleton, Drops.Fodder);
    }

    static void AddSounds(Catalogue catalogue)
    {
        // Undead.Rising plays this by name, so it has to be registered although nothing else here
        // mentions it.
        catalogue.AddCrowd("grave-open", -31,
            Noise(0.22f).Swell(0.05f).LowPass(900, 250), Sine(95, 0.16f, 0.7f).To(60, 0.14f));
        catalogue.AddCrowd("shovel-swish", -27,
            Noise(0.13f).Swell(0.04f).BandPass(700, 2600), Sine(1240, 0.1f, 0.2f).Fm(2.76f, 1.5f, 0.08f).After(0.07f));
        // Four knocks of uneven pitch, starting at 0, 0.045, 0.085 and 0.14 seconds, overlap into
        // one clatter.
        catalogue.AddCrowd("bone-rattle", -25,
            Knock(1180), Knock(880).After(0.045f), Knock(1320).After(0.085f), Knock(660).After(0.14f));

        static Tone Knock(float pitch) => Sine(pitch, 0.05f).Fm(3, 1.2f, 0.02f);
    }

    static IconArt Portrait(IconArt art) => art
        .Rod("M39 44V20", 2.6f, Orange).Part("M33.5 21V10l5.5-6 5.5 6v11z", Steel, 1.2f)
        .Rod("M19 29v14M12 35h14M14 41h10M26 35l12-2", 3, Bone).Skull(19, 16, 11, burning: false);
}
