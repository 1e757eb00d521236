using ActionKit;

namespace Game;

/// <summary>Makes the robot walk faster. Removing the card takes nothing back.</summary>
public sealed class IncreaseMaxSpeedAction : RobotAction<IncreaseMaxSpeedModification>
{
    float? initial;

    public override void Perform() => ChangeUnbuffed<MovementBuffContext>(Increase);

    void Increase()
    {
        var movement = Robot.Require<MovementAbility>();
        initial ??= movement.WalkSpeed;
        float speed = CurrentModification.IsAdditive ? movement.WalkSpeed : initial.Value;
        movement.WalkSpeed = speed + Percent(CurrentModification.IncreaseInPercent, of: speed);
    }
}

/// <summary>One level of <see cref="IncreaseMaxSpeedAction"/>.</summary>
public sealed class IncreaseMaxSpeedModification
{
    public float IncreaseInPercent;

    /// <summary>On top of the current speed, rather than of the speed before the card.</summary>
    public bool IsAdditive;
}
