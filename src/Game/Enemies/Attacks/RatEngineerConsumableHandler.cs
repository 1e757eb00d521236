using ActionKit;

namespace Game;

/// <summary>One kind of thing that an enemy deploys.</summary>
public sealed class ConsumableData
{
    public float Health, Damage;
    public ObjectPool Pooler = null!;

    /// <summary>Alive at once.</summary>
    public int MaxCount;

    /// <summary>What each living one takes of the enemy's budget.</summary>
    public int Cost = 1;
}

/// <summary>Deploys turrets and mines, and knows how many of them live. The brain asks before it deploys.</summary>
public sealed class RatEngineerConsumableHandler : Script, IDeployer
{
    /// <summary>In the order of <see cref="ConsumableType"/>.</summary>
    public List<ConsumableData> ConsumableData = [];

    /// <summary>Unset, where the enemy stands.</summary>
    public Transform? ConsumableSpawnPoint;

    readonly Dictionary<Health, ConsumableData> alive = [];

    public bool CanSpawnConsumable(int index)
    {
        int count = 0;
        foreach (var (health, kind) in alive)
            if (kind == ConsumableData[index] && health.IsRunning) count++;
        return count < ConsumableData[index].MaxCount;
    }

    public int GetCurrentConsumablesCost()
    {
        int cost = 0;
        foreach (var (health, kind) in alive)
            if (health.IsRunning) cost += kind.Cost;
        return cost;
    }

    /// <summary>None when its pool is empty.</summary>
    public Health? SpawnConsumable(int index)
    {
        var kind = ConsumableData[index];
        if (kind.Pooler.Take() is not { } deployed) return null;

        var health = deployed.Require<Health>();
        deployed.Transform.Position = (ConsumableSpawnPoint ?? Transform).Position;
        health.SetFull(kind.Health);
        alive[health] = kind;
        deployed.Active = true;
        health.Revive();
        health.MakeVulnerable();
        deployed.Get<ConfigureWeapon>()?.ApplyDamage(kind.Damage);
        if (health.Character is { } character && deployed.Get<HealthBarMarker>() is not null)
            ServiceLocator.GetManager<HealthBarManager>().AssignProgressBar(character);
        if (ServiceLocator.TryGetManager(out EntityStorage? entities)) entities.AddEntity(deployed);
        health.Died.Remove(Forget);
        health.Died.Add(Forget);
        deployed.Get<PooledObject>()?.NotifySpawnComplete();
        return health;
    }

    public List<DeviceSaveData> GetSaveData() => [.. alive.Where(device => device.Key.IsRunning).Select(device => new DeviceSaveData
    {
        Type = (ConsumableType)ConsumableData.IndexOf(device.Value),
        Position = device.Key.Transform.Position,
        CurrentHealth = device.Key.Current,
    })];

    /// <summary>Deploys once more what stood on the field.</summary>
    public void Restore(IEnumerable<DeviceSaveData> saved)
    {
        foreach (var device in saved)
        {
            if (SpawnConsumable((int)device.Type) is not { } health) continue;
            (health.Transform.Position, health.Current) = (device.Position, device.CurrentHealth);
        }
    }

    public void KillConsumables()
    {
        foreach (var health in alive.Keys.ToList()) health.Kill();
    }

    // They stay in the arena, and still leave the storage when they die.
    protected override void OnDeactivated() => alive.Clear();

    void Forget(Health dead)
    {
        dead.Died.Remove(Forget);
        alive.Remove(dead);
        if (ServiceLocator.TryGetManager(out EntityStorage? entities)) entities.RemoveEntity(dead.Object);
    }
}

/// <summary>A turret or a mine in the run save.</summary>
public struct DeviceSaveData
{
    public ConsumableType Type;
    public Vector3 Position;
    public float CurrentHealth;
}
