namespace Screens;

/// <summary>
/// What stands on the shop's tabs, from the top down. A block is made as wide as its tab (1032 in a tall window, at least
/// 2120 in a wide one) and chooses its own height. It is built when its tab is first shown, and may switch itself off.
/// </summary>
static class ShopBlocks
{
    /// <summary>The size that every card of the offers tab is given. Two stand side by side in a wide window.</summary>
    public static readonly Vector2 OfferCard = new(1020, 560);

    public static Template[] OfferCards =>
    [
        new(RobotCardOffers.Fragments),
        new(RobotCardOffers.ForRobot),
    ];

    /// <summary>The first of the offer cards; the shop makes it only while advertisements are on.</summary>
    public static Template? NoAdsCard => new(NoAdsDialog.Card);

    /// <summary>A block under the offer cards; the shop makes it only while a biome is earned and not taken.</summary>
    public static Template? Biomes => new(BiomeShelf.Build);

    public static Template[] Daily => [new(DailyShelf.Build)];

    public static Template[] Savings => [new(PiggyDialog.ShopBlock)];
}
