using Content;
using Game;

namespace Harness;

public sealed class CollectionSamples : SampleArea
{
    public override Sample[] Samples =>
    [
        Sample.Screen("robots-new", ScreenType.SelectVehicle, GameState.SelectVehicle),
        Sample.Screen("robots-locked", ScreenType.SelectVehicle, GameState.SelectVehicle)
            .Then(_ => Manager<GarageManager>().UpdateGarageVehicle(RobotNameType.Dred)),
        Sample.Popup("robot-choice", PopupType.RobotSelectPopup).Over(GameState.SelectVehicle)
            .Given(_ => Controller<RobotsModelController>().UnlockRobot(RobotNameType.Dred)),
        Sample.Popup<RobotStatsPopup>("robot-stats", PopupType.RobotStatsPopup, popup => popup.Initialize(RobotNameType.Rocky))
            .Over(GameState.SelectVehicle),
        Sample.Popup<AbilityDescriptionPopup>("card", PopupType.AbilityDescriptionPopup, popup => popup.InitializeSingle(Cards.Abilities[0])),
        Sample.Popup<AbilityDescriptionPopup>("card-evolution", PopupType.AbilityDescriptionPopup,
            popup => popup.InitializeEvo(Cards.Abilities[1], Cards.Abilities[2], Cards.Abilities[3])),
        Sample.Popup<InfoOfFramentPopup>("item", PopupType.FragmentDescriptionPopup, popup => popup.Initialize(
            "flamethrower++", 0, [EquipmentOperationType.Equip])),
    ];

    static CardAbilityConfig Cards => Assets.Load<CardAbilityConfig>(GameTables.Cards);
}
