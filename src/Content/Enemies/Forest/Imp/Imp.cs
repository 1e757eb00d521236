using ActionKit;
using Game;
using static Content.EnemyPortraits;
using static Content.Feedbacks;
using static Content.IconArt;
using static Engine.Tone;

namespace Content;

/// <summary>Skips up in crowds and hops to where the robot stood. It never lands on one that keeps walking.</summary>
static class Imp
{
    public static readonly EnemyKind Kind = new(ConcreteEnemyType.Imp, "imp", "forest-2", Build, Portrait)
    {
        IsFodder = true,
        Extras = AddSounds,
    };

    const float Radius = 0.5f, LeapFrom = 4.5f;

    /// <summary>As far as its bite reaches a robot's middle.</summary>
    const float MarkRadius = 1.2f;

    public static SceneObject Build()
    {
        var imp = EnemyBody.Build(ImpModel.Build().Scaled(1.08f), Colour.Hex(ImpModel.Skin), height: 1.4f, Radius)
            .Biting();
        var leap = imp.Add(new LeapToTargetAction { Duration = ImpModel.LeapSeconds, Height = 2.2f, MaxDistance = LeapFrom + 1 });
        var landing = Objects.New("Landing").Inactive().With(Warnings.Mark(MarkShape.Circle, MarkRadius))
            .With(new StaysPut());
        var filling = landing.Add(Warnings.Mark(MarkShape.Circle, 0));
        landing.Add(new JumpIndicatorProjector { CircleRegion = filling, MaxSize = MarkRadius, TimeToFill = ImpModel.LeapSeconds });
        imp.Holding(landing).Cycling(
            Moves.Approach(LeapFrom),
            Moves.For(ImpModel.CrouchSeconds, new StopAction(), Moves.Pose("Crouch")),
            Moves.Do(leap, new ActivateAction { Target = landing }, Moves.Pose("Leap"), imp.Plays(Sound("imp-hop"))),
            Moves.Rest(0.5f),
            // The walk lasts unevenly long, so that a crowd does not hop in step.
            new(new TimeInStateDecision(0.8f, 2.6f), new MoveToTargetAction()) { IsLull = true });
        // Hundreds cannot all think at every frame; the landing itself brings the bite back.
        imp.Require<Brain>().UpdateInterval = null;
        return imp.Wire(FollowLeaps).WithDeathSound("imp-yelp")
            .AsEnemy(ConcreteEnemyType.Imp, Drops.Fodder);
    }

    static void FollowLeaps(SceneObject imp)
    {
        var (leap, bite, mark) = (imp.Require<LeapToTargetAction>(), Moves.BiteOf(imp), imp.InChildren<StaysPut>(inactiveToo: true)!);
        leap.LeapStarted.Add(point => mark.Transform.Position = mark.Point = point);
        leap.Landed.Add(() => bite.Enabled = true);
    }

    static void AddSounds(Catalogue catalogue)
    {
        catalogue.AddCrowd("imp-hop", -31, Sine(260, 0.16f).To(720, 0.14f).Vibrato(30, 0.08f));
        catalogue.AddCrowd("imp-yelp", -31,
            Square(980, 0.05f, 0.5f).To(1400, 0.04f).LowPass(2800), Triangle(1300, 0.1f).To(520, 0.1f).After(0.04f));
    }

    static IconArt Portrait(IconArt art) => art
        .Part("M19 20Q6 21 3 8q12-1 17 7zM29 20q13 1 16-12-12-1-17 7z", Wine, 0.6f).Rod("M24 11l1-5", 2.2f, Soot)
        .Part(Block(12, 40, 10, 4.5f) + Block(26, 40, 10, 4.5f), Soot, 2)
        .Part("M24 10q6 0 7 9 7 7 6 14-1 9-13 9t-13-9q-1-7 6-14 1-9 7-9z", EnemyPalette.SwatchOf(ImpModel.Skin))
        .Patch("M17 21l6 2-1 4-4-1zM31 21l-6 2 1 4 4-1z", Theme.Ink, 0.5f)
        .Patch("M16.5 30q7.5 3 15 0-2 7-7.5 7t-7.5-7z", Theme.Ink)
        .Patch("M19 31l1.5 3.5 1.5-3zM29 31l-1.5 3.5-1.5-3z", Bone.Top);

    /// <summary>Keeps the mark on its point while the imp that carries it flies there.</summary>
    sealed class StaysPut : Script
    {
        public Vector3 Point;

        protected override void OnLateFrame(float dt) => Transform.Position = Point;
    }
}
