/*
 * Finds the packs on sale for a rarity: GetPurchaseElements takes them from the data that
 * GetPurchaseData picks.
 */
namespace Game;

/// <summary>Packs of robot cards, by the robot's rarity.</summary>
[Shared]
public sealed class RobotCardsPurchaseConfig
{
    public RobotCardsPurchaseData? RareRobotPurchases, EpicRobotPurchases, LegendaryRobotPurchases;

    /// <summary>
    /// Whatever is neither legendary nor epic falls through to the rare packs. The RarityType
    /// inside the data is not compared.
    /// </summary>
    public RobotCardsPurchaseData? GetPurchaseData(RarityType rarityType) => rarityType switch
    {
        RarityType.Legendary => LegendaryRobotPurchases,
        RarityType.Epic => EpicRobotPurchases,
        _ => RareRobotPurchases,
    };

    /// <summary>
    /// A rarity whose data is null gives an empty list, so callers can loop without a check.
    /// </summary>
    public IReadOnlyList<RobotCardsPurchaseElement> GetPurchaseElements(RarityType rarityType) =>
        GetPurchaseData(rarityType)?.PurchaseElements ?? [];
}

[Shared]
public sealed record RobotCardsPurchaseData(RarityType RarityType, IReadOnlyList<RobotCardsPurchaseElement> PurchaseElements);

/// <param name="PurchaseKey">Names the product; no text.</param>
[Shared]
public sealed record RobotCardsPurchaseElement(int CardsCount, string PurchaseKey);
