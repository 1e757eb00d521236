/*
 * Assembles the cargo from the figure that CargoModel draws, a capsule, health, a motor, turret
 * seats and feedbacks. Build makes the shared components first, hangs them on one object, then
 * adds what needs that object or its filled fields: CargoObject, the feedbacks, the mood and the
 * repair signal. Parts of the figure are found by name, so the names here must agree with those in
 * CargoModel.Build. Register puts the ring into the catalogue under the same address by which
 * RingLook refers to it.
 */
using ActionKit;
using Game;
using static Content.Feedbacks;
using static Content.Sprays;

namespace Content;

/// <summary>The cargo as far as being driven, attacked, broken and repaired go.</summary>
public static class CargoBody
{
    public static readonly Template Template = new(Build);

    /// <summary>The radius of the ground that it takes up.</summary>
    public const float Radius = 1.35f;

    const string RingAddress = "escort/ring";
    const float Height = 2.4f;

    /// <summary>Its rounded ends are out of everybody's reach, below the ground and above all heads.</summary>
    const float ColliderHeight = Height + 2 * Radius;

    /// <summary>
    /// Shrinks the figure but not the collider: belts 2.7 long come to about 2.57, within the
    /// capsule's width of 2.7.
    /// </summary>
    const float ModelScale = 0.95f;

    /// <summary>So heavy that no crowd shifts it.</summary>
    const float Weight = 1000;

    static readonly Colour Plating = Colour.Hex(0x5FE0D2), Flames = Colour.Hex(0xFFB04A), Dust = Colour.Hex(0xF4F1D8, 0.8f);

    static readonly DetectionIndicatorVisualsConfig RingLook =
        new() { IndicatorReference = RingAddress, DefaultData = new(Colour.Hex(0xFFF0B4, 0.85f)) };

    public static void Register(Catalogue catalogue) => catalogue.AddTemplate(RingAddress, () => Objects.New("CargoRing")
        .Holding(Objects.New("Ring").With(new GroundMark { Inside = 0.08f }).With(new TargetIndicator())));

    static SceneObject Build()
    {
        var figure = CargoModel.Build().Scaled(ModelScale);
        // Centred at 1.2, the 5.1 high capsule reaches from -1.35 to 3.75, so its straight part
        // covers exactly 0 to 2.4.
        var capsule = new CapsuleCollider { Radius = Radius, Height = ColliderHeight, Centre = Vector3.Up * (Height / 2) };
        // A broken cargo has to stay active, since CargoMood shows it slumped until it is revived.
        var (character, health, bar) =
            (new Character(), new Health { DeactivateOnDeath = false, FlashStrength = 0.5f }, new CharacterHealthBar());
        var circle = new EntityDetectionIndicatorInitializer { IndicatorConfig = RingLook };
        // The character's Model is filled in while the children are built, before the character is
        // attached and before CargoObject reads its transform.
        var cargo = Objects.New("Cargo").OnLayer(GameLayers.Player)
            .Holding(Objects.New("Model").Holding(figure).As(out character.Model), Objects.New("Circle").With(circle))
            .With(capsule)
            .With(new CharacterControllerWrapper { CharacterController = new CapsuleController(capsule) })
            .With(character)
            .With(health)
            .With(new CharacterMotor { Walls = LayerSet.None, ImpactShare = 0, Weight = Weight })
            .With(new HealthBarMarker { TargetKind = HealthBarTarget.Ally, Offset = Vector3.Up * 3.4f })
            .With(bar)
            .With(new CargoBumper { Radius = Radius })
            .With(Seats(figure.Find("Hull")!));
        return cargo
            .With(new CargoObject
            {
                Character = character, HealthBar = bar, ModelTransform = character.Model.Transform, IndicatorInitializer = circle,
            })
            .With(Hurting(cargo, figure))
            .Holding(Mood(figure), Repaired(figure))
            .Wire(CelebrateRepair);
    }

    /// <summary>Turrets ride on the fenders and on the cab. Two lots of three can be out at once.</summary>
    static CargoTransformEmitter Seats(SceneObject hull)
    {
        // Heights and places follow CargoModel's hull: the fenders' tops lie at 0.865 and reach
        // 1.1 to the front and back, so seats 0.95 apart still stand on them.
        const float TurretScale = 0.75f, Fender = 0.86f, Apart = 0.95f;
        var cab = Seat(0, 1.6f, 0.76f);
        List<Transform> seats =
        [
            Seat(1, Fender, 0), Seat(-1, Fender, 0), cab,
            Seat(1, Fender, -Apart), Seat(-1, Fender, -Apart), Seat(1, Fender, Apart), Seat(-1, Fender, Apart),
        ];
        return new() { AttachmentPlacements = seats, DefaultPlacement = cab };

        Transform Seat(float x, float y, float z)
        {
            // As a child of the hull the seat shares its rattle and slump. The figure's scale
            // applies too: 0.75 times 0.95 is about 0.71.
            hull.Holding(Objects.New("Seat").At(x, y, z).Scaled(TurretScale).As(out Transform seat));
            return seat;
        }
    }

    /// <summary>
    /// The punch works on the whole figure, while CargoMood writes only to parts inside it each
    /// frame, so neither overwrites the other.
    /// </summary>
    static HealthFeedbacks Hurting(SceneObject cargo, SceneObject figure) => new()
    {
        Hit = cargo.Playing(
            Sound("cargo-hurt"),
            Burst(BattleEffects.Pop, Plating, scale: 0.6f, height: 1.2f),
            new PunchFeedback(figure.Transform) { Amount = new(0.08f, -0.1f, 0.08f) }),
        Death = cargo.Playing(
            Sound("cargo-broken"),
            Burst(BattleEffects.Pop, Plating, scale: 1.8f, height: 1.2f),
            Burst(BattleEffects.Puff, Dust, scale: 2.6f, height: 0.6f),
            Burst(BattleEffects.Bang, Flames, scale: 2.2f, height: 1.2f),
            Burst(BattleEffects.Shockwave, Flames, scale: 0.8f, height: 0.5f),
            new CameraShakeFeedback(0.7f)),
    };

    /// <summary>
    /// It must hang somewhere under the cargo, because CargoMood looks for Health in its parents.
    /// The smoke starts inactive and is switched by CargoMood.
    /// </summary>
    static SceneObject Mood(SceneObject figure) => Objects.New("Mood")
        .Holding(Layered("Smoke", Haze(0, size: (0.5f, 0.9f), speed: (0.3f, 1.2f), lift: (4, 7), life: (0.7f, 1.1f)).Steady(9))
            .At(0, 1.6f).Inactive().As(out var smoke))
        .With(new CargoMood
        {
            Hull = figure.Find("Hull")!.Transform,
            Eyes = figure.Find("Eyes")!.Transform,
            Core = figure.Find("Core")!.Transform,
            Aerial = figure.Find("Aerial")!.Transform,
            Smoke = smoke,
        });

    static SceneObject Repaired(SceneObject figure) => Objects.New("Repaired").With(new FeedbackPlayer(
        Sound("cargo-repaired"),
        Burst(BattleEffects.Uplift, Plating),
        new PunchFeedback(figure.Transform) { Amount = new(-0.3f, 0.4f, -0.3f), Seconds = 0.5f }));

    static void CelebrateRepair(SceneObject cargo)
    {
        var repaired = cargo.Find("Repaired")!.Require<FeedbackPlayer>();
        // Kept for each wiring. Revived, Died, Revived gives silence, then true, then one
        // celebration.
        bool wasBroken = false;
        var health = cargo.Require<Health>();
        health.Died.Add(_ => wasBroken = true);
        health.Revived.Add(_ =>
        {
            // Its first appearance is a revival too, but nothing to celebrate.
            if (wasBroken) repaired.Play();
            wasBroken = false;
        });
    }
}
