namespace Game;

/// <summary>Makes the selector of a location in which every cell is free unless it is blocked.</summary>
public interface IExcludedPointSelectorProvider
{
    IPointSelector Create(IBattleGround ground, ExcludedPositionsContainer excluded);
}

/// <summary>Makes the selector of a location whose spawn points are authored.</summary>
public interface IDeterminedPointSelectorProvider
{
    IPointSelector Create(IBattleGround ground, SpawnPointsContainer points);
}

public sealed record AroundSpawnPointSelectorProvider(SpawnSearch Search) : IExcludedPointSelectorProvider
{
    public IPointSelector Create(IBattleGround ground, ExcludedPositionsContainer excluded) =>
        new AroundSpawnPointSelector(ground, excluded, Search);
}

public sealed record AngleSweepHighSpawnPointSelectorProvider(SpawnSearch Search) : IExcludedPointSelectorProvider
{
    public IPointSelector Create(IBattleGround ground, ExcludedPositionsContainer excluded) =>
        new AngleSweepHighSpawnPointSelector(ground, excluded, Search);
}

public sealed record LocationPointSelectorProvider(SpawnSearch Search) : IDeterminedPointSelectorProvider
{
    public IPointSelector Create(IBattleGround ground, SpawnPointsContainer points) => new LocationPointSelector(ground, points, Search);
}
