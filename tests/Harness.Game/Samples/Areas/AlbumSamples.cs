/*
 * Lists samples of the album and its description popups. Samples that need a filled album run
 * Discover first, which stores kills, mastery levels and card uses through the managers and a
 * controller, while "album-new" goes without it. The single-card samples draw on the game's own
 * card table, starting from its first evolution.
 */
using Content;
using Game;

namespace Harness;

public sealed class AlbumSamples : SampleArea
{
    public override Sample[] Samples =>
    [
        Sample.Popup("album-new", PopupType.CollectionPopup).Settling(1.5f),
        Sample.Popup("album-enemies", PopupType.CollectionPopup).Given(_ => Discover()).Settling(1.5f),
        Sample.Popup("album-cards", PopupType.CollectionPopup).Given(_ => Discover())
            .Then(stage => stage.Press("album.cards")).Settling(1.5f),
        Sample.Popup<EnemyDescriptionPopup>("album-entry", PopupType.EnemyDescriptionPopup,
            popup => popup.Initialize(new(TierType.Tier1, ConcreteEnemyType.Golem), null)).Given(_ => Discover()),
        Sample.Popup<AbilityDescriptionPopup>("card", PopupType.AbilityDescriptionPopup, popup => popup.InitializeSingle(Weapon)),
        Sample.Popup<AbilityDescriptionPopup>("card-evolution", PopupType.AbilityDescriptionPopup,
            popup => popup.InitializeEvo(Weapon, Partner, Evolution)),
    ];

    static Card Evolution => Cards.Abilities.First(card => card.IsEvolution);
    static Card Weapon => Ingredient(CardType.Weapon);
    static Card Partner => Ingredient(CardType.Supply);
    static CardAbilityConfig Cards => Assets.Load<CardAbilityConfig>(GameTables.Cards);

    /// <summary>
    /// Resolves the cards that the evolution needs and takes the first of the given type, so Weapon
    /// and Partner belong to the same recipe as Evolution. It throws if the recipe has no card of
    /// that type.
    /// </summary>
    static Card Ingredient(CardType type) =>
        Evolution.EvolutionConditions.Select(need => Cards.Find(need.CardId)!).First(card => card.MetaData.Type == type);

    static void Discover()
    {
        var bestiary = Manager<BestiaryManager>();
        foreach (var kind in Manager<EnemyCollectionManager>().TypeConfigPairs)
        {
            var enemy = new EnemyTierType(TierType.Tier1, kind.Type);
            bestiary.AddEnemyKill(enemy, 12);
            bestiary.IncreaseMasteryLevel(enemy);
            bestiary.IncreaseMasteryLevel(enemy);
        }
        // Skips the indexes 0, 3, 6 and so on, so that used and unused cards stand side by side.
        foreach (var card in Cards.Abilities.Where((_, index) => index % 3 > 0))
            Controller<AbilityUsagesModelController>().UseAbility(card.MetaData.AbilityType);
    }
}
