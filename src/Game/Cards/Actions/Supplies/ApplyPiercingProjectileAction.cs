using ActionKit;

namespace Game;

/// <summary>The shots of the robot's own weapons pass through enemies.</summary>
public sealed class ApplyPiercingProjectileAction : RobotAction<ApplyPiercingModification>
{
    public override void Perform() => SetPiercing(true);
    public override void Remove() => SetPiercing(false);

    void SetPiercing(bool on)
    {
        var level = CurrentModification;
        foreach (var weapon in RobotWeapons().OfType<ProjectileWeapon>())
            (weapon.Piercing, weapon.PierceCount, weapon.PierceDrop) = (on, level.PiercingTargetCount, level.PiercingDamageDrop);
    }
}
