namespace Game;

/// <summary>The boosters that the start of a battle can offer.</summary>
[Shared]
public sealed class BoostersConfig
{
    public List<BoosterCard> Cards = [];

    public BoosterCard? GetCard(string id) => Cards.Find(card => card.Id == id);
}

/// <summary>One booster: how it looks and what it does.</summary>
[Shared]
public sealed class BoosterCard
{
    /// <summary>Stands in saved battles.</summary>
    public string Id = "";

    public BoosterCardMetaData MetaData = new();
    public IBoosterData BoosterData = null!;

    /// <summary>Off for what the robot's own save keeps: it would come a second time with every resumed battle.</summary>
    public bool Restorable = true;
}

/// <summary>How a booster is shown.</summary>
[Shared]
public sealed class BoosterCardMetaData
{
    [Term] public string Description = "";

    /// <summary>What it adds, in every language alike: "+20%".</summary>
    public string BuffIncrease = "";

    public AssetRef<Sprite> IconReference;
    public BoosterColorPaletteType Palette;
}

public enum BoosterColorPaletteType { Blue = 0, Purple = 1, Yellow = 2 }
