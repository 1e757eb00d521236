using ActionKit;

namespace Game;

/// <summary>
/// The shots of the robot's own weapons pass through enemies. A gun that does so by itself passes through so many more, and keeps its
/// smaller loss.
/// </summary>
public sealed class ApplyPiercingProjectileAction : RobotAction<ApplyPiercingModification>
{
    readonly Dictionary<ProjectileWeapon, (int Count, float Drop)> inborn = [];

    public override void Perform()
    {
        foreach (var weapon in RobotWeapons().OfType<ProjectileWeapon>())
        {
            inborn.TryAdd(weapon, (weapon.Piercing ? weapon.PierceCount : 0, weapon.PierceDrop));
            var (count, drop) = inborn[weapon];
            Set(weapon, count + CurrentModification.PiercingTargetCount,
                count > 0 ? MathF.Min(drop, CurrentModification.PiercingDamageDrop) : CurrentModification.PiercingDamageDrop);
        }
    }

    public override void Remove()
    {
        foreach (var (weapon, (count, drop)) in inborn) Set(weapon, count, drop);
    }

    static void Set(ProjectileWeapon weapon, int count, float drop) =>
        (weapon.Piercing, weapon.PierceCount, weapon.PierceDrop) = (count > 0, count, drop);
}

/// <summary>One level of <see cref="ApplyPiercingProjectileAction"/>.</summary>
public sealed class ApplyPiercingModification
{
    public int PiercingTargetCount = 1;

    /// <summary>Lost with each target that is pierced.</summary>
    public float PiercingDamageDrop;
}
