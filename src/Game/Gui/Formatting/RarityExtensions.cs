namespace Game;

/// <summary>The name and the colour by which each rarity is shown.</summary>
public static class RarityExtensions
{
    public static string GetTitle(this RarityType rarity) => Texts.Translate(rarity.GetTerm());

    public static string GetTerm(this RarityType rarity) => $"ui.vehicle.rarityType.{rarity.ToString().ToLowerInvariant()}.title";

    public static Colour GetColor(this RarityType rarity) => rarity switch
    {
        RarityType.Common => Colour.Hex(0x6C5D5D),
        RarityType.Uncommon => Colour.Hex(0x06B82B),
        RarityType.Rare => Colour.Hex(0x3A8BD4),
        RarityType.Epic => Colour.Hex(0xAD42C8),
        RarityType.Legendary => Colour.Hex(0xFFB000),
        _ => throw new ArgumentOutOfRangeException(nameof(rarity), rarity, null),
    };
}
