namespace Game;

/// <summary>The shop's special offers.</summary>
[Shared]
public sealed class ShopOffersConfig
{
    public IReadOnlyList<ShopOfferData> ShopOffers = [];

    public IReadOnlyList<ShopOfferData> GetOffers() => ShopOffers;
}

[Shared]
public sealed class ShopOfferData
{
    /// <summary>Profiles store it once the offer is taken.</summary>
    public string Id = "";

    public string TitleKey = "";

    /// <summary>No two offers share one: a taken card finds its offer by it.</summary>
    public ProductType ProductType;

    public List<BiomeReward> Rewards = [];

    /// <summary>Its card in the shop, and its page of its own.</summary>
    public AssetRef<Template> OfferElementPrefab, FullScreenOfferElementPrefab;
}

public enum ProductType { None = 0, BeginnerPack = 1, ExplorerPack = 2, VeteranPack = 3, LegendPack = 4 }
