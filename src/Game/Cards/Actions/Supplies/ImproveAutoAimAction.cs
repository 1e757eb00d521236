using ActionKit;

namespace Game;

/// <summary>Widens the robot's sight; levels compound. Removing the card takes nothing back.</summary>
public sealed class ImproveAutoAimAction : RobotAction<ImproveAutoAimModification>
{
    public override void Perform()
    {
        if (Robot.Ability<CharacterAutoAim>() is { } aim) aim.Radius += Percent(CurrentModification.PercentageIncrease, of: aim.Radius);
    }
}

/// <summary>One level of <see cref="ImproveAutoAimAction"/>.</summary>
public sealed class ImproveAutoAimModification
{
    public float PercentageIncrease;
}
