using static Content.Rig;

namespace Screens;

/// <summary>Where a robot is won: it drops onto a floating stand before a sunburst in the colour of its rarity.</summary>
static class ChestStage
{
    public const string Address = "stages/chest";

    /// <summary>The robots' best side, and how much larger than in a battle they stand here.</summary>
    const float Yaw = 200, RobotScale = 1.15f;

    const uint Night = 0x14173A, Steel = 0x6674B0, Slate = 0x3F4A88;
    const int Rays = 14;

    static readonly Material Backdrop = new() { CastsShadow = false };

    static readonly Mesh Stand = Mesh(m => m
        .Cylinder(Steel, new(0, -0.12f, 0), new(4.2f, 0.24f, 4.2f), segments: 48, bevel: 0.07f)
        .Cylinder(Slate, new(0, -0.48f, 0), new(3.7f, 0.3f, 3.7f), segments: 48, bevel: 0.1f)
        .Disc(0x5663A8, new(0, 0.006f, 0), new(3.4f), segments: 48));

    public static SceneObject Build()
    {
        var root = new RobotoRootInChest { Transition = Shutters.Settings };
        var bar = new ProgressBarAnimationInRobot { ParentController = root, EntranceSeconds = 0.8f };
        var landing = StageEffects.Landing().As(out ParticleEffect dust);
        var display = root.RobotDisplayController = new()
        {
            ParentController = root,
            DefaltRobot = Model(RobotNameType.Rocky, dust),
            RareRobots = [Model(RobotNameType.Miner, dust), Model(RobotNameType.Jackie, dust)],
            EpicRobots = [Model(RobotNameType.Spectre, dust), Model(RobotNameType.Dred, dust)],
            LegendaryRobots = [Model(RobotNameType.Spider, dust), Model(RobotNameType.Alfa, dust)],
            Frames = [Frame(RarityType.Rare), Frame(RarityType.Epic), Frame(RarityType.Legendary)],
        };
        var stage = Objects.New("ChestStage")
            .With(new Atmosphere
            {
                Sky = Colour.Hex(Night), ToSun = new(-0.5f, 1, -0.6f), Vignette = 0.6f, OutlineWidth = 3, IsCalm = true,
            })
            .Holding([display.DefaltRobot, .. display.RareRobots, .. display.EpicRobots, .. display.LegendaryRobots])
            .Holding(display.Frames)
            .Holding(Part("Stand", Stand, Backdrop), landing, StageEffects.Motes().As(out root.FxParticleRoot))
            .Holding(StageEffects.StarUp().As(out ParticleEffect surge), ChestStagePage.Build(root, bar));

        bar.StartProgressBarFeedbacks = stage.Add(new FeedbackPlayer(new SoundFeedback("sounds/card") { Delay = 1 }));
        root.CardsReceivedFeedback = stage.Add(
            new FeedbackPlayer(new SoundFeedback("sounds/reward"), new ParticlesFeedback(surge)));
        return stage.With(display).With(bar).With(root).Wire(self => self.Require<RobotoRootInChest>().RobotChosen.AddFixed(() =>
        {
            var chosen = self.Require<UIIncreseCardsForRobot>();
            self.Require<ProgressBarAnimationInRobot>()
                .SetProgressValues(chosen.GetActiveRobotIndex(), chosen.GetCardsTargetValueIncrease());
        }));
    }

    static SceneObject Model(RobotNameType robot, ParticleEffect dust)
    {
        var model = RobotModels.Of(robot).Scaled(RobotScale).As(out Animator moves);
        moves.On("Land", dust.Play);
        var holder = Objects.New($"{robot}").Turned(0, Yaw, 0).Holding(model).Inactive();
        var growth = new ScaleFeedback
        {
            Target = holder.Transform, From = Vector3.Zero, To = Vector3.One, Seconds = 0.5f, Ease = Ease.OutBack,
        };
        return holder.With(new FeedbackPlayer(growth, new SoundFeedback("sounds/chest-lid")) { PlaysWhenActivated = true });
    }

    static SceneObject Frame(RarityType rarity)
    {
        var swatch = RewardCardView.SwatchOf(rarity);
        var light = new Paint(swatch.Top, Glow: 1, Outlined: false);
        var ring = Mesh(m => m.Cylinder(light, new(0, -0.29f, 0), new(4.1f, 0.1f, 4.1f), segments: 48));
        return Objects.New($"{rarity}").Inactive().Sounded($"sounds/turn-{rarity.ToString().ToLowerInvariant()}").Holding(
            Part("Sunburst", Sunburst(swatch), Backdrop).At(0, -0.4f, 8).With(new AutoRotate { Speed = new(0, 0, -6) }),
            Part("Ring", ring, Backdrop),
            ChestStagePage.Ribbon(rarity));
    }

    /// <summary>Light and dark wedges, which fade from a bright middle into the night.</summary>
    static Mesh Sunburst(Swatch swatch)
    {
        const float Radius = 24, FadedAt = 17;
        var dusk = Colour.Hex(0x181C48);
        float[] rings = [0.01f, 2, 4, 7, 11, FadedAt, Radius];
        return Mesh(m => m.Washed(point => Colour.Lerp(Colour.White, dusk, Ease.OutCubic.At(point.XY.Length() / FadedAt)), () =>
        {
            for (int wedge = 0; wedge < 2 * Rays; wedge++)
            {
                var paint = new Paint(wedge % 2 == 0 ? swatch.Top : swatch.Shade, Glow: 1, Outlined: false);
                var (from, to) = (Vector3.FromYaw(180f * wedge / Rays).XZ, Vector3.FromYaw(180f * (wedge + 1) / Rays).XZ);
                foreach (var (inner, outer) in rings.Zip(rings.Skip(1)))
                    m.Extrude(paint, Vector3.Zero, [from * inner, to * inner, to * outer, from * outer], depth: 0.001f);
            }
        }));
    }
}
