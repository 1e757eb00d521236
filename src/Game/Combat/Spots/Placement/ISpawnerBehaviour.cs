using System.Collections;
using ActionKit;

namespace Game;

/// <summary>Decides where the spots of a volley go.</summary>
public interface ISpawnerBehaviour
{
    /// <summary>Takes spots from the pool, places and activates them, and appends them to <paramref name="placed"/>.</summary>
    void Spawn(ObjectPool pooler, Transform spawner, Vector3 offset, List<DamageSpot> placed);
}

/// <summary>Goes on doing something with all living spots of a spawner after each of its volleys.</summary>
[Dormant]
public interface IContinuesSpawnerBehaviour
{
    IEnumerator Run(IReadOnlyList<DamageSpot> spots, Transform spawner);
}
