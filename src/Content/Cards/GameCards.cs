using Game;

namespace Content;

/// <summary>
/// The deck: each file of <c>Data/cards</c> is one card. Its texts stand in <c>Texts/cards.json</c> and its icon in
/// <see cref="CardIcons"/>; a land of <c>Data/lands.json</c> unlocks it.
/// </summary>
public static class GameCards
{
    /// <summary>A weapon that evolves has one less, so that its evolution comes while there is still someone to fight.</summary>
    public const int Levels = 5;

    public static IEnumerable<string> Addresses => ContentFiles.Tables(GameTables.Cards);

    public static void Register(Catalogue catalogue)
    {
        foreach (string address in Addresses) catalogue.AddData<Card>(address, complete: card => Complete(card.MetaData, address));
        catalogue.Add(GameTables.Cards, () => new CardAbilityConfig { Abilities = [.. Addresses.Select(card => Assets.Load<Card>(card))] });
        catalogue.AddTemplate("allies/combat-turret", Turrets.Combat);
        catalogue.AddTemplate("allies/laser-turret", Turrets.Laser);
        catalogue.AddTemplate("allies/flame-drone", Drones.Flame);
        catalogue.AddTemplate("allies/sniper-drone", Drones.Sniper);
    }

    /// <summary>The name after its type and the icon after its file stand in a card's file only where they differ.</summary>
    static void Complete(NewCardMetaData card, string address)
    {
        if (card.Name == "") card.Name = $"card.{card.AbilityType}.name";
        if (!card.ImageReference.IsValid) card.ImageReference = address.Replace("cards/", "card-icons/");
    }

    /// <summary>A card's texts are named after its type: "card.TYPE.1" and on for its levels, "card.TYPE.about" for the bestiary.</summary>
    public static void AddTerms(LocalizationTerms terms)
    {
        terms.AbilityFigures = (type, level) =>
            Assets.Load<CardAbilityConfig>(GameTables.Cards).Find(type) is { } card ? CardFigures.Of(card, level) : [];
        foreach (var type in Enum.GetValues<CardAbilityType>())
        {
            if (Texts.Has($"card.{type}.about")) terms.AbilitiesInBestiary.TryAdd(type, $"card.{type}.about");
            if (Texts.Has($"card.{type}.1"))
                terms.Abilities.TryAdd(type, [.. Enumerable.Range(1, Levels).Select(level => $"card.{type}.{level}").Where(Texts.Has)]);
        }
    }
}
