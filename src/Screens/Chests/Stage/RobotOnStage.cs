using static Content.Rig;
using static Game.RobotNameType;
using static Game.ServiceLocator;

namespace Screens;

/// <summary>Puts one robot on the chest stage, with its name and the frame of its rarity.</summary>
public sealed class RobotOnStage : Component
{
    /// <summary>The robots' best side.</summary>
    const float Yaw = 200;

    /// <summary>How much larger than in a battle they stand here.</summary>
    const float RobotScale = 1.15f;

    /// <summary>The wedges of light behind the robot.</summary>
    const int Rays = 14;

    static readonly Material Backdrop = new() { CastsShadow = false };

    RobotWonStage stage = null!;
    ParticleEffect dust = null!;
    Label robotNameText = null!;
    int cardsTargetValueIncrease, activeRobotIndex = -1;

    /// <summary>Alfa comes alone. One card of hers stands for the robot itself too: it fills no bar, and is not added.</summary>
    public bool IsSingleAlfaCard => StoredRobotType == Alfa && cardsTargetValueIncrease <= 1;

    /// <summary>Holds every robot and every frame that has been shown. To build them all would hold up the opening.</summary>
    internal SceneObject Figures { get; } = Objects.New("Figures");

    internal RobotNameType StoredRobotType { get; set; }

    /// <param name="dust">Rises where a robot lands.</param>
    /// <param name="name">Belongs on the page.</param>
    internal static RobotOnStage Build(RobotWonStage stage, ParticleEffect dust, out SceneObject name)
    {
        var display = new RobotOnStage { stage = stage, dust = dust };
        name = Ui.Label(size: 132).As(out display.robotNameText).With(new Arrival { FromScale = 2, Seconds = 0.4f })
            .Sized(800, 170).ByShape((it, wide) => Caption(it, wide, y: -70));
        return display;
    }

    public int GetActiveRobotIndex() => activeRobotIndex;
    public int GetCardsTargetValueIncrease() => cardsTargetValueIncrease;

    public void InitializeRobotDisplay(RobotNameType robot, int cards)
    {
        StoredRobotType = robot;
        Show(robot, cards);
        if (IsSingleAlfaCard) stage.PlayCardsReceivedFeedback();
    }

    /// <summary>In place of whoever stands there.</summary>
    internal void Show(RobotNameType robot, int cards)
    {
        cardsTargetValueIncrease = cards;
        activeRobotIndex = -1;
        foreach (var part in Figures.Children) part.Active = false;
        if (!RobotTemplates.All.Contains(robot)) return;
        var robots = GetManager<VehicleManager>();
        var rarity = robots.GetRarity(robot);
        Reveal($"{robot}", () => Model(robot, dust));
        Reveal($"{rarity}", () => Frame(rarity));
        activeRobotIndex = robots.Looks.FindIndex(look => look.RobotNameType == robot);
        robotNameText.Text = GetManager<LocalizationItemManager>().VehicleRobotNameTitle(robot);
    }

    void Reveal(string name, Func<SceneObject> build) =>
        (Figures.Children.FirstOrDefault(part => part.Name == name) ?? Objects.Build(build, Figures)).Active = true;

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
        var swatch = CardUI.SwatchOf(rarity);
        var light = new Paint(swatch.Top, Glow: 1, Outlined: false);
        var ring = Mesh(m => m.Cylinder(light, new(0, -0.29f, 0), new(4.1f, 0.1f, 4.1f), segments: 48));
        return Objects.New($"{rarity}").Inactive().Sounded($"sounds/turn-{rarity.ToString().ToLowerInvariant()}").Holding(
            Part("Sunburst", Sunburst(swatch), Backdrop).At(0, -0.4f, 8).With(new AutoRotate { Speed = new(0, 0, -6) }),
            Part("Ring", ring, Backdrop),
            Ribbon(rarity, swatch));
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

    static SceneObject Ribbon(RarityType rarity, Swatch swatch) => RobotWonStage.Canvas("Rarity", navigable: false).Holding(
        Ui.Image(Plates.Ribbon(swatch)).Sized(720, 132).With(new Arrival { FromScale = 0, Seconds = 0.4f })
            .Holding(Ui.Text(rarity.GetTerm(), 60).Stretched(96, 96, Theme.Lift, Theme.Margin - Theme.Border))
            .ByShape((it, wide) => Caption(it, wide, y: 70)));

    /// <summary>Over the robot in a tall window, left of it in a wide one.</summary>
    static void Caption(SceneObject line, bool wide, float y) => line.Pinned(Alignment.Centre, wide ? -840 : 0, y + (wide ? 260 : 720));
}
