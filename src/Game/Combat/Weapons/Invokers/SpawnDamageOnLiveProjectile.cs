using System.Runtime.InteropServices;
using ActionKit;

namespace Game;

/// <summary>Drops damage spots along the way of each projectile, until it dies or expires.</summary>
public sealed class SpawnDamageOnLiveProjectile : Script
{
    /// <summary>Frames that add up to the interval but for rounding count as the interval.</summary>
    const float Rounding = 1e-5f;

    public required SpawnDamageableSpotInvoker SpawnInvoker;

    /// <summary>One every <see cref="SpawnDistance"/> units, instead of every <see cref="SpawnInterval"/> seconds.</summary>
    public bool DistanceBaseSpawn;

    public float SpawnDistance, SpawnInterval;

    readonly List<SpawnDamageUnit> units = [];

    public void HandleProjectileSpawned(Projectile projectile) => units.Add(new(Flight.Of(projectile.Object), DistanceBaseSpawn));

    // Only marked: a projectile may die while the list is being walked.
    public void HandleProjectileDied(Health health)
    {
        foreach (ref var unit in CollectionsMarshal.AsSpan(units)) unit.NeedToRemove |= unit.Flight.Object == health.Object;
    }

    protected override void OnFrame(float dt)
    {
        if (dt <= 0) return;
        units.RemoveAll(static unit => unit.NeedToRemove || unit.Flight.IsOver);
        foreach (ref var unit in CollectionsMarshal.AsSpan(units))
        {
            var position = unit.Flight.Object.Transform.Position;
            unit.Timer += dt;
            bool due = unit.DistanceBased
                ? Vector3.Distance(position, unit.LastSpawnPosition) >= SpawnDistance
                : unit.Timer + Rounding >= SpawnInterval;
            if (!due) continue;

            (unit.Timer, unit.LastSpawnPosition) = (0, position);
            SpawnInvoker.SpawnDamageableSpot(unit.Flight.Object);
        }
    }

    /// <param name="LastSpawnPosition">The world's origin at first, so that away from it a trail begins at the muzzle.</param>
    record struct SpawnDamageUnit(
        Flight Flight, bool DistanceBased, float Timer = 0, Vector3 LastSpawnPosition = default, bool NeedToRemove = false);
}
