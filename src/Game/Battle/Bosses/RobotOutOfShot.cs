using ActionKit;

namespace Game;

/// <summary>
/// Keeps the robot out of the picture of a boss who arrives, changes or dies: it is blown aside, as it would stand before his face, and its
/// health bar is hidden. While he arrives or dies, it looks at him.
/// </summary>
public sealed class RobotOutOfShot : Script, IBusListener<BossArrived>, IBusListener<BossTurned>, IBusListener<BossFell>
{
    /// <summary>
    /// How far from a body's middle the robot no longer covers it: to the sides, and nearer to and farther from the camera.
    /// </summary>
    const float Beside = 5, Before = 4.5f, Behind = 5;

    /// <summary>Counts the way through a wall as that many times as long.</summary>
    const float Blocked = 10;

    public BattleOutcome Outcome = null!;
    public float ArrivalSeconds = 2.4f, TurnSeconds = 0.8f, DeathSeconds = 3;

    IReadOnlyList<Vector3> bodies = [];
    float left;
    Vector3? sight;
    bool isWatching;

    public void OnBusEvent(BossArrived e) => Present(e.Boss, ArrivalSeconds);
    public void OnBusEvent(BossTurned e) => Clear(e.Places, TurnSeconds);
    public void OnBusEvent(BossFell e) => Present(e.Boss, DeathSeconds);

    protected override void OnActivated() => this.ListenToBus();

    protected override void OnFrame(float dt)
    {
        if (left <= 0 || LevelManager.Player is not { } robot) return;
        left -= dt;
        Watch(robot);

        // After a victory nobody needs it any more.
        if (left <= 0 && Outcome.ExitType is null) ShowBar(true);
        var motor = robot.Require<CharacterMotor>();
        var way = WayOut(robot.Transform.Position);
        if (way != Vector3.Zero) motor.Impact(way, way.Length() * CharacterMotor.ImpactFading);
    }

    static void ShowBar(bool shown) => LevelManager.Player?.Get<HealthBarMarker>()?.SetVisible(shown);

    void Clear(IReadOnlyList<Vector3> shown, float seconds)
    {
        (bodies, left, sight) = (shown, seconds, null);
        ShowBar(false);
    }

    void Present(SceneObject boss, float seconds)
    {
        var place = boss.Transform.Position;
        Clear([place], seconds);
        sight = place;
    }

    /// <summary>Only while it stands and has nothing to aim at, so that its shots and its steps stay as they are.</summary>
    void Watch(Character robot)
    {
        if (robot.Ability<OrientationAbility>() is not { } orientation) return;
        bool isFree = robot.Require<CharacterMotor>().Velocity == Vector3.Zero
            && robot.Ability<SteerableAutoAim>() is not { Aim.IsSet: true };
        var way = left > 0 && isFree && sight is { } boss ? (boss - robot.Transform.Position).Flat : Vector3.Zero;
        if (isWatching || way != Vector3.Zero) orientation.AimDirection = way;
        isWatching = way != Vector3.Zero;
    }

    /// <summary>The shortest, and none where the robot covers nobody.</summary>
    Vector3 WayOut(Vector3 robot)
    {
        Vector3? nearest = null;
        float least = float.MaxValue;
        foreach (var body in bodies.Where(body => Covers(body, robot)))
        {
            foreach (var place in new[]
                { robot with { X = body.X - Beside }, robot with { X = body.X + Beside }, robot with { Z = body.Z - Before } })
            {
                float far = Vector3.Distance(robot, place) + Blocked * Vector3.Distance(place, Terrain.NearestOpen(place));
                if (far >= least || bodies.Any(other => Covers(other, place))) continue;
                (nearest, least) = (place, far);
            }
        }
        return (nearest - robot)?.Flat ?? Vector3.Zero;
    }

    static bool Covers(Vector3 body, Vector3 robot)
    {
        const float Rim = 0.01f;
        var apart = robot - body;
        return MathF.Abs(apart.X) < Beside - Rim && apart.Z > Rim - Before && apart.Z < Behind;
    }
}
