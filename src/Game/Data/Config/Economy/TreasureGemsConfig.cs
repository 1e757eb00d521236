namespace Game;

/// <summary>The gems that the treasure offer holds for each land.</summary>
[Shared]
public sealed class TreasureGemsConfig
{
    public IReadOnlyList<TreasureGemsData> TreasureGemsData = [];
}

/// <param name="LocationNumber">The land, counted from 1.</param>
[Shared]
public sealed record TreasureGemsData(int LocationNumber, int GemsCount, AssetRef<Sprite> IconReference);
