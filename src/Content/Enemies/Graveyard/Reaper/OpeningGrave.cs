/*
 * A projectile that stays where it is put and runs through a warning, a short harmful moment and a
 * burst. OnActivated settles the place and the length of the warning, and OnFrame then advances
 * age until the grave switches itself off. Show derives the mark, the harmful zone and the bones
 * from age and warning alone, so it must be called after either changes.
 */
using ActionKit;
using Game;
using static Content.Feedbacks;
using static Content.Rig;

namespace Content;

/// <summary>A grave that is marked, and from which bones then burst: the nearer to the robot, the sooner. A spent one is safe.</summary>
sealed class OpeningGrave : ProjectileBehaviour
{
    /// <summary>
    /// At 5 units from the robot the warning lasts 1.1 + 5 * 0.11 = 1.65 seconds. The grave then
    /// harms for 0.15 seconds, while the bones stay in sight for 0.7.
    /// </summary>
    const float Radius = 2.3f, LeastWarning = 1.1f, WarningPerUnit = 0.11f, HarmSeconds = 0.15f, BurstSeconds = 0.7f;

    static readonly Mesh Bones = Mesh(m => m
        .Round(7, () => m.Cone(Undead.Bone, new(0, 0.7f, 1.6f), new(0.6f, 1.8f, 0.6f), new(24, 0, 0), segments: 4))
        .In(new(0, 1.3f, 0), new(-45, 180, 0), 1.7f, () => m.Skull(burning: true, segments: 8)));

    /// <summary>
    /// The bones overshoot to 1.1 after about 0.1 seconds, stand at full height, and sink back from
    /// 0.49 seconds on.
    /// </summary>
    static readonly Beat Thrust = Beat.Keys((0, 0), (0.14f, 1.1f), (0.3f, 1), (0.7f, 1), (1, 0));

    public GroundMark Mark = null!;
    public Transform Spikes = null!;
    public FeedbackPlayer Eruption = null!;

    /// <summary>
    /// Seconds since activation, and the age at which the bones burst. Both are set anew at each
    /// activation, since a pooled grave is used again.
    /// </summary>
    float warning, age;

    public static Template Template { get; } = new(() =>
    {
        var grave = Objects.New("OpeningGrave").Holding(Part("Bones", Bones).As(out var bones));
        var harm = Warnings.Harm(grave, Radius, push: 12);
        return grave.With(new DamageZoneConnector { Zones = [new(harm)] })
            .With(new PooledObject())
            .With(new Projectile { OwnMovement = false }).With(new FallsWithOwner())
            .With(new OpeningGrave
            {
                Mark = grave.Add(Warnings.Mark(MarkShape.Circle, Radius)), Spikes = bones.Transform,
                Eruption = grave.Playing(
                    Sound("grave-open", volume: 2.5f), Sound("bone-rattle", pitch: 0.7f), new CameraShakeFeedback(0.12f),
                    Burst(BattleEffects.Pop, Undead.Earth, scale: 1.3f)),
            });
    });

    /// <summary>Beyond the arena's fence nobody can stand, and nothing needs a warning.</summary>
    bool CanHit => Vector3.Distance(Transform.Position, Terrain.NearestOpen(Transform.Position, Warnings.RobotRadius)) < Radius;

    /// <summary>
    /// The place must be final before the warning is measured, because FindRoom may move the grave.
    /// Without a player the grave measures from itself, which gives the shortest warning.
    /// </summary>
    protected override void OnActivated()
    {
        var robot = LevelManager.Player?.Transform ?? Transform;
        if (CanHit) Transform.Position = Terrain.NearestOpen(Transform.Position, Warnings.Inset * Radius);
        // FindRoom comes first, so that CanHit judges the place it ends at.
        bool hasRoom = FindRoom(robot.Position) && CanHit;
        warning = LeastWarning + WarningPerUnit * Vector3.Distance(robot.Position, Transform.Position);
        // Without room the grave starts at its end: no mark, no harm, no eruption, and the next
        // frame switches it off.
        age = hasRoom ? 0 : warning + BurstSeconds;
        Show();
    }

    protected override void OnFrame(float dt)
    {
        // Compared before age grows, so the eruption plays only in the frame that crosses the end
        // of the warning.
        if (age < warning && age + dt >= warning) Eruption.Play();
        age += dt;
        Show();
        if (age >= warning + BurstSeconds) Object.Active = false;
    }

    /// <summary>An arena holds few graves, and the land names some twice: such a one is dug afresh near the robot.</summary>
    bool FindRoom(Vector3 robot)
    {
        const int Attempts = 24;
        const float Nearest = 2.5f, Farthest = 10;
        // The grave leaves itself out, as it would otherwise be too near to itself at distance 0.
        var taken = Objects.All<OpeningGrave>().Where(grave => grave != this).Select(grave => grave.Transform.Position).ToList();
        for (int attempt = 0; attempt < Attempts; attempt++)
        {
            // The given place is tried before any other. More than 4.6 units between middles keeps
            // two circles of radius 2.3 apart.
            if (taken.TrueForAll(other => Vector3.Distance(other, Transform.Position) > 2 * Radius)) return true;
            // The search widens with each attempt: 2.5 units from the robot at first, 6.25 at
            // attempt 12. The cast prevents a whole-number division, which would give 0 each time.
            var way = Vector3.FromYaw(Rand.Range(0f, 360)) * Maths.Lerp(Nearest, Farthest, (float)attempt / Attempts);
            Transform.Position = Terrain.NearestOpen(robot + way, Warnings.Inset * Radius);
        }
        return false;
    }

    /// <summary>
    /// The warning is at least 1.1 seconds, so the division by it is sound.
    /// </summary>
    void Show()
    {
        (Mark.Visible, Mark.Material.Fill) = (age < warning, Maths.Clamp01(age / warning));
        Projectile.Touch!.Enabled = age >= warning && age < warning + HarmSeconds;
        Spikes.Object.Active = age >= warning;
        // The added 0.01 keeps the height above zero where Thrust is 0, at the start and the end
        // of the burst.
        Spikes.LocalScale = new(1, 0.01f + Thrust.At(Maths.Clamp01((age - warning) / BurstSeconds)), 1);
    }
}
