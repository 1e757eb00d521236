namespace Game;

/// <summary>Clears the field of all enemies but the bosses.</summary>
public sealed class KillEnemiesOnPlayerRespawn : RespawnReaction
{
    public bool KillOnRespawn;

    protected override void OnRespawned()
    {
        if (KillOnRespawn) CommonEnemies.Kill();
    }
}
