namespace Game;

/// <summary>One entry of the bestiary.</summary>
public sealed class MasteryEnemyKillCount
{
    /// <summary>-1 until the entry is opened.</summary>
    public int MasteryLevel = -1;

    public EnemyKillCount KillCount = new();
}
