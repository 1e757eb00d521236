namespace Screens;

/// <summary>Its object is off from a boss's entrance to its death.</summary>
public sealed class HideWhenBossAlive : Component
{
    public EnemySpawnContext SpawnContext = null!;
    /// <summary>It stays off when the timeline ends within these seconds of the death; none always brings it back.</summary>
    public float? LeastTimeLeft;

    protected override void OnCreated()
    {
        SpawnContext.OnBossSpawned += Hide;
        SpawnContext.OnBossDead += Show;
    }

    protected override void OnDestroyed()
    {
        SpawnContext.OnBossSpawned -= Hide;
        SpawnContext.OnBossDead -= Show;
    }

    void Hide(SceneObject boss) => Object.Active = false;

    void Show(SceneObject boss) => Object.Active = !(SpawnContext.EndTime - SpawnContext.ElapsedTime < LeastTimeLeft);
}
