/*
 * Makes a new handler for a mission type at each call; the caller must still give it a mission id
 * and subscribe it. Null means that nothing counts for that type.
 */
namespace Game;

/// <summary>Knows which handler counts for which type of mission.</summary>
static class MissionHandlerDeterminer
{
    public static IMissionHandler? GetMissionHandler(MissionType type) => type switch
    {
        MissionType.None => null,
        MissionType.AdViewCount => new AdViewMissionHandler(),
        MissionType.UpgradeRobot => new UpgradeRobotMissionHandler(),
        MissionType.CollectGolds => new CollectGoldsMissionHandler(),
        MissionType.ClimbTheRanks => new ClimbRankMissionHandler(),
        MissionType.LevelUp => new LevelUpMissionHandler(),
        MissionType.CompleteMadness => new CompleteLandsMissionHandler(tracksMadness: true),
        MissionType.DoPatrol => new DoPatrolMissionHandler(),
        MissionType.OpenChests => new OpenChestsMissionHandler(),
        MissionType.CompleteLands => new CompleteLandsMissionHandler(tracksMadness: false),
        _ => Missing(type),
    };

    /// <summary>
    /// Answers null instead of throwing, so that an unknown type costs only its own mission and the
    /// others are still set up.
    /// </summary>
    static IMissionHandler? Missing(MissionType type)
    {
        Log.Error($"there is no mission handler for type:{type}");
        return null;
    }
}
