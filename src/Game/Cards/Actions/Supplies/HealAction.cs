using ActionKit;

namespace Game;

/// <summary>Heals the robot by points, or by a share of one of its health's values.</summary>
public sealed class HealAction : RobotAction<HealDataModification>
{
    public override void Perform()
    {
        var (health, level) = (Robot.Require<Health>(), CurrentModification);
        float amount = level.HealthPercentage ? Percent(level.HealValue, of: ValueOf(level.HealSource, health)) : level.HealValue;
        health.HealWithTalent(amount);
    }

    static float ValueOf(HealActionSourceType source, Health health) => source switch
    {
        HealActionSourceType.Initial => health.Initial,
        HealActionSourceType.Current => health.Current,
        HealActionSourceType.Lost => health.Initial - health.Current,
        _ => throw new ArgumentOutOfRangeException(nameof(source), source, null),
    };
}

/// <summary>One level of <see cref="HealAction"/>.</summary>
public sealed class HealDataModification
{
    public float HealValue;

    /// <summary>The value is a percentage of the <see cref="HealSource"/> rather than health points.</summary>
    public bool HealthPercentage;

    public HealActionSourceType HealSource;
}

public enum HealActionSourceType
{
    Initial = 0,

    // Dormant.
    Current = 1, Lost = 2,
}
