/*
 * Compares the live projectile count of the held weapon with the target, looking its counter up at
 * initialisation and again on entering the state.
 */
using ActionKit;

namespace Game;

/// <summary>Are exactly so many projectiles of the held weapon in the air?</summary>
public sealed class AIDecisionSpawnedProjectile : BrainDecision
{
    public WeaponHandler? WeaponHandler;
    public int TargetProjectileCount;

    ProjectilesActiveCounter? counter;

    public override void Initialise() => FindCounter();
    public override void OnEnterState() => FindCounter();
    /// <summary>
    /// With no live counter the left side is null, which equals no number, not even 0.
    /// </summary>
    public override bool Decide() => counter.Live()?.SpawnedProjectilesCount == TargetProjectileCount;

    void FindCounter()
    {
        if (WeaponHandler?.CurrentWeapon is { } weapon) counter = weapon.Get<ProjectilesActiveCounter>();
    }
}
