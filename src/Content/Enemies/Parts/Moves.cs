using ActionKit;
using Game;
using static Content.Feedbacks;

namespace Content;

/// <summary>One step of an attack pattern: what the enemy does, and until when.</summary>
public sealed record Move(BrainDecision Until, params BrainAction[] Actions)
{
    /// <summary>While this holds at its end, the pattern goes back that many steps instead of on.</summary>
    public (BrainDecision While, int Steps)? Repeats { get; init; }

    /// <summary>No attack is under way: the enemy may wait here for a dead robot, or change its pattern.</summary>
    public bool IsLull { get; init; }
}

/// <summary>The words for enemies that fight by a pattern: warn, strike, pause, and round again.</summary>
public static class Moves
{
    /// <summary>Seconds between decisions. A blow must land when its warning is full, not at some later thought.</summary>
    const float Alertness = 0.03f;

    /// <summary>It comes no nearer between attacks, so that the next can be seen and dodged.</summary>
    const float StalkingDistance = 3.5f;

    /// <summary>A dash hurts this far beyond the body, which the robot would otherwise stop untouched.</summary>
    const float RamReach = 0.15f;

    public static AnimatorTriggerAction Pose(string trigger) => new() { Trigger = trigger };

    public static Move For(float seconds, params BrainAction[] actions) => new(new TimeInStateDecision(seconds), actions);

    /// <summary>Until its dash, leap or blow is over.</summary>
    public static Move Do(params BrainAction[] actions) => new(new DoneDecision(), actions);

    public static Move Rest(float seconds) => For(seconds, new StopAction()) with { IsLull = true };

    public static Move Approach(float distance) =>
        new(new DistanceDecision { AtMost = distance, NeedsClearWay = true }, new MoveToTargetAction()) { IsLull = true };

    /// <param name="pace">The share of its speed.</param>
    public static Move Stalk(float seconds, float pace = 1) =>
        For(seconds, new MoveToTargetAction { Pace = pace, StopDistance = StalkingDistance }) with { IsLull = true };

    /// <summary>States that follow one another and then begin again. The first is called by the name and 0.</summary>
    /// <param name="lull">Adds ways out to each state in which no attack is under way.</param>
    public static BrainState[] Cycle(string name, Action<BrainState> lull, params Move[] moves) => [.. moves.Select((move, i) =>
    {
        var state = new BrainState($"{name}{i}", move.Actions) { IsLull = move.IsLull };
        if (move.IsLull)
        {
            state.Actions.Add(new RestoreBiteAction());
            lull(state);
        }
        if (move.Repeats is var (again, steps)) state.When(again, $"{name}{i - steps}");
        return state.When(move.Until, $"{name}{(i + 1) % moves.Length}");
    })];

    /// <summary>The moves of a <c>Dash</c>, each dash aimed that many seconds ahead of the robot and followed by the ending.</summary>
    public static Move[] Leading(Move[] dashes, float lead, params Move[] ending)
    {
        var (warning, again) = (dashes[^3], dashes[^1]);
        var (more, steps) = again.Repeats!.Value;
        return
        [
            .. dashes[..^3], warning with { Actions = [new LeadTargetAction { Seconds = lead }, .. warning.Actions] },
            dashes[^2], .. ending, again with { Repeats = (more, steps + ending.Length) },
        ];
    }

    public static TouchDamage BiteOf(SceneObject enemy) => enemy.Find("Bite")!.Require<TouchDamage>();

    extension(SceneObject enemy)
    {
        /// <summary>Gives it a brain that looks for the robot and then keeps to one pattern.</summary>
        public SceneObject Cycling(params Move[] moves)
        {
            var seek = EnemyBrains.Seeking(then: "Fight0");
            return enemy.Alert([seek, .. Cycle("Fight", state => state.Unless(new TargetAliveDecision(), seek.Name), moves)]);
        }

        /// <summary>Gives it a brain that keeps time.</summary>
        /// <remarks>
        /// A dash, a leap or death switches its plain touch off until the next lull: a bite would shield the robot from the blow.
        /// </remarks>
        public SceneObject Alert(params BrainState[] states)
        {
            enemy.WithBrain(states).Require<Brain>().UpdateInterval = Alertness;
            return enemy.Find("Bite") is null ? enemy : enemy.Wire(static self =>
            {
                var (character, bite) = (self.Require<Character>(), BiteOf(self));
                character.Condition.Changed.Add(() => bite.Enabled &= character.CanMove);
            });
        }

        public FeedbackAction Plays(params Feedback[] effects) => new() { Feedback = enemy.Playing(effects) };

        /// <summary>A round area below the model that hurts the robot while it is enabled.</summary>
        /// <param name="radius">As the warning shows it: the robot is hit when its middle is inside.</param>
        public TouchDamage Zone(string name, float radius, float ahead = 0, float push = 16)
        {
            var zone = Warnings.Harm(Objects.New(name).At(0, 0, ahead), radius, push);
            zone.Owner = enemy;
            enemy.Require<Character>().Model!.Holding(zone.Object);
            return zone;
        }

        /// <summary>The dashes of that variant of the table's ability "Dash", each down a marked lane.</summary>
        public Move[] Dash(string variant)
        {
            float radius = enemy.Require<CapsuleCollider>().Radius + Warnings.RobotRadius + RamReach;
            var (zone, lane) = (enemy.Zone("Ram", radius), Warnings.Lane(2 * radius));
            lane.Tail = 2 * radius;
            enemy.Require<Character>().Model!.Holding(lane.Object.At(0, 0, radius));

            var dash = new DashDamageAction { AlongFacing = true, DamageZone = zone };
            var way = DashWay.Of(dash, width: 2 * radius);
            enemy.Require<Character>().Model!.Holding(way);
            var warned = new TimeInStateDecision();
            var context = enemy.Add(new DashContext { BeforeDashTime = warned, Dash = dash, DashIndicator = lane, DashDamageZone = zone });
            enemy.Tuned(new DashContextApplier { Name = "Dash", Target = context });

            var warning = new TelegraphAction { Feedback = enemy.Playing(Sound("telegraph")) };
            var clearing = new InvokeAction(brain => AttackPlaces.TakeAll(brain.Require<DashContext>().BeforeDashTime.MinTime));
            var whoosh = enemy.Plays(Sound("rush"), Burst(BattleEffects.Puff, Warnings.Dust, scale: radius));
            return
            [
                new(new AlwaysDecision(), new AIActionUpdateDashData { DashId = variant, DashContext = context }),
                new(warned, warning, clearing, new ActivateAction { Target = lane.Object }, Pose("Charge")),
                Do(dash, new ActivateAction { Target = way }, whoosh),
                new(new AlwaysDecision()) { Repeats = (new AIDecisionCanDash { DashContext = context }, 2) },
            ];
        }
    }

    /// <summary>Switches the enemy's plain touch on again, as soon as it can move.</summary>
    sealed class RestoreBiteAction : BrainAction
    {
        TouchDamage? bite;

        public override void Initialise() => bite = Brain.Object.Find("Bite")?.Require<TouchDamage>();

        public override void Perform() => bite?.Enabled = Brain.Character!.CanMove;
    }
}
