/*
 * Shows three stats of a robot and animates their rise to a new level. SetStats only stores the
 * numbers, and UpdateStats draws them with the equipment's share. An upgrade is queued as a step
 * forward, one count per stat and a step back, after which the new stats become the current ones.
 * Initialize must come before an upgrade is queued, as the stats to count are taken from the array
 * it fills.
 */
using ActionKit;

namespace Game;

/// <summary>Damage, health and speed as bars. For a new level it steps forward, counts each one up, and steps back.</summary>
public sealed class StatisticView : Script
{
    const float MoveSeconds = 0.2f;

    public StatisticElementView DamageElement = null!, HealthElement = null!, MovementSpeedElement = null!;

    /// <summary>Where it stands, and how large, while it counts.</summary>
    public Vector3 MoveOffset, EndScale = Vector3.One;

    public FeedbackPlayer? StartAnimateFeedback;

    StatisticElementView[] elements = [];
    CommonStats current;
    /// <summary>
    /// The resting pose, read once on creation, to which each upgrade show returns.
    /// </summary>
    Vector3 initPosition, initScale;

    public void Initialize() => elements = [DamageElement, HealthElement, MovementSpeedElement];

    public void SetRanges((float Min, float Max) damage, (float Min, float Max) health, (float Min, float Max) speed)
    {
        DamageElement.SetRange(damage.Min, damage.Max);
        HealthElement.SetRange(health.Min, health.Max);
        MovementSpeedElement.SetRange(speed.Min, speed.Max);
    }

    public void SetStats(CommonStats stats) => current = stats;

    /// <summary>The stats that were set, and beside them what the selected robot's equipment adds.</summary>
    public void UpdateStats()
    {
        // The equipment is worked out for the robot selected at this moment, so the stored stats
        // should be that robot's.
        var robot = ServiceLocator.GetManager<VehicleManager>().GetSelectedRobot();
        var worn = EquipmentManager.Model.GetData();
        foreach (var element in elements) element.SetYellowSlider();
        // Both parts are divided by RateOfFire: 30 damage with 5 added at a rate of 0.5 gives 60
        // and 10 more.
        DamageElement.UpdateText(current.DamagePerShot / current.RateOfFire, worn.GetAdditionalDamage(robot) / current.RateOfFire);
        HealthElement.UpdateText(current.Health, worn.GetAdditionalHealth(robot));
        MovementSpeedElement.UpdateText(current.MovementSpeed, worn.GetAdditionalMovementSpeed(robot));
    }

    public void Animate(Sequence sequence, CommonStats next)
    {
        var stages = new SequenceStageQueue();
        AddUpgradeToQueue(stages, next);
        stages.AddToSequence(sequence);
    }

    public void AddUpgradeToQueue(SequenceStageQueue queue, CommonStats next)
    {
        queue.AddStage(Move(initPosition + MoveOffset, EndScale));
        // Zip pairs by position, so the elements and NumbersOf must keep the same order: damage,
        // health, speed.
        foreach (var (element, from, to) in elements.Zip(NumbersOf(current), NumbersOf(next)))
        {
            element.SetGreenSlider();
            // Runs while the queue is being built, so the green gains show before any stage plays:
            // health going from 100 to 120 starts as 100 with 20 beside it, at a text multiplier
            // of 1.
            element.UpdateText(from, to - from);
            queue.AddStage(new SequenceChunkStage(element.GetSequenceStages(from, to, StartAnimateFeedback)));
        }
        queue.AddStage(Move(initPosition, initScale));
        queue.AddStage(new CallbackSequenceStage(() =>
        {
            // Stats change only when this last stage runs; until then, another upgrade would still
            // count from the old ones. UpdateStats then swaps green for the yellow of equipment.
            current = next;
            UpdateStats();
        }));
    }

    protected override void OnCreated()
    {
        initPosition = Transform.LocalPosition;
        initScale = Transform.LocalScale;
    }

    static float[] NumbersOf(CommonStats stats) => [stats.DamagePerShot / stats.RateOfFire, stats.Health, stats.MovementSpeed];

    MultiSequenceStage Move(Vector3 position, Vector3 scale) =>
        new(Transform.TweenScale(scale, MoveSeconds), Transform.TweenLocalPosition(position, MoveSeconds));
}
