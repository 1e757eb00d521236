using ActionKit;
using Game;

namespace Content;

/// <summary>Clears the field of whatever the enemies have thrown, laid and marked, when a boss comes, changes and falls.</summary>
sealed class BossSweep : Script, IBusListener<BossArrived>, IBusListener<BossTurned>, IBusListener<BossFell>
{
    public void OnBusEvent(BossArrived e) => Sweep(e.Boss);

    // The robot is blown aside, and must not land in fire.
    public void OnBusEvent(BossTurned e) => SweepShots();

    public void OnBusEvent(BossFell e) => Sweep(e.Boss);

    protected override void OnActivated() => this.ListenToBus();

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
