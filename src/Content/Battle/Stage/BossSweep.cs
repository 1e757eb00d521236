using ActionKit;
using Game;

namespace Content;

/// <summary>Clears the field of whatever the enemies have thrown, laid and marked, when a boss comes, changes and falls.</summary>
sealed class BossSweep : Script, IBusListener<BossTurned>
{
    public EnemySpawnContext SpawnContext = null!;

    // The robot is blown aside, and must not land in fire.
    public void OnBusEvent(BossTurned e) => SweepShots();

    protected override void OnActivated()
    {
        LevelBus.Add(this);
        Listen(Sweep, h => SpawnContext.OnBossSpawned += h, h => SpawnContext.OnBossSpawned -= h);
        Listen(Sweep, h => SpawnContext.OnBossDead += h, h => SpawnContext.OnBossDead -= h);
    }

    protected override void OnDeactivated() => LevelBus.Remove(this);

    static void Sweep(SceneObject boss)
    {
        SweepShots();
        foreach (var mark in Marks(boss)) mark.Visible = false;
    }

    static void SweepShots()
    {
        foreach (var thrown in Objects.All<PooledObject>())
            if (thrown.Get<Character>() is null && IsHostile(thrown.Object)) thrown.Object.Active = false;
    }

    static bool IsHostile(SceneObject thing) => thing.Layer == GameLayers.EnemyShot || Marks(thing).Any();

    static IEnumerable<GroundMark> Marks(SceneObject thing) =>
        thing.AllInChildren<GroundMark>().Where(mark => mark.Warns);
}
