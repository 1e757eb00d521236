/*
 * Lists samples of the robot garage, the album of enemies and cards, and the popups that describe
 * one card or one item. Garage entries set up the robots' model before the screen opens, or change
 * the chosen vehicle after it. Album entries share Discover, which fills the bestiary and the card
 * usage; "album-new" leaves it out to show the album of a new player.
 */
using Content;
using Game;

namespace Harness;

public sealed class CollectionSamples : SampleArea
{
    /// <summary>
    /// The card popups pick abilities 0 to 3 by position, so the table needs at least four entries,
    /// and reordering it changes what they show. "robots-locked" switches the garage to Dred
    /// without unlocking him.
    /// </summary>
    public override Sample[] Samples =>
    [
        Sample.Screen("robots-new", ScreenType.SelectVehicle, GameState.SelectVehicle),
        Sample.Screen("robots-abilities", ScreenType.SelectVehicle, GameState.SelectVehicle).Then(stage => stage.Press("robot.abilities")),
        Sample.Screen("robots-short-of-cards", ScreenType.SelectVehicle, GameState.SelectVehicle)
            .Given(_ => Controller<RobotsModelController>().IncreaseAbilityStars(RobotNameType.Rocky, 2)),
        Sample.Screen("robots-locked", ScreenType.SelectVehicle, GameState.SelectVehicle)
            .Then(_ => Manager<GarageManager>().UpdateGarageVehicle(RobotNameType.Dred)),
        Sample.Popup("robot-choice", PopupType.RobotSelectPopup).Over(GameState.SelectVehicle)
            .Given(_ => Controller<RobotsModelController>().UnlockRobot(RobotNameType.Dred)),
        Sample.Popup<RobotStatsPopup>("robot-stats", PopupType.RobotStatsPopup, popup => popup.Initialize(RobotNameType.Rocky))
            .Over(GameState.SelectVehicle),
        Sample.Popup("album-new", PopupType.CollectionPopup).Settling(1.5f),
        Sample.Popup("album-enemies", PopupType.CollectionPopup).Given(_ => Discover()).Settling(1.5f),
        Sample.Popup("album-cards", PopupType.CollectionPopup).Given(_ => Discover())
            .Then(stage => stage.Press("album.cards")).Settling(1.5f),
        Sample.Popup<EnemyDescriptionPopup>("album-entry", PopupType.EnemyDescriptionPopup,
            popup => popup.Initialize(new(TierType.Tier1, ConcreteEnemyType.Golem), null)).Given(_ => Discover()),
        Sample.Popup<AbilityDescriptionPopup>("card", PopupType.AbilityDescriptionPopup, popup => popup.InitializeSingle(Cards.Abilities[0])),
        Sample.Popup<AbilityDescriptionPopup>("card-evolution", PopupType.AbilityDescriptionPopup,
            popup => popup.InitializeEvo(Cards.Abilities[1], Cards.Abilities[2], Cards.Abilities[3])),
        Sample.Popup<InfoOfFramentPopup>("item", PopupType.FragmentDescriptionPopup, popup => popup.Initialize(
            "flamethrower++", 0, [EquipmentOperationType.Equip])),
    ];

    /// <summary>
    /// A property, so the table is asked for when a sample runs and not when the class is created.
    /// </summary>
    static CardAbilityConfig Cards => Assets.Load<CardAbilityConfig>(GameTables.Cards);

    static void Discover()
    {
        var bestiary = Manager<BestiaryManager>();
        foreach (var kind in Manager<EnemyCollectionManager>().TypeConfigPairs)
        {
            // Only Tier1 is filled, the same tier that "album-entry" asks for when it describes
            // the Golem.
            var enemy = new EnemyTierType(TierType.Tier1, kind.Type);
            bestiary.AddEnemyKill(enemy, 12);
            // Called twice on purpose: one call is one step of mastery, so the enemies end two
            // steps above where they began.
            bestiary.IncreaseMasteryLevel(enemy);
            bestiary.IncreaseMasteryLevel(enemy);
        }
        // Leaves out the cards at indexes 0, 3, 6 and so on. Of the first six, 1, 2, 4 and 5 are
        // used, so the album shows met and unmet cards side by side.
        foreach (var card in Cards.Abilities.Where((_, index) => index % 3 > 0))
            Controller<AbilityUsagesModelController>().UseAbility(card.MetaData.AbilityType);
    }
}
