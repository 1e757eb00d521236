/*
 * Supplies the weapons that SandSnakeHead gives to its WeaponHandler: Gland before it spits, Fangs
 * before it bites. The head sizes its warning lane and circle by the constants here, so the marks
 * and the harm must change together.
 */
using ActionKit;
using Game;
using static Content.Feedbacks;

namespace Content;

/// <summary>The two weapons between which a head of the sand snake changes. Their damage comes from the table.</summary>
static class SandSnakeArms
{
    public const float BiteRadius = 2.8f;
    /// <summary>
    /// A glob touches the robot when their centres are nearer than both radii together, so the lane
    /// reaches that far to either side of the line of flight.
    /// </summary>
    public const float LaneWidth = 2 * (GlobRadius + Warnings.RobotRadius), LaneLength = 20;

    const float GlobRadius = 0.6f;

    static readonly Mesh Drop = Rig.Mesh(m => m
        .Ball(new Paint(Colour.Hex(0xFF3A1F), Glow: 0.8f), Vector3.Zero, new(1.1f, 1, 1.5f), segments: 8)
        .Ball(Paint.Glowing(Shots.Core), new(0, 0.3f, 0.15f), new(0.6f, 0.55f, 0.8f), segments: 6));

    static readonly Template Glob = new(() =>
    {
        var glob = Shots.OfEnemy(Rig.Part("Glob", Drop), new Projectile(), Shots.Flame, GlobRadius, lifetime: 0.8f);
        glob.GrantGrace();
        return glob.MarkingItsWay().With(new Trail { Colour = Shots.Flame, Width = 0.9f, Life = 0.15f, Glows = false });
    });

    /// <summary>Spits a string of three globs down one lane.</summary>
    public static Template Gland { get; } = new(() =>
    {
        var gland = Objects.New("Gland");
        var pool = gland.Add(new SimplePool { Builder = Glob, Size = 0 });
        // The burst spans 0.16 seconds, well within the 0.35 for which the head holds the trigger.
        // "Spit" must match the animation graph, and "Mouth" the object in the model.
        return gland.With(new ProjectileWeaponInitializer { Pooler = pool }).With(new ProjectileWeapon
        {
            Automatic = false, TimeBetweenUses = 0.5f, BurstMode = true, BurstLength = 3, BurstInterval = 0.08f,
            StartTrigger = "Spit", Muzzles = [new("Mouth")], FlightHeight = 1,
            StartFeedback = gland.Playing(Sound("snake-spit")),
            ShotFeedback = gland.Playing(Burst(BattleEffects.MuzzleFlash, Shots.Flame, scale: 1.8f)),
        });
    });

    public static Template Fangs { get; } = new(() =>
    {
        var fangs = Objects.New("Fangs");
        var snap = fangs.Playing(Sound("snake-snap"), Burst(BattleEffects.Puff, Warnings.Dust, scale: BiteRadius));
        // No pose is given because SandSnakeHead.Snap sets off "Bite" itself.
        return fangs.With(ArcBlow.RoundWeapon(BiteRadius, ahead: 0, pose: null, snap));
    });
}
