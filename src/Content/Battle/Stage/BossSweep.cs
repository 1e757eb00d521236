using ActionKit;
using Game;

namespace Content;

/// <summary>Clears the field of whatever the enemies have thrown, laid and marked, when a boss comes and when it falls.</summary>
sealed class BossSweep : Script
{
    public EnemySpawnContext SpawnContext = null!;

    protected override void OnActivated()
    {
        SpawnContext.OnBossSpawned += Sweep;
        SpawnContext.OnBossDead += Sweep;
    }

    protected override void OnDeactivated()
    {
        SpawnContext.OnBossSpawned -= Sweep;
        SpawnContext.OnBossDead -= Sweep;
    }

    static void Sweep(SceneObject boss)
    {
        foreach (var thrown in Objects.All<PooledObject>())
            if (thrown.Get<Character>() is null && IsHostile(thrown.Object)) thrown.Object.Active = false;
        foreach (var mark in Marks(boss)) mark.Visible = false;
    }

    static bool IsHostile(SceneObject thing) => thing.Layer == GameLayers.EnemyShot || Marks(thing).Any();

    static IEnumerable<GroundMark> Marks(SceneObject thing) =>
        thing.AllInChildren<GroundMark>().Where(mark => mark.Warns);
}
