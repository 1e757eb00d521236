/*
 * Supplies the waves that the base class's coroutine runs. For each wave that reads the count,
 * calls Spawn, waits for as many deaths and calls NextSpawn. Spawn only puts down a marker per
 * element; each marker calls back after its delay, and then the enemy comes from its type's pool.
 */
using ActionKit;

namespace Game;

/// <summary>Brings waves of common enemies, each to its own place.</summary>
public sealed class EnemySpawner : Spawner
{
    public List<EnemyWave> Waves = [];

    int currentWave;

    protected override bool CanSpawn => currentWave < Waves.Count;
    /// <summary>
    /// Read before the enemies appear, so the wave lasts through the markers' delay; an empty wave
    /// passes at once.
    /// </summary>
    protected override int CurrentSpawnCount => Waves[currentWave].WaveElements.Count;

    public override int GetEnemiesCount() => Waves.Sum(wave => wave.WaveElements.Count);

    protected override void NextSpawn() => currentWave++;

    protected override void Spawn()
    {
        foreach (var element in Waves[currentWave].WaveElements)
        {
            var marker = SpawnPooler.Take()!;
            marker.Transform.Position = Terrain.NearestOpen(element.SpawnPoint.Position);
            marker.Active = true;
            // The marker's position is read when its wait ends, before it switches itself off.
            marker.Require<EnemySpawnPoint>().Invoke(() => Spawn(element, marker.Transform.Position));
        }
    }

    void Spawn(EnemyWaveElement element, Vector3 place)
    {
        var pool = Poolers[element.EnemyType];
        var enemy = pool.Take()!;
        enemy.Transform.Position = place;
        enemy.Active = true;
        enemy.Require<Health>().Revive();
        element.Initializer.Initialize(element.Config, pool);
        element.Initializer.InitializeEnemy(enemy.Require<Character>());
        enemy.Require<PooledObject>().NotifySpawnComplete();
    }
}

/// <summary>Enemies that come together.</summary>
public sealed class EnemyWave
{
    public List<EnemyWaveElement> WaveElements = [];
}

/// <summary>One enemy of a wave.</summary>
public sealed class EnemyWaveElement
{
    public Transform SpawnPoint = null!;
    public ConcreteEnemyType EnemyType;
    public EnemyConfig Config = new();
    public EnemyStatsInitializer Initializer = new();
}
