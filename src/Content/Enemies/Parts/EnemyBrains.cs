using ActionKit;
using static Content.Answers;

namespace Content;

/// <summary>The ways in which common enemies fight. Each waits while no robot lives.</summary>
public static class EnemyBrains
{
    const string Seek = "Seek", Chase = "Chase", Attack = "Attack", Charge = "Charge", Rest = "Rest";
    /// <summary>Farther than any field is wide.</summary>
    public const float Sight = 200;

    public static readonly Colour Danger = Colour.Hex(0xFF4A2E);

    /// <summary>Walks at the robot, and snaps when it is near.</summary>
    public static SceneObject Chasing(this SceneObject enemy)
    {
        const float SnapDistance = 2.2f, SnapSeconds = 0.7f;
        var walk = new MoveToTargetAction();
        return enemy.WithBrain(
            Seeking(),
            Hunting(walk).When(new DistanceDecision { AtMost = SnapDistance }, Attack),
            new BrainState(Attack, walk, new AnimatorTriggerAction { Trigger = "Attack" })
                .When(new TimeInStateDecision(SnapSeconds), Chase));
    }

    /// <summary>Circles the robot near enough to be seen in an upright window, and stands to shoot.</summary>
    public static SceneObject Shooting(this SceneObject enemy, float range = 7) => enemy.WithBrain(
        Seeking(),
        Hunting(new KeepDistanceAction { MinDistance = range - 2.5f, MaxDistance = range - 1, Circles = true })
            .When(new DistanceDecision { AtMost = range }, Attack),
        new BrainState(Attack, new StopAction(), new ShootAction()).When(new ShotsDoneDecision(), Rest),
        new BrainState(Rest, new KeepDistanceAction { MinDistance = range - 2.5f, MaxDistance = range, Circles = true })
            .When(new TimeInStateDecision(0.9f, 1.4f), Chase));

    /// <summary>Marks a lane on the ground, rushes down it, and gets its breath back.</summary>
    public static SceneObject Dashing(this SceneObject enemy, float distance = 8)
    {
        const float Warning = 0.7f;
        var lane = new GroundMark
        {
            Shape = MarkShape.Strip, Width = 2 * enemy.Require<CapsuleCollider>().Radius, Length = distance, Pivot = new(0, distance / 2),
            Visible = false,
        };
        lane.Material.Tint = Danger;
        enemy.Require<Character>().Model!.Holding(Objects.New("Lane").With(lane));

        var telegraph = new TelegraphAction { Mark = lane, Seconds = Warning, Feedback = enemy.Playing(Sound("telegraph", volume: 0.7f)) };
        return enemy.WithBrain(
            Seeking(),
            Hunting(new MoveToTargetAction()).When(new DistanceDecision { AtMost = distance * 0.75f }, Charge),
            new BrainState(Charge, telegraph, new AnimatorTriggerAction { Trigger = "Charge" })
                .When(new TimeInStateDecision(Warning), Attack),
            new BrainState(Attack, new DashDamageAction { MaxDistance = distance, AlongFacing = true }).When(new DoneDecision(), Rest),
            new BrainState(Rest, new StopAction()).When(new TimeInStateDecision(0.8f, 1.3f), Chase));
    }

    public static BrainState Seeking(string then = Chase) => new BrainState(Seek, new WanderAction { Pace = 0.5f })
        .When(new TargetInRadiusDecision { Radius = Sight, TargetLayers = GameLayers.Players }, then);

    static BrainState Hunting(BrainAction walk) => new BrainState(Chase, walk).Unless(new TargetAliveDecision(), Seek);
}
