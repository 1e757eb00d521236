using ActionKit;
using Game;
using static Content.Feedbacks;
using static Content.Rig;

namespace Content;

/// <summary>The two weapons between which the reaper changes. Both take their damage from the table's ability "Scythe".</summary>
static class ReaperArms
{
    /// <summary>How far the scythe flies, and how near to its middle the robot is hit.</summary>
    public const float ScytheReach = 14, ScytheRadius = 1.9f;

    /// <summary>A returning shot flies this much farther than it is told.</summary>
    const float Overshoot = 1.25f;

    static readonly AnimationGraph Spin = new(AnimationClip.Loop("Spin", 0.3f).Turn("Hub", Beat.Roll, y: -360));

    static readonly Template FlyingScythe = new(() =>
    {
        var hub = Objects.New("Hub").Holding(Part("Scythe", ReaperModel.Scythe).At(0.5f, 0, -1).Turned(Forwards.X, 0, 0).Scaled(0.7f));
        var flight = new Projectile();
        var scythe = Shots.OfEnemy(Objects.New("FlyingScythe").Holding(hub), flight, Shots.Flame, ScytheRadius - Warnings.RobotRadius);
        flight.ObstacleLayers = LayerSet.None;
        scythe.Require<TouchDamage>().InvincibilityDuration = Warnings.Grace;
        return scythe.With(new ReverseDirectionProjectile()).With(new Animator { Graph = Spin })
            .With(new Trail { Colour = Shots.Flame.WithAlpha(0.5f), Width = 2.4f, Life = 0.2f, Glows = false });
    });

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
            .Wire(static self => self.Require<ProjectileWeapon>().ProjectileSpawned.Add(
                static scythe => scythe.Require<ReverseDirectionProjectile>().Initialize(ScytheReach / Overshoot)));
    });

    /// <summary>The land's point selector hands it the graves round the robot.</summary>
    public static Template Graves { get; } = new(() => Loaded("Graves", OpeningGrave.Template).With(new AreaOfEffectProjectileWeapon
    {
        Automatic = false, ProjectilesPerShot = 10, MaximumRadius = 8, IncreaseRadius = true, IncreaseRadiusStep = 0.6f,
    }));

    static SceneObject Loaded(string name, Template shot)
    {
        var weapon = Objects.New(name);
        return weapon.With(new ProjectileWeaponInitializer { Pooler = weapon.Add(new SimplePool { Builder = shot, Size = 0 }) });
    }
}
