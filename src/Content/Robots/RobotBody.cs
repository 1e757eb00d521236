using ActionKit;
using Game;
using static Content.Feedbacks;

namespace Content;

/// <summary>A robot as far as walking, aiming, shooting and being hurt go. The game's own components are added to that.</summary>
public static class RobotBody
{
    /// <summary>A health above any real one: the first hit after the true value is written must not look like a heal.</summary>
    public const float UnsetHealth = 1_000_000;

    public const float Radius = 0.6f;
    const float Height = 2.2f;

    /// <summary>Models are drawn for the garage, where they are larger.</summary>
    const float ModelScale = 0.92f;

    /// <summary>From its middle to each foot.</summary>
    const float Stance = 0.35f;

    /// <summary>Makes it the brightest thing in any crowd and on any night.</summary>
    static readonly Material Polish = new()
    {
        Halo = new(Rim: Colour.White, Over: Precedence.Figures), Glow = 0.1f, Tint = new(1.08f, 1.08f, 1.12f),
    };

    static readonly Colour Wound = Colour.Hex(0xFF3D4A), Footprint = Colour.Hex(0x161A2E, 0.16f);
    static readonly Colour Sparks = Colour.Hex(0xFF7A45), Dust = Colour.Hex(0xF4F1D8, 0.7f), Soot = Colour.Hex(0x3A3F5C, 0.85f);

    /// <summary>The colour of each one's splinters, and the pitch of its steps: the heavier, the lower.</summary>
    static readonly Dictionary<RobotNameType, (uint Plating, float StepPitch)> Builds = new()
    {
        [RobotNameType.Rocky] = (0x63B0FF, 1),
        [RobotNameType.Jackie] = (0xFFAE52, 1.3f),
        [RobotNameType.Miner] = (0xFFDE5C, 0.85f),
        [RobotNameType.Dred] = (0xF05A58, 0.65f),
        [RobotNameType.Spectre] = (0xB48CFF, 1),
        [RobotNameType.Spider] = (0x62F0A4, 1.7f),
        [RobotNameType.Alfa] = (0xFFF2D0, 1.1f),
    };

    public static SceneObject Rocky() => Of(RobotNameType.Rocky);

    public static SceneObject Of(RobotNameType type)
    {
        var (figure, plating) = (RobotModels.Of(type), Colour.Hex(Builds[type].Plating));
        figure.Wearing(Polish);
        var mover = new CharacterMover { Radius = Radius, Height = Height, Centre = Vector3.Up * (Height / 2) };
        // Enemies do not stop it: the crowd makes way.
        mover.Obstacles = GameLayers.Scenery;
        var robot = Objects.New(figure.Name).OnLayer(GameLayers.Player)
            .Holding(Objects.New("Model").Holding(figure.Scaled(ModelScale).Named("Figure")).As(out var model))
            .With(mover)
            .With(new CharacterControllerWrapper { CharacterController = new DefaultCharacterController(mover) })
            .With(new Character { Kind = CharacterKind.Player, Model = model })
            .With(new Protagonist())
            .With(new Health { Initial = UnsetHealth, Maximum = UnsetHealth, DeactivateOnDeath = false, FlashStrength = 0 })
            .With(new CharacterMotor())
            .With(new MovementAbility())
            .With(new OrientationAbility())
            .With(new SteerableAutoAim { TargetLayers = GameLayers.Prey, TopPart = figure.Find("Top")?.Transform })
            .With(new WeaponHandler { InitialTemplate = RobotWeapons.Of(type) })
            .With(new HealthBarMarker { TargetKind = HealthBarTarget.Player, Offset = new(0, 4.3f, 0) });
        model.Holding(Steps(type));
        robot.With(new SeenThroughCover { Figure = figure, Silhouette = Colour.Lerp(plating, Theme.Ink, 0.45f), Sign = plating });
        if (type == RobotNameType.Spectre) figure.With(new FadingCopies { Colour = plating });
        return robot.With(Hurting(robot, figure, plating)).Holding(Comeback(figure, plating))
            .Holding(RobotCondition.Build())
            .Wire(AnswerSteps).Wire(SoundLowHealth).Wire(ShowLife);
    }

    /// <summary>Treads have bands that move, so they keep a material of their own and take only the halo.</summary>
    internal static void Wearing(this SceneObject figure, Material material)
    {
        foreach (var part in figure.AllInChildren<MeshView>())
        {
            if (part.SharedMaterial.Bands == 0) part.SharedMaterial = material;
            else part.SharedMaterial.Halo = material.Halo;
        }
    }

    static SceneObject Steps(RobotNameType type)
    {
        var step = new FeedbackPlayer(Sound("footstep", pitch: Builds[type].StepPitch), Burst(BattleEffects.Dust, Dust, height: 0.1f));
        if (type == RobotNameType.Dred)
            step.Effects.AddRange([Burst(BattleEffects.Puff, Dust, scale: 0.7f), new CameraShakeFeedback(0.1f)]);

        var steps = Objects.New("Steps").With(step);
        if (type != RobotNameType.Spider)
            return steps.With(new FootStepParticles { Left = Foot(-Stance, 0), Right = Foot(Stance, 0), StepFeedback = step });

        const float Span = 0.9f;
        return steps.With(new SpiderFootStepParticles
        {
            BackLeft = Foot(-Span, -Span), BackRight = Foot(Span, -Span), FrontLeft = Foot(-Span, Span), FrontRight = Foot(Span, Span),
        });

        ParticleEffect Foot(float x, float z)
        {
            var print = Sprays.Stain(size: type == RobotNameType.Spider ? 0.45f : 0.8f, life: 2.5f, Footprint, most: 12);
            print.Duration = 0;
            steps.Holding(Objects.New("Foot").At(x, 0, z).With(print));
            return print;
        }
    }

    static SceneObject Comeback(SceneObject figure, Colour plating) => Objects.New("Comeback").With(new FeedbackPlayer(
        Sound("power-up"),
        Burst(BattleEffects.Shockwave, plating, height: 0.3f),
        new PunchFeedback(figure.Transform) { Amount = new(-0.5f, 0.6f, -0.5f), Seconds = 0.5f }));

    static HealthFeedbacks Hurting(SceneObject robot, SceneObject figure, Colour plating) => new()
    {
        Hit = robot.Playing(
            Sound("robot-hurt"),
            // Around it and never over it: in a crowd it is under blows all the time, and must keep its colours.
            Burst(BattleEffects.Shockwave, Wound, scale: 0.28f, height: 0.2f),
            Burst(BattleEffects.Splinters, plating, scale: 0.6f, height: 1.4f),
            new PunchFeedback(figure.Transform) { Amount = new(0.14f, -0.14f, 0.14f) },
            new CameraShakeFeedback(0.3f)),
        Death = robot.Playing(
            Sound("robot-down"),
            Burst(BattleEffects.Pop, plating, scale: 1.7f, height: 1),
            Burst(BattleEffects.Puff, Dust, scale: 2.2f, height: 0.6f),
            Burst(BattleEffects.Bang, Sparks, scale: 2, height: 1),
            Burst(BattleEffects.Shockwave, Sparks, scale: 0.7f, height: 0.5f),
            new CameraShakeFeedback(0.8f),
            Smoulder(0.2f, Sparks, scale: 3), Smoulder(0.5f, Soot, scale: 1.9f),
            Smoulder(0.8f, Soot, scale: 1.7f), Smoulder(1.1f, Soot, scale: 1.4f)),
    };

    /// <summary>
    /// Marks where the robot stood until the offer of a revival comes. Whoever felled it stands there and must stay in view.
    /// </summary>
    static BurstFeedback Smoulder(float delay, Colour tint, float scale) =>
        new(BattleEffects.Puff) { Tint = tint, Scale = scale, Offset = Vector3.Up, Delay = delay };

    static void AnswerSteps(SceneObject robot)
    {
        var steps = robot.Find("Steps")!;
        robot.InChildren<Animator>(inactiveToo: true)?.On("Step", (bool right) =>
        {
            if (steps.Get<SpiderFootStepParticles>() is not { } legs)
            {
                steps.Require<FootStepParticles>().FootStepEvent(right ? 1 : 0);
                return;
            }

            // It walks on diagonal pairs, with one sound for both.
            legs.SpiderFootStepEvent(right ? 1 : 2);
            legs.SpiderFootStepEvent(right ? 4 : 3);
            steps.Require<FeedbackPlayer>().Play();
        });
    }

    static void SoundLowHealth(SceneObject robot) => robot.Require<Health>().Hit.Add(static blow =>
    {
        if (blow.Health.Current > 0 && RobotCondition.IsHealthLow(blow.Health)) Audio.Play("sounds/low-health");
    });

    static void ShowLife(SceneObject robot)
    {
        var (health, figure) = (robot.Require<Health>(), robot.Find("Figure")!);
        var comeback = robot.Find("Comeback")!.Require<FeedbackPlayer>();
        health.Died.Add(_ => figure.Active = false);
        health.Revived.Add(_ =>
        {
            // The spawn is a revival too, but nothing to celebrate.
            if (figure.Active) return;
            figure.Active = true;
            comeback.Play();
        });
    }
}
