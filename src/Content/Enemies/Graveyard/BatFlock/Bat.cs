/*
 * Builds one bat as a pooled projectile and steers it by its age alone. While it hovers, the
 * script holds its speed multiplier at 0, and afterwards at 1, writing it anew in each frame.
 * BatFlock fires the bats as one volley and takes the length of its lane and of its warning from
 * the constants here, so a change of speed or time moves the mark with it.
 */
using ActionKit;
using Game;
using static Content.Feedbacks;
using static Content.Rig;

namespace Content;

/// <summary>One of a flock: a projectile that can be shot down. It hovers in its place in the wedge, and then flies straight.</summary>
sealed class Bat : ProjectileBehaviour
{
    public const float HoverSeconds = 1.2f, FlightSeconds = 3, Speed = 9.5f, Height = 0.8f;

    /// <summary>The whole wedge has gone by in this time.</summary>
    const float PassingSeconds = 0.9f;

    const uint Fur = 0x3A2444, Skin = 0xC8306E;

    /// <summary>
    /// Runs from the shoulder at x = 0 out to the tip at 0.9 and back. Both wings use this one
    /// shape; the left is turned half round z to reach the other side.
    /// </summary>
    static readonly Vector2[] WingOutline =
        [new(0, 0.16f), new(0.45f, 0.42f), new(0.9f, -0.2f), new(0.56f, -0.08f), new(0.42f, -0.36f), new(0.24f, -0.14f), new(0, -0.28f)];

    static readonly Mesh Body = Mesh(m => m
        .Ball(Fur, Vector3.Zero, new(0.56f, 0.5f, 0.66f), segments: 6, rings: 4)
        .Mirrored(() => m
            .Cone(Fur, new(0.18f, 0.36f, 0), new(0.24f, 0.4f, 0.2f), new(-10, 0, -18), segments: 3)
            .Quad(Paint.Glowing(0xFFC23A), new(0.12f, 0.19f, 0.24f), new(0.15f, 0.13f), new(45, 20, 0))));

    static readonly Mesh Wing = Mesh(m => m.Extrude(Skin, Vector3.Zero, WingOutline, depth: 0.05f, Forwards));

    /// <summary>
    /// The wings turn by opposite angles, so that they beat together, about four times a second;
    /// the body dips against them.
    /// </summary>
    static readonly AnimationClip Flap = AnimationClip.Loop("Flap", 0.24f)
        .Turn("WingL", Beat.Sway, z: -36).Turn("WingR", Beat.Sway, z: 36).Move("Body", Beat.Sway, y: -0.08f);

    static readonly AnimationGraph Graph = new(Flap);

    /// <summary>
    /// Seconds since this bat was last activated. It is reset then, because a pooled bat would
    /// otherwise return with its old age and skip the hover.
    /// </summary>
    float age;

    public static Template Template { get; } = new(Build);

    protected override void OnActivated()
    {
        age = 0;
        // Needs a Health on the projectile, as no null is expected here.
        Projectile.Health!.Killer = Killer.Player;
        // Ten that beat in time would look like one cloth.
        Object.InChildren<Animator>(inactiveToo: true)!.Speed = Rand.Range(0.75f, 1.25f);
    }

    // The marked lane depends on its speed, so no table may change that.
    protected override void OnFrame(float dt) => Projectile.SpeedMultiplier = (age += dt) < HoverSeconds ? 0 : 1;

    static SceneObject Build()
    {
        var figure = Objects.New("Figure").With(new Animator { Graph = Graph }).Holding(Part("Body", Body).At(0, 0.3f)
            .Holding(
                Part("WingR", Wing).At(0.16f, 0).Scaled(0.72f),
                Part("WingL", Wing).At(-0.16f, 0).Turned(0, 0, 180).Scaled(0.72f)));
        var flight = new Projectile { Speed = Speed * Projectile.SpeedUnit };
        // Lives 1.2 + 3 = 4.2 s, hover included, so the flight itself keeps its full 3 s.
        var bat = Shots.OfEnemy(Objects.New("Bat").Holding(figure), flight, Colour.Hex(Skin), 0.4f, HoverSeconds + FlightSeconds)
            .OnLayer(GameLayers.Enemy);
        // Set after Shots.OfEnemy, so that this value stands: no layer counts as an obstacle, and
        // the wedge flies on over the tombs.
        flight.ObstacleLayers = LayerSet.None;
        bat.Require<SphereCollider>().IsTrigger = false;
        // Otherwise each row would take its own bite.
        bat.Require<TouchDamage>().InvincibilityDuration = PassingSeconds;
        // Played at each activation and over after 0.6 s, half of the hover, so the bat has its
        // true size before it sets off.
        bat.Playing(new PunchFeedback(figure.Transform) { Amount = new(-0.9f), Seconds = 0.6f }).PlaysWhenActivated = true;
        // The experience is dropped 0.8 lower than the bat, on the ground beneath its flight. In
        // the last 0.2 s of its life the figure shrinks to a twentieth.
        return bat.MarkingItsWay().With(new Bat())
            .With(new EnemyTypeMarker { Type = ConcreteEnemyType.BatFlock })
            .With(new IgnoreEntityCounter())
            .With(new CharacterDropPickableOnDeath { PossibleDrop = [new(PickableItemType.XP, 100)], SpawnOffset = Vector3.Down * Height })
            .With(new HealthFeedbacks
            {
                Hit = bat.Playing(Sound("hit")),
                Death = bat.Playing(Sound("bat-squeak"), Burst(BattleEffects.Pop, Colour.Hex(Skin), scale: 0.7f)),
            })
            .With(new LifeTimeModifiersApplier
            {
                Duration = 0.2f,
                LifeTimeModifiers = [new ScaleLifeTimeModifier { ScaleTarget = figure.Transform, EndScale = new(0.05f) }],
            });
    }
}
