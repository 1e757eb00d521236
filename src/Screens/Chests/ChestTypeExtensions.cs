namespace Screens;

/// <summary>What the player calls a chest, the light in which it stands, and what opens it.</summary>
public static class ChestTypeExtensions
{
    /// <summary>Each chest shines in the colour of its metal.</summary>
    static readonly Dictionary<ChestType, Colour> Glows = new()
    {
        [ChestType.Wood] = Colour.Hex(0xE8B888), [ChestType.Bronze] = Colour.Hex(0xFF9A5C), [ChestType.Silver] = Theme.Sky,
        [ChestType.Gold] = Theme.Gold, [ChestType.Legendary] = Theme.Purple.Top,
    };

    public static string GetTerm(this ChestType chest) => $"chest.{chest}";
    public static string GetTitle(this ChestType chest) => Texts.Translate(chest.GetTerm());
    public static Colour GetLight(this ChestType chest) => Glows[chest];
    public static Sprite GetKey(this ChestType chest) => Assets.Load<Sprite>($"keys/{chest}".ToLowerInvariant());

    /// <summary>What so many chests cost now: keys while there are any, otherwise gems. The button takes "10/12" of the keys.</summary>
    /// <param name="heading">In place of the count.</param>
    public static void ShowChestPrice(this PriceButton button, ChestType chest, int count, string? heading = null)
    {
        int keys = ChestKeys.Of(chest);
        heading ??= Texts.Format("ui.openTen.text", count);
        if (keys > 0) button.ShowVoucher(chest.GetKey(), $"{count}/{keys}", heading);
        else button.ShowPrice(ChestOpening.PriceOf(chest, count), heading);
    }
}
