namespace Game;

/// <summary>Makes the selector of a location in which every cell is free unless it is blocked.</summary>
public interface IExcludedPointSelectorProvider
{
    IPointSelector Create(ILocation location, ExcludedPositionsContainer excluded);
}

/// <summary>Makes the selector of a location whose spawn points are authored.</summary>
public interface IDeterminedPointSelectorProvider
{
    IPointSelector Create(ILocation location, SpawnPointsContainer points);
}

public sealed record AroundSpawnPointSelectorProvider(SpawnSearch Search) : IExcludedPointSelectorProvider
{
    public IPointSelector Create(ILocation location, ExcludedPositionsContainer excluded) =>
        new AroundSpawnPointSelector(location, excluded, Search);
}

public sealed record AngleSweepHighSpawnPointSelectorProvider(SpawnSearch Search) : IExcludedPointSelectorProvider
{
    public IPointSelector Create(ILocation location, ExcludedPositionsContainer excluded) =>
        new AngleSweepHighSpawnPointSelector(location, excluded, Search);
}

public sealed record LocationPointSelectorProvider(SpawnSearch Search) : IDeterminedPointSelectorProvider
{
    public IPointSelector Create(ILocation location, SpawnPointsContainer points) => new LocationPointSelector(location, points, Search);
}
