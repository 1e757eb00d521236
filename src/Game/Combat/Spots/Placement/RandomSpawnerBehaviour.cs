using ActionKit;

namespace Game;

/// <summary>Puts spots anywhere in a level ring round the spawn point.</summary>
public class RandomSpawnerBehaviour : ISpawnerBehaviour
{
    public required int SpawnCount;

    /// <summary>The ring's radii.</summary>
    public float MinSpawnDistance, MaxSpawnDistance;

    /// <summary>Every second spot lies opposite the one before.</summary>
    public bool MirrorEvenTargets;

    public virtual void Spawn(ObjectPool pooler, Transform spawner, Vector3 offset, List<DamageSpot> placed)
    {
        var centre = spawner.Position + offset;
        var way = Vector3.Zero;
        for (int i = 0; i < SpawnCount; i++)
        {
            way = MirrorEvenTargets && i % 2 == 1 ? -way : NextWay(centre);
            if (pooler.Take() is not { } spot) return;
            spot.Transform.Position = Terrain.NearestOpen(centre + way);
            spot.Active = true;
            placed.Add(spot.Require<DamageSpot>());
        }
    }

    /// <summary>From the spawn point to the next spot; level.</summary>
    protected virtual Vector3 NextWay(Vector3 centre) => Rand.InCircle.Normalized.OnGround * Rand.Range(MinSpawnDistance, MaxSpawnDistance);
}
