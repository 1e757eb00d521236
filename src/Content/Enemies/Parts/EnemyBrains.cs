using ActionKit;
using Game;

namespace Content;

/// <summary>The ways in which common enemies fight. Each waits while no robot lives.</summary>
public static class EnemyBrains
{
    const string Seek = "Seek", Chase = "Chase", Attack = "Attack", Rest = "Rest";

    /// <summary>Farther than any field is wide.</summary>
    public const float Sight = 200;

    /// <summary>Walks at the robot, and snaps when it is near.</summary>
    /// <param name="walk">Unless given, the straight way.</param>
    public static SceneObject Chasing(this SceneObject enemy, MoveToTargetAction? walk = null)
    {
        const float SnapDistance = 2.2f, SnapSeconds = 0.7f;
        walk ??= new MoveToTargetAction();
        return enemy.WithBrain(
            Seeking(),
            Hunting(walk).When(new DistanceDecision { AtMost = SnapDistance }, Attack),
            new BrainState(Attack, walk, new AnimatorTriggerAction { Trigger = "Attack" })
                .When(new TimeInStateDecision(SnapSeconds), Chase));
    }

    /// <summary>Circles the robot near enough to be seen in an upright window, and stands to shoot.</summary>
    /// <param name="first">States that come before it looks for the robot; the last leads to "Seek".</param>
    public static SceneObject Shooting(this SceneObject enemy, float range = 7, params BrainState[] first) => enemy.WithBrain([
        .. first,
        Seeking(),
        Hunting(new KeepDistanceAction { MinDistance = range - 2.5f, MaxDistance = range - 1, Circles = true })
            .When(new DistanceDecision { AtMost = range }, Attack),
        new BrainState(Attack, new StopAction(), new ShootAction()).When(new ShotsDoneDecision(), Rest),
        new BrainState(Rest, new KeepDistanceAction { MinDistance = range - 2.5f, MaxDistance = range, Circles = true })
            .When(new TimeInStateDecision(0.9f, 1.4f), Chase),
    ]);

    /// <summary>Is there a robot anywhere? It becomes the target.</summary>
    public static TargetInRadiusDecision SeesRobot() => new() { Radius = Sight, TargetLayers = GameLayers.Players };

    public static BrainState Seeking(string then = Chase) => new BrainState(Seek, new WanderAction { Pace = 0.5f })
        .When(SeesRobot(), then);

    static BrainState Hunting(BrainAction walk) => new BrainState(Chase, walk).Unless(new TargetAliveDecision(), Seek);
}
