using ActionKit;
using Game;
using static Content.EnemyPortraits;
using static Content.Feedbacks;
using static Content.IconArt;
using static Engine.Tone;
using static Content.Theme;

namespace Content;

/// <summary>
/// The boss of the forest at dusk. It stamps on all that is near and lobs stones at what is not. At half health it falls
/// into its four stones, which roll down marked lanes.
/// </summary>
static class BigGolem
{
    public static readonly EnemyKind Kind = new(ConcreteEnemyType.BigGolem, "big-golem", "forest-2", Build, Portrait)
    {
        IsBoss = true,
        Extras = AddSounds,
    };

    const string Roar = "cairn-roar";

    /// <summary>The size of a piece.</summary>
    const float Radius = 0.85f, Height = 1.8f;

    /// <summary>By which the whole is larger than a piece.</summary>
    const float WholeScale = 1.8f;

    /// <summary>By which the numbers of damage rise out of its top.</summary>
    const float NumbersAbove = 0.6f;

    const float StampRadius = 4.4f, StoneRadius = 2;

    /// <summary>Seconds by which a stone and a rolling piece lead the robot.</summary>
    const float StoneLead = 1, RollLead = 1.3f;

    static readonly Colour Stone = Colour.Hex(BigGolemModel.Stone);
    static readonly BossEnd End = new(BigGolemModel.Stone, Heart: BigGolemModel.Moss, BossBlasts.Collapse,
        Keepsake: () => Rig.Part("Cairn", BigGolemModel.Cairn).Scaled(1.3f), Size: 1.4f);
    static readonly Template Element = new(BuildElement), Missile = new(BuildMissile), Landing = Warnings.Spot(StoneRadius);

    public static SceneObject Build()
    {
        var boss = BossBody.Root(End, Height * WholeScale, Radius * WholeScale, Roar);
        return boss
            .With(new CrumblingMultiBoss
            {
                ElementPooler = boss.Add(new SimplePool { Builder = Element, Size = 5 }),
                BossDivisionLevels = [new(Count: 1, WholeScale), new(Count: 4, Scale: 1)],
                SpawnOffset = 2.4f,
                KnockbackForce = 14,
            })
            .AsMultiBoss(ConcreteEnemyType.BigGolem);
    }

    static SceneObject BuildElement()
    {
        var body = BossBody.Element(BigGolemModel.Build(), Stone, Height, Radius, Roar);
        var lob = Lob(body);
        Move[] whole = [Moves.Stalk(1.2f), .. Stamp(body), Moves.Rest(0.7f), .. lob, .. lob, .. lob, Moves.Rest(0.3f)];

        // Pauses of chance keep the four from rolling as one.
        var pause = Moves.Rest(0) with { Until = new TimeInStateDecision(0.4f, 2) };
        Move[] piece = [Apart(pause), .. Moves.Leading(body.Dash("Roll"), RollLead), Apart(Moves.Rest(0.7f)), Apart(Moves.Stalk(0.6f))];

        var alive = new TargetAliveDecision();
        var sight = EnemyBrains.SeesRobot();
        return body.With(new CrumblingMultiBossEnemyElement()).With(new CrumblingMultiBossElementStateRestorer()).With(new BarGivesWay())
            .Alert([
                new BrainState("Arrive", new InvokeAction(Appear)).When(new VulnerableDecision(), "Look"),
                new BrainState("Look").When(sight, "Choose"),
                new BrainState("Choose").When(new IsWholeDecision(), "Whole0", otherwise: "Piece0"),
                .. Moves.Cycle("Whole", lull => lull.Unless(alive, lull.Name), whole),
                .. Moves.Cycle("Piece", lull => lull.Unless(alive, lull.Name), piece),
            ])
            .Holding(Objects.New("Collapse").With(new FeedbackPlayer(FallApart())))
            .Holding(Objects.New("Clack").With(new FeedbackPlayer(Sound("cairn-clack"), new CameraShakeFeedback(0.2f))))
            .Wire(WireFeedback);
    }

    static Move Apart(Move move) => move with { Actions = [.. move.Actions, new KeepApartAction()] };

    static Feedback[] FallApart()
    {
        var change = End.Breakup(Height * WholeScale, Roar);
        // The whole is gone at once, and would take with it whatever is still to come.
        foreach (var effect in change) effect.Delay = 0;
        return change;
    }

    static bool IsWhole(Component part) => part.Require<CrumblingMultiBossEnemyElement>().DivisionLevelIndex == 0;

    static void Appear(Brain brain)
    {
        bool isWhole = IsWhole(brain);
        brain.Object.Find("Cairn")!.Active = isWhole;
        var boulder = brain.Object.Find("Boulder")!;
        boulder.Active = !isWhole;
        if (!isWhole) boulder.Require<MeshView>().Mesh = NextBoulder(brain);
        brain.Require<CharacterMotor>().ImpactShare = isWhole ? 0 : 0.4f;
        brain.Require<Health>().NumbersRaised = Height * (isWhole ? WholeScale : 1) + NumbersAbove;
        brain.Require<OrientationAbility>().Face(-Vector3.Forward);
        if (isWhole) brain.Character!.SetAnimatorTrigger(StableHash.Of("Arrive"));
    }

    /// <summary>One that no other of the pieces is.</summary>
    static Mesh NextBoulder(Brain piece)
    {
        var others = Objects.All<CrumblingMultiBossEnemyElement>().Where(other => other.Object != piece.Object)
            .Select(other => other.Object.Find("Boulder")!).Where(boulder => boulder.Active)
            .Select(boulder => boulder.Require<MeshView>().Mesh);
        return BigGolemModel.Boulders.Except(others).FirstOrDefault() ?? BigGolemModel.Boulders[^1];
    }

    static Move[] Stamp(SceneObject body)
    {
        // The area and its mark grow with the body; the robot, for which the area leaves room, does not.
        const float Marked = StampRadius / WholeScale, Room = Warnings.RobotRadius * (1 - 1 / WholeScale);
        var zone = body.Zone("Stamp", Marked + Room, push: 22);
        body.Tuned(new DamageOnTouchApplier { Name = "Stamp", Target = zone });
        var warning = new TelegraphAction
        {
            Mark = zone.Object.Add(Warnings.Mark(MarkShape.Circle, Marked, visible: false)),
            Seconds = BigGolemModel.StampSeconds,
            Feedback = body.Playing(Sound("stone-grind", pitch: 0.7f)),
        };
        var quake = body.Playing([.. Warnings.Quake(StampRadius), Burst(BattleEffects.Shockwave, Shots.Flame, height: 0.3f)]);
        return
        [
            Moves.For(BigGolemModel.StampSeconds, warning, Moves.Pose("Lift")),
            Moves.Do(Warnings.Blow(zone, quake), Moves.Pose("Stamp")),
        ];
    }

    static Move[] Lob(SceneObject body)
    {
        var lob = body.Add(new ThrowObjectAction
        {
            Pool = body.Add(new SimplePool { Builder = Missile, Size = 0 }), Hand = body.Find("Head")!.Transform, Height = 5,
        });
        body.Tuned(new ThrowObjectApplier { Name = "Stone", Target = lob }).MarkingThrows(Landing);
        return
        [
            Moves.Do(new LeadTargetAction { Seconds = StoneLead, Follows = true },
                lob, new FaceTargetAction(), Moves.Pose("Lob"), body.Plays(Sound("stone-grind", pitch: 1.3f))),
            Moves.For(0.3f, body.Plays(Sound("rush", pitch: 0.8f))),
        ];
    }

    static SceneObject BuildMissile()
    {
        var stone = Rig.Part("Stone", BigGolemModel.Missile)
            .With(new Trail { Colour = Shots.Flame, Width = 0.8f, Life = 0.2f, Glows = false });
        Warnings.Harm(stone, StoneRadius, push: 10);
        Feedback[] landing = [.. Warnings.Quake(StoneRadius), Burst(BattleEffects.Pop, Stone, scale: 1.3f, height: 0.5f)];
        return stone.With(new ThrownObject { Lingers = 0.05f, LandingFeedback = stone.Playing(landing) });
    }

    static void WireFeedback(SceneObject body)
    {
        body.InChildren<Animator>(inactiveToo: true)!.On("Clack", body.Find("Clack")!.Require<FeedbackPlayer>().Play);
        body.Require<Health>().Died.Add(static health =>
        {
            if (!IsWhole(health))
            {
                Reunite(health);
                return;
            }
            BossBody.Turn(health);
            health.Object.Find("Collapse")!.Require<FeedbackPlayer>().Play();
        });
    }

    /// <summary>All but the last boulder are gone at once. About that one the king gathers again, to die as what he was.</summary>
    static void Reunite(Component boulder)
    {
        boulder.Transform.LocalScale = new(WholeScale);
        boulder.Object.Find("Cairn")!.Active = true;
    }

    static void AddSounds(Catalogue catalogue)
    {
        catalogue.AddVaried(Roar, -18.5f,
            Noise(1.1f, 0.9f).Swell(0.15f).BandPass(520, 160), Sine(82, 1.1f, 0.6f).To(48, 0.9f).Drive(4),
            Saw(175, 1, 1.1f).Swell(0.08f, 0.2f).To(98, 1).Vibrato(19, 0.2f).Drive(3).BandPass(760, 430, 1),
            Sine(123, 0.8f, 0.5f).To(70, 0.7f).Drive(3), Noise(0.07f, 0.8f).BandPass(1300, 600).After(0.5f));
        catalogue.AddVaried("cairn-clack", -20, Noise(0.035f, 1.2f).BandPass(1700), Sine(310, 0.11f).To(150, 0.06f).Drive(2));
    }

    static IconArt Portrait(IconArt art)
    {
        Swatch stone = EnemyPalette.SwatchOf(BigGolemModel.Stone), slate = EnemyPalette.SwatchOf(BigGolemModel.Slate);
        return art
            .Part("M13 36h22l5 4-3 5H11l-3-5z", slate, 1.5f).Part(Block(16, 33, 16, 4), Orange, 1)
            .Part("M15 26h18l4 4-3 4.5H14L11 30z", stone, 1.5f).Part(Spokes(24, 30.3f, 4, 2.8f), Orange)
            .Part(Spokes(6.5f, 27, 6, 5) + Spokes(41.5f, 27, 6, 5), stone, 1)
            .Part("M15 12h18l2 12H13z", stone, 2.5f).Patch("M16 16.5h16v5H16z", Ink, 1)
            .Line("M18.8 18.4l2.8 1M29.2 18.4l-2.8 1", 2.2f, Amber)
            .Part("M18 12l-2-8.5 5 3.5 3-5 3 5 5-3.5-2 8.5z", Yellow, 0.7f);
    }

    /// <summary>
    /// The boss's own bar tells the sum, so the whole shows none: it would run out as half is left. Those of the four hide near the robot,
    /// or they would cover it.
    /// </summary>
    sealed class BarGivesWay : Script
    {
        /// <summary>It goes at the first distance and comes back at the second.</summary>
        const float Near = 4.5f, Clear = 5.5f;

        protected override void OnFrame(float dt)
        {
            if (LevelManager.Player is not { } robot || Get<HealthBarMarker>() is not { } bar) return;
            bool isClear = !IsWhole(this)
                && (robot.Transform.Position - Transform.Position).Flat.Length() > (bar.IsVisible ? Near : Clear);
            if (isClear != bar.IsVisible) bar.SetVisible(isClear);
        }
    }

    sealed class IsWholeDecision : BrainDecision
    {
        public override bool Decide() => IsWhole(Brain);
    }
}
