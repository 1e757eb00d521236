namespace Game;

/// <summary>Does something when a boss enters.</summary>
public abstract class BossSpawnReaction : Script
{
    public EnemySpawnContext SpawnContext = null!;

    protected abstract void OnBossSpawned(SceneObject boss);

    protected override void OnStarted() => SpawnContext.OnBossSpawned += OnBossSpawned;
    protected override void OnDestroyed() => SpawnContext.OnBossSpawned -= OnBossSpawned;
}

/// <summary>Lets go of the sticks, so that the robot does not run on behind the boss's curtain.</summary>
public sealed class InputReseterOnBossSpawn : BossSpawnReaction
{
    public TouchJoystick? MoveJoystick, ShootJoystick, AbilityJoystick;

    protected override void OnBossSpawned(SceneObject boss)
    {
        foreach (var stick in new[] { MoveJoystick, ShootJoystick, AbilityJoystick })
        {
            stick.Live()?.BlockDrag();
            stick.Live()?.TakeAway();
        }
    }
}

/// <summary>Saves the battle, so that nobody has to fight through the last wave twice.</summary>
public sealed class BossSpawnLevelSaver : BossSpawnReaction
{
    public LevelSaver LevelSaver = null!;

    protected override void OnBossSpawned(SceneObject boss) => LevelSaver.Save();
}
