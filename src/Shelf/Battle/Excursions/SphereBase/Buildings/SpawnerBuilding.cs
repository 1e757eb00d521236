/*
 * Releases a batch of pooled units whenever its timer reaches the current level's cooldown. It is
 * registered with UpdateService while active, and CustomUpdate advances the timer. Initialize
 * copies the levels from the data, and each upgrade can bring a new pool, from which Spawn then
 * takes its units.
 */
using ActionKit;

namespace Game;

/// <summary>Sends out allied units at a beat.</summary>
public sealed class SpawnerBuilding : Building, IUpdatable
{
    List<SpawnerUpgrade> upgrades = [];
    ObjectPool? pooler;
    float timer;
    UpdateService? service;
    int updateId;

    public override void Initialize(BuildingData data)
    {
        base.Initialize(data);
        upgrades = [.. ((SpawnerBuildingData)data).Upgrades];
        Initialize();
    }

    public void Initialize()
    {
        // Without levels this is -1, so Building refuses to take points.
        MaxLevel = upgrades.Count - 1;
        if (upgrades.Count == 0) return;
        PointsForUpgrade = upgrades[0].PointsForUpgrade;
        SetUpPool();
    }

    public override void Upgrade()
    {
        base.Upgrade();
        SetUpPool();
    }

    /// <summary>
    /// Its own last level caps the base's limit, which keeps CurrentLevel a valid index: three
    /// levels and a limit of 5 give 2.
    /// </summary>
    public override void UpdateMaxLevel(int maxLevel) => MaxLevel = Math.Min(maxLevel, upgrades.Count - 1);

    public void CustomUpdate(float deltaTime)
    {
        if (upgrades.Count == 0) return;
        timer += deltaTime;
        if (timer < upgrades[CurrentLevel].Cooldown) return;
        timer = 0;
        Spawn(upgrades[CurrentLevel]);
    }

    protected override void OnActivated() => updateId = (service = ServiceLocator.GetManager<UpdateService>()).Register(this);
    protected override void OnDeactivated() => service.Live()?.Unregister(this, updateId);

    void SetUpPool()
    {
        // A level without a template goes on with the pool of an earlier one.
        if (upgrades[CurrentLevel].Pooler is { } template) pooler = Objects.Create<ObjectPool>(template, Object);
    }

    void Spawn(SpawnerUpgrade level)
    {
        // The batch ends early once the pool has no unit to give.
        for (int i = 0; i < level.ObjectsCount && pooler?.Take() is { } unit; i++)
        {
            unit.Transform.Position = Transform.Position + level.Offset;
            unit.Active = true;
            unit.Get<Health>()?.Revive();
        }
    }
}
