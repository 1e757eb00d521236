namespace Game;

/// <summary>What a mission needs to know beyond its type and target.</summary>
public interface IMissionParameters;

/// <summary>Which enemies count.</summary>
[Shared]
public sealed record KillEnemiesMissionParameters(LayerSet TargetLayerMask, string EnemyNameKey, ConcreteEnemyType EnemyType)
    : IMissionParameters;

public static class MissionParameterDeterminer
{
    /// <summary>The parameters that a new mission of that type starts with. No present type has any.</summary>
    public static IMissionParameters? GetMissionParameters(MissionType missionType)
    {
        if (!Enum.IsDefined(missionType)) CustomDebug.LogError($"There is no such mission type {missionType}");
        return null;
    }
}
