/*
 * Creates the turret of the current level on Initialize and again on each Upgrade, and switches
 * the earlier ones off. MaxLevel comes only from UpdateMaxLevel, so the base has to call that
 * before this building can rise.
 */
namespace Game;

/// <summary>Carries a turret, and a better one at each level.</summary>
public sealed class TurretBuilding : Building
{
    readonly List<SceneObject> turrets = [];
    List<TurretUpgrade> upgrades = [];

    public override void Initialize(BuildingData data)
    {
        base.Initialize(data);
        upgrades = [.. ((TurretBuildingData)data).Upgrades];
        Initialize();
    }

    public void Initialize()
    {
        if (upgrades.Count == 0) return;
        PointsForUpgrade = upgrades[0].PointsForUpgrade;
        UpdateTurret();
    }

    public override void Upgrade()
    {
        base.Upgrade();
        UpdateTurret();
    }

    public override void UpdateMaxLevel(int maxLevel) => MaxLevel = Math.Min(maxLevel, upgrades.Count - 1);

    void UpdateTurret()
    {
        // A level without a turret leaves the previous one standing.
        if (upgrades[CurrentLevel].TurretObject is not { } template) return;
        // Old turrets stay in the list, switched off and not destroyed.
        foreach (var old in turrets) old.Active = false;
        var turret = Objects.Create(template, Object);
        turret.Active = true;
        turrets.Add(turret);
    }
}
