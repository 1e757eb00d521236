using Game;

namespace Content;

/// <summary>
/// The deck: each file of <c>Data/cards</c> is one card. Its texts stand in <c>Texts/cards.json</c>, listed by level in
/// <c>Data/terms.json</c>, and its icon in <see cref="CardIcons"/>; a land of <c>Data/lands.json</c> unlocks it.
/// </summary>
public static class GameCards
{
    /// <summary>The address of the <see cref="CardAbilityConfig"/> that holds them all.</summary>
    public const string Deck = "cards";

    public static IEnumerable<string> Addresses =>
        ContentFiles.In($"Data/{Deck}").Select(file => $"{Deck}/{Path.GetFileNameWithoutExtension(file)}");

    public static void Register(Catalogue catalogue)
    {
        foreach (string address in Addresses) catalogue.AddData<Card>(address);
        catalogue.Add(Deck, () => new CardAbilityConfig { Abilities = [.. Addresses.Select(address => Assets.Load<Card>(address))] });
        catalogue.AddTemplate("allies/combat-turret", Turrets.Combat);
    }
}
