using ActionKit;

namespace Screens;

/// <summary>Its object is off from a boss's entrance to its death.</summary>
/// <param name="leastTimeLeft">It stays off when the timeline ends within these seconds of the death.</param>
public sealed class HideWhenBossAlive(EnemySpawnContext spawns, float leastTimeLeft)
    : Component, IBusListener<BossArrived>, IBusListener<BossFell>
{
    public void OnBusEvent(BossArrived e) => Object.Active = false;
    public void OnBusEvent(BossFell e) => Object.Active = spawns.EndTime - spawns.ElapsedTime >= leastTimeLeft;

    protected override void OnCreated()
    {
        LevelBus.Add<BossArrived>(this);
        LevelBus.Add<BossFell>(this);
    }

    protected override void OnDestroyed()
    {
        LevelBus.Remove<BossArrived>(this);
        LevelBus.Remove<BossFell>(this);
    }
}
