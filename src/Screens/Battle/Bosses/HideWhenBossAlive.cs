namespace Screens;

/// <summary>Its object is off from a boss's entrance to its death.</summary>
/// <param name="leastTimeLeft">It stays off when the timeline ends within these seconds of the death.</param>
public sealed class HideWhenBossAlive(EnemySpawnContext spawns, float leastTimeLeft) : Component
{
    protected override void OnCreated()
    {
        spawns.OnBossSpawned += Hide;
        spawns.OnBossDead += Show;
    }

    protected override void OnDestroyed()
    {
        spawns.OnBossSpawned -= Hide;
        spawns.OnBossDead -= Show;
    }

    void Hide(SceneObject boss) => Object.Active = false;

    void Show(SceneObject boss) => Object.Active = spawns.EndTime - spawns.ElapsedTime >= leastTimeLeft;
}
