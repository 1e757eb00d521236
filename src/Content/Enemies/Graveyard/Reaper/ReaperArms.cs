/*
 * Builds the two weapons as templates, each a Loaded object whose pool makes one kind of shot.
 * ThrownScythe sends out a spinning scythe that pierces what it hits and is recalled at
 * ScytheReach; Graves scatters ten OpeningGrave shots. Reaper selects between them, and sizes its
 * lane marks by the reach and radius given here.
 */
using ActionKit;
using Game;
using static Content.Feedbacks;
using static Content.Rig;

namespace Content;

/// <summary>The two weapons between which the reaper changes. Both take their damage from the table's ability "Scythe".</summary>
static class ReaperArms
{
    /// <summary>How far the scythe flies.</summary>
    public const float ScytheReach = 14;

    /// <summary>How near to the scythe's middle the robot is hit.</summary>
    public const float ScytheRadius = 1.9f;

    /// <summary>
    /// One full turn in 0.3 seconds. It turns "Hub" and not the projectile itself, whose direction
    /// of flight stays untouched.
    /// </summary>
    static readonly AnimationGraph Spin = new(AnimationClip.Loop("Spin", 0.3f).Turn("Hub", Beat.Roll, y: -360));

    /// <summary>
    /// A glowing ring of radius 1.9, which shows the distance at which the robot is hit.
    /// </summary>
    static readonly Mesh Blur = Mesh(m => m
        .Torus(Paint.Glowing(0xFF8A3A), Vector3.Zero, new(2 * ScytheRadius, 0.22f, 2 * ScytheRadius), segments: 16, sides: 4));

    static readonly Template FlyingScythe = new(() =>
    {
        // The scythe is laid flat and shifted so that the hub lies between shaft and blade. At
        // 0.75 of its size the blade reaches to about -1.97 along x, close to the ring.
        var hub = Objects.New("Hub").Holding(
            ReaperModel.Scythe(bladeTilt: 0).At(0.7f, 0.1f, -0.9f).Turned(Forwards.X, 0, 0).Scaled(0.75f),
            Part("Blur", Blur));
        var flight = new Projectile();
        // The robot's own radius is taken off, so that contact begins when the two middles are 1.9
        // apart.
        var scythe = Shots.OfEnemy(Objects.New("FlyingScythe").Holding(hub), flight, Shots.Flame, ScytheRadius - Warnings.RobotRadius);
        // Obstacles do not stop it; its way out is ended by the recall instead.
        flight.ObstacleLayers = LayerSet.None;
        scythe.GrantGrace();
        return scythe.With(new ReverseDirectionProjectile()).With(new Animator { Graph = Spin });
    });

    /// <summary>
    /// StartTrigger "Attack" plays the throwing clip in ReaperMoves. The counter keeps track of the
    /// shots in the air, on which the boss waits before it catches.
    /// </summary>
    public static Template ThrownScythe { get; } = new(() =>
    {
        var arm = Loaded("ThrownScythe", FlyingScythe);
        return arm
            .With(new ProjectileWeapon
            {
                Automatic = false, Piercing = true, PierceCount = 99, FlightHeight = null, StartTrigger = "Attack",
                ShotFeedback = arm.Playing(Sound("scythe-swing")),
            })
            .With(new ProjectilesActiveCounter())
            .With(new ShotRecall { Reach = ScytheReach });
    });

    /// <summary>The land's point selector hands it the graves round the robot.</summary>
    public static Template Graves { get; } = new(() => Loaded("Graves", OpeningGrave.Template).With(new AreaOfEffectProjectileWeapon
    {
        Automatic = false, ProjectilesPerShot = 10, MaximumRadius = 8, IncreaseRadius = true, IncreaseRadiusStep = 0.6f,
    }));

    /// <summary>
    /// The pool is added to the weapon itself, and the initializer is given that same pool.
    /// </summary>
    static SceneObject Loaded(string name, Template shot)
    {
        var weapon = Objects.New(name);
        return weapon.With(new ProjectileWeaponInitializer { Pooler = weapon.Add(new SimplePool { Builder = shot, Size = 0 }) });
    }
}
