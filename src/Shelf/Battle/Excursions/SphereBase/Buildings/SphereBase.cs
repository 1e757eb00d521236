/*
 * Applies one SphereBaseUpgrade at a time, the first on Initialize and the next on each Upgrade.
 * Each sets the price and the shield, puts up further buildings beside those that already stand,
 * and passes a level limit to all of them. The data must be a SphereBaseData, since Initialize
 * casts it.
 */
namespace Game;

/// <summary>The building in the middle: its level sets the shield, and which others stand and how far they may rise.</summary>
public sealed class SphereBase : Building
{
    readonly List<Building> buildings = [];
    List<SphereBaseUpgrade> upgrades = [];

    public SphereShield? Shield { get; private set; }

    /// <summary>In the order in which they were put up.</summary>
    public IReadOnlyList<Building> Buildings => buildings;

    public override void Initialize(BuildingData data)
    {
        base.Initialize(data);
        var own = (SphereBaseData)data;
        Shield = Objects.Create<SphereShield>(own.Sphere, Object);
        upgrades = [.. own.Upgrades];
        Initialize();
    }

    public void Initialize()
    {
        MaxLevel = upgrades.Count - 1;
        if (upgrades.Count > 0) Apply(upgrades[0]);
    }

    public override void Upgrade()
    {
        base.Upgrade();
        // The index is valid because Building takes no payment at MaxLevel, which is the last
        // index here.
        Apply(upgrades[CurrentLevel]);
    }

    void Apply(SphereBaseUpgrade level)
    {
        PointsForUpgrade = level.PointsForUpgrade;
        Shield?.UpdateSize(level.SphereSize);
        Shield?.UpdateMaxHealth(level.SphereHealth);
        foreach (var container in level.Buildings) PutUp(container);
        // Comes after PutUp, so that this level's new buildings get the limit along with the older
        // ones.
        foreach (var building in buildings) building.UpdateMaxLevel(level.BuildingsMaxLevel);
    }

    void PutUp(BuildingContainer container)
    {
        if (container.BuildingTemplate is not { } template) return;
        var building = Objects.Create<Building>(template, Object);
        building.Transform.Position = Transform.Position + container.Offset;
        // The building gets its data while its levels are still unlimited by the base, and before
        // it is switched on.
        building.Initialize(container.BuildingData);
        building.Object.Active = true;
        buildings.Add(building);
    }
}
