/*
 * Hands firing to the ShotStrategy, while the base class moves the indicator and passes its
 * position to PerformAt on release.
 */
using ActionKit;

namespace Game;

/// <summary>Fires a weapon in the manner of its strategy.</summary>
public class ProjectileWeaponAbilityPerformer : AimedPerformer
{
    public required ProjectileWeapon Weapon;
    public required IShotStrategy ShotStrategy;
    public required IMaxDistanceStrategy MaxDistanceStrategy;

    /// <summary>
    /// Read anew at each drag update, so a changed distance counts even in mid-drag.
    /// </summary>
    protected override float Reach => MaxDistanceStrategy.GetDistance();

    public override void Initialize() => ShotStrategy.Initialize(MaxDistanceStrategy, Weapon);
    public override void Destroy() => ShotStrategy.Destroy();
    public override void Apply(List<IAbilityPerformerModule> modules) => ShotStrategy.Apply(modules);
    public override void QuickPerform() => ShotStrategy.QuickPerform();

    protected override void PerformAt(Vector3 point) => ShotStrategy.Perform(point);
}
