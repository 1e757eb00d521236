/*
 * Lists a flight for each spawned projectile that has Health; ended ones are dropped lazily, when
 * the next spawns or the count is read.
 */
using ActionKit;

namespace Game;

/// <summary>Counts a weapon's projectiles that are in the air and can die.</summary>
public sealed class ProjectilesActiveCounter : ProjectileWeaponListener
{
    readonly List<Flight> flights = [];

    public int SpawnedProjectilesCount
    {
        get
        {
            ForgetEnded();
            return flights.Count;
        }
    }

    protected override void OnProjectileSpawned(Projectile projectile)
    {
        // Pruning here too keeps the list from growing while nobody reads the count.
        ForgetEnded();
        if (projectile.Health is not null) flights.Add(Flight.Of(projectile.Object));
    }

    protected override void OnDeactivated()
    {
        base.OnDeactivated();
        flights.Clear();
    }

    void ForgetEnded() => flights.RemoveAll(static flight => flight.IsOver);
}
