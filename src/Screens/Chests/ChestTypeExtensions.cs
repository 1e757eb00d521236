namespace Screens;

/// <summary>What the player calls a chest.</summary>
public static class ChestTypeExtensions
{
    public static string GetTerm(this ChestType chest) => $"chest.{chest}";
    public static string GetTitle(this ChestType chest) => Texts.Translate(chest.GetTerm());
}
