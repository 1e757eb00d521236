using ActionKit;

namespace Game;

/// <summary>Raises the maximum of health, and leaves the robot as full as it was. Removing the card takes nothing back.</summary>
public sealed class IncreaseMaxHealthAction : RobotAction<IncreaseMaxHealthModification>
{
    float? initial;

    public override void Perform() => ChangeUnbuffed<MaxHPBuffContext>(Increase);

    void Increase()
    {
        var (health, level) = (Robot.Require<Health>(), CurrentModification);
        initial ??= health.Maximum;
        health.Rescale(health.Maximum + Percent(level.PercentageIncrease, level.FromInitial ? initial.Value : health.Maximum));
    }
}

/// <summary>One level of <see cref="IncreaseMaxHealthAction"/>.</summary>
public sealed class IncreaseMaxHealthModification
{
    public float PercentageIncrease;

    /// <summary>Takes the share of the maximum before the card, rather than of the current one.</summary>
    public bool FromInitial;
}
