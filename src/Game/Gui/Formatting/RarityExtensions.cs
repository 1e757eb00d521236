namespace Game;

/// <summary>The name by which each rarity is shown.</summary>
public static class RarityExtensions
{
    public static string GetTitle(this RarityType rarity) => Texts.Translate(rarity.GetTerm());

    public static string GetTerm(this RarityType rarity) => $"ui.vehicle.rarityType.{rarity.ToString().ToLowerInvariant()}.title";
}
