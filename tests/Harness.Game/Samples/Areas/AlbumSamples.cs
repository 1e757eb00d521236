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
        Sample.Popup<AbilityDescriptionPopup>("card", PopupType.AbilityDescriptionPopup, popup => popup.InitializeSingle(Cards.Abilities[0])),
        Sample.Popup<AbilityDescriptionPopup>("card-evolution", PopupType.AbilityDescriptionPopup,
            popup => popup.InitializeEvo(Cards.Abilities[1], Cards.Abilities[2], Cards.Abilities[3])),
    ];

    static CardAbilityConfig Cards => Assets.Load<CardAbilityConfig>(GameTables.Cards);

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
        foreach (var card in Cards.Abilities.Where((_, index) => index % 3 > 0))
            Controller<AbilityUsagesModelController>().UseAbility(card.MetaData.AbilityType);
    }
}
