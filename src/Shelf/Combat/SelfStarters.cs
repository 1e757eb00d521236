namespace Game;

// Each stands beside what it starts, which then needs nobody else to.

/// <summary>The weapon's ring appears at each activation, without an ability.</summary>
public sealed class SpinningFromStart : Script
{
    protected override void OnActivated()
    {
        var weapon = Require<SpinningWeapon>();
        weapon.SpawnSpinningObjects(weapon.Data);
    }
}

public sealed class SpotsFromStart : Script
{
    protected override void OnCreated() => Require<DamageSpotsSpawner>().Initialize();
}

public sealed class ProjectilesFromStart : Script
{
    protected override void OnCreated() => Require<ProjectileWeaponInitializer>().Initialize();
}
