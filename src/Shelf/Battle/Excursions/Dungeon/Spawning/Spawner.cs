using System.Collections;
using ActionKit;

namespace Game;

/// <summary>Brings the enemies of a room, wave after wave: each when the one before it is dead.</summary>
public abstract class Spawner : Script, IBusListener<LifeEvent>
{
    public PoolerDictionary Poolers = null!;

    /// <summary>A pool of <see cref="EnemySpawnPoint"/> markers.</summary>
    public ObjectPool SpawnPooler = null!;

    int living;

    /// <summary>One of its enemies has died.</summary>
    public Signal<SceneObject> OnDied { get; } = new();

    /// <summary>From the first wave until the last enemy has fallen.</summary>
    public bool IsActiveSpawner { get; private set; }

    protected abstract bool CanSpawn { get; }
    protected abstract int CurrentSpawnCount { get; }

    /// <summary>The enemies of all waves together.</summary>
    public abstract int GetEnemiesCount();

    public void StartSpawn()
    {
        if (IsActiveSpawner) return;
        IsActiveSpawner = true;
        Run(SpawnWaves());
    }

    public void OnBusEvent(LifeEvent e)
    {
        if (!IsActiveSpawner || e.Kind != LifeEventKind.Death || e.Health.Get<EnemyTypeMarker>() is null) return;
        living--;
        OnDied.Raise(e.Health.Object);
    }

    protected override void OnActivated() => this.ListenToBus();

    protected abstract void Spawn();
    protected abstract void NextSpawn();

    IEnumerator SpawnWaves()
    {
        while (CanSpawn)
        {
            living = CurrentSpawnCount;
            Spawn();
            while (living > 0) yield return null;
            NextSpawn();
        }
        IsActiveSpawner = false;
    }
}
