using Game;

namespace Content;

/// <summary>
/// The deck: each file of <c>Data/cards</c> is one card. Its texts stand in <c>Texts/cards.json</c>, listed by level in
/// <c>Data/terms.json</c>, and its icon in <see cref="CardIcons"/>; a land of <c>Data/lands.json</c> unlocks it.
/// </summary>
public static class GameCards
{
    public static IEnumerable<string> Addresses =>
        ContentFiles.In($"Data/{GameTables.Cards}").Select(file => $"{GameTables.Cards}/{Path.GetFileNameWithoutExtension(file)}");

    public static void Register(Catalogue catalogue)
    {
        foreach (string address in Addresses) catalogue.AddData<Card>(address);
        catalogue.Add(GameTables.Cards, () => new CardAbilityConfig { Abilities = [.. Addresses.Select(card => Assets.Load<Card>(card))] });
        catalogue.AddTemplate("allies/combat-turret", Turrets.Combat);
        catalogue.AddTemplate("allies/flame-drone", Drones.Flame);
        catalogue.AddTemplate("allies/dragon-drone", Drones.Dragon);
        catalogue.AddTemplate("allies/sniper-drone", Drones.Sniper);
        catalogue.AddTemplate("allies/deadeye-drone", Drones.Deadeye);
    }
}
