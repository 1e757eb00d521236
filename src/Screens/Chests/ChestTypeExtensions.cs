namespace Screens;

/// <summary>What the player calls a chest, and the light in which it stands.</summary>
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
}
