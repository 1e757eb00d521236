using ActionKit;

namespace Game;

/// <summary>Widens the robot's sight; levels compound. Removing the card takes nothing back.</summary>
public sealed class ImproveAutoAimAction : RobotAction<ImproveAutoAimModification>
{
    public override void Perform()
    {
        if (Robot.Ability<CharacterAutoAim>() is { } aim) aim.Radius += Percent(CurrentModification.PercentageIncrease, of: aim.Radius);
        if (CurrentModification.DamageIncrease == 0) return;
        foreach (var gun in RobotWeapons().Distinct()) gun.Damage += Percent(CurrentModification.DamageIncrease, of: gun.Damage);
    }
}

/// <summary>One level of <see cref="ImproveAutoAimAction"/>.</summary>
public sealed class ImproveAutoAimModification
{
    public float PercentageIncrease;

    /// <summary>Percent added to the gun's damage: in a crowd, where a target is always near, sight alone is worth nothing.</summary>
    public float DamageIncrease;
}
