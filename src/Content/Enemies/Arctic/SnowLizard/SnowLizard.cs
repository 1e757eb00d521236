/*
 * Defines the snow lizard, mostly as a brain of named states. It seeks a target, creeps towards
 * it, lies down to sleep, flares up when disturbed, sprints, pants and creeps again. While it
 * sleeps, a ring shows how near the robot may come, and the ring's radius and the waking test come
 * from the same constant. AddExtras registers the ring's template and the two sounds that Build
 * refers to by name.
 */
using ActionKit;
using Game;
using static Content.EnemyPortraits;
using static Content.Feedbacks;
using static Content.IconArt;
using static Content.Theme;
using static Engine.Tone;

namespace Content;

/// <summary>Lies down near the robot and sleeps in a ring. Once woken, it outruns any robot for a moment.</summary>
static class SnowLizard
{
    public static readonly EnemyKind Kind = new(ConcreteEnemyType.SnowLizard, "snow-lizard", "arctic", Build, Portrait)
    {
        Extras = AddExtras,
    };

    /// <summary>
    /// A sleep ends by itself after 7 to 10 s, since Build takes 0.7 of LongestSleep as its lower
    /// bound.
    /// </summary>
    public const float RingRadius = 3.4f, LongestSleep = 10;

    /// <summary>A stray shot or two does not wake it.</summary>
    public const int HitsToWake = 3;

    /// <summary>It lies down this far from the robot, where that can see it.</summary>
    const float BedDistance = 9;

    /// <summary>The share of its speed at which it walks when it does not sprint.</summary>
    const float CreepPace = 0.5f;

    /// <summary>
    /// A chase is short: after 2 s of sprinting it stands still for 1.4 s, which is the robot's
    /// chance to hit back or get away.
    /// </summary>
    const float SprintSeconds = 2, PantSeconds = 1.4f;
    /// <summary>
    /// Used both to register the ring and to look it up, so that the two cannot drift apart.
    /// </summary>
    const string RingAddress = "effects/lizard-ring";

    /// <summary>As calm as its dreams, and of their colour: it is no warning of a blow.</summary>
    static readonly DetectionIndicatorVisualsConfig RingLook =
        new() { IndicatorReference = RingAddress, DefaultData = new(Colour.Hex(SnowLizardModel.Dream, 0.6f)) };

    public static SceneObject Build()
    {
        var lizard = EnemyBody.Build(SnowLizardModel.Build().Scaled(1.1f), Colour.Hex(SnowLizardModel.Skin), height: 1.1f, radius: 0.65f);
        // One decision serves the creeping and the sleeping state, and the ring's radius provider
        // refers to it as well.
        var near = new TargetInRadiusDecision { Radius = RingRadius, TargetLayers = GameLayers.Players };
        var indicator = new EntityDetectionIndicatorInitializer { IndicatorConfig = RingLook, Radius = RingRadius };
        // Inactive, so no ring shows until the sleeping state activates it.
        var ring = Objects.New("Hearing").Inactive().With(indicator)
            .With(new DetectionIndicatorRadiusProvider { EntityDetectionIndicator = indicator, RadiusDetection = near });
        // While it creeps, the test for a near robot is listed before the one for lying down,
        // because a robot 3 units away meets both 3.4 and 9 and should rouse it rather than send
        // it to sleep. Sleep has three ways out, a near robot, three hits or time, and all lead to
        // "Flare". The flare faces the robot and lasts as long as the model's clip, so there is a
        // warning before the sprint. State names are plain strings: rename one and its transitions
        // must follow.
        return lizard.Holding(ring).Biting()
            .WithBrain(
                EnemyBrains.Seeking(then: "Creep"),
                new BrainState("Creep", new MoveToTargetAction { Pace = CreepPace })
                    .Unless(new TargetAliveDecision(), "Seek")
                    .When(near, "Flare")
                    .When(new DistanceDecision { AtMost = BedDistance }, "Sleep"),
                new BrainState("Sleep", new StopAction(), new HoldPoseAction { Flag = "Asleep" },
                    new ActivateAction { Target = ring })
                    .When(near, "Flare")
                    .When(new WasHitDecision { Hits = HitsToWake }, "Flare")
                    .When(new TimeInStateDecision(0.7f * LongestSleep, LongestSleep), "Flare"),
                new BrainState("Flare", new StopAction(), new FaceTargetAction(), Moves.Pose("Flare"),
                    lizard.Plays(Sound("lizard-rattle")))
                    .When(new TimeInStateDecision(SnowLizardModel.FlareSeconds), "Sprint"),
                new BrainState("Sprint", new MoveToTargetAction(), new HoldPoseAction { Flag = "Sprinting" })
                    .When(new TimeInStateDecision(SprintSeconds), "Pant"),
                new BrainState("Pant", new StopAction()).When(new TimeInStateDecision(PantSeconds), "Creep"))
            .WithDeathSound("lizard-squeal")
            .AsEnemy(ConcreteEnemyType.SnowLizard, Drops.Specialist);
    }

    /// <summary>
    /// "lizard-rattle" belongs to the flare and "lizard-squeal" to the death.
    /// </summary>
    static void AddExtras(Catalogue catalogue)
    {
        // The mark sits on a child, so the outer object can be placed and scaled without touching
        // it.
        catalogue.AddTemplate(RingAddress, () => Objects.New("LizardRing")
            .Holding(Objects.New("Ring").With(new GroundMark { Inside = 0.04f, IsFaint = true }).With(new TargetIndicator())));
        catalogue.AddCrowd("lizard-rattle", -22,
            Noise(0.25f, 1.1f).Swell(0.05f, 0.2f).BandPass(2400, 4200),
            Square(420, 0.2f, 0.4f).Swell(0.04f, 0.2f).To(760, 0.4f).Vibrato(34, 0.3f).LowPass(2200));
        catalogue.AddCrowd("lizard-squeal", -28, Saw(880, 0.2f, 0.7f).To(310, 0.18f).Vibrato(38, 0.14f).LowPass(2600));
    }

    /// <summary>
    /// Tail and legs are drawn first, then the frill, and the head and eyes over it.
    /// </summary>
    static IconArt Portrait(IconArt art) => art
        .Rod("M24 32q-2 10 8 10t9-8", 4.5f, Orange).Rod("M20 34l-7 7M14 41h-4", 2.8f, Soot)
        .Part(Spokes(23, 20, 20, 18, 13.5f), Yellow, 0.6f).Patch(Circle(23, 20, 11), Bone.Bottom)
        .Part("M14 16h18l-4 16H18z", Orange, 3).Part(Circle(17, 16, 4.2f) + Circle(29, 16, 4.2f), Bone)
        .Line("M17.5 14.6v3M28.5 14.6v3", 1.8f, Ink).Line("M21 28v.4M25 28v.4", 1.5f, Ink);
}
