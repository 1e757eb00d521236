namespace Game;

/// <summary>Tells an ability how strong its owner is.</summary>
public interface IBaseStatsSource
{
    BaseStatsData GetCurrentStats();
}

public sealed class SingleDataBaseStatsSource(BaseStatsData data) : IBaseStatsSource
{
    public BaseStatsData GetCurrentStats() => data;
}

/// <summary>The base stats of one robot level; the nearest level of the table stands for one outside it.</summary>
public sealed class StatsConfigBaseStatsSource(RobotStatsConfig config, int level) : IBaseStatsSource
{
    readonly BaseStatsData stats = config.BaseStatsList.AtBounds(level - 1);

    public BaseStatsData GetCurrentStats() => stats;
}
