using ActionKit;

namespace Game;

// Each raises one of the robot's values for good: removing the card takes nothing back.

/// <summary>Widens the robot's sight; levels compound.</summary>
public sealed class ImproveAutoAimAction : RobotAction<ImproveAutoAimModification>
{
    public override void Perform()
    {
        if (Robot.Ability<CharacterAutoAim>() is { } aim) aim.Radius += Percent(CurrentModification.PercentageIncrease, of: aim.Radius);
    }
}

/// <summary>Widens the magnet for pickups.</summary>
public sealed class ImprovePickableAction : RobotAction<ImprovePickableModification>
{
    float? initial;

    public override void Perform()
    {
        var magnet = Robot.Require<CharacterAttractPickups>();
        initial ??= magnet.Radius;
        magnet.Radius += Percent(CurrentModification.PercentageIncrease, CurrentModification.FromInitial ? initial.Value : magnet.Radius);
    }
}

/// <summary>Raises the maximum of health, and leaves the robot as full as it was.</summary>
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

/// <summary>Makes the robot walk faster.</summary>
public sealed class IncreaseMaxSpeedAction : RobotAction<IncreaseMaxSpeedModificator>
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

/// <summary>Shortens the intervals of all the robot's cards.</summary>
public sealed class UpdateAbilitiesReloadAction : RobotAction<UpdateAbilitiesReloadModification>
{
    public override void Perform() =>
        Robot.Require<CharacterCardsContainer>().AbilitiesReloadModifier = CurrentModification.AbilityReloadModifier;
}
