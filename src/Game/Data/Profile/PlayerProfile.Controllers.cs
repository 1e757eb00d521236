namespace Game;

public sealed partial class PlayerProfile
{
    /// <summary>In the order in which they load, save and quit.</summary>
    static IModelController[] CreateControllers() =>
    [
        new TutorialModelController(),
        new CurrenciesModelController(),
        new EnergyModelController(),
        new PlayerProgressionModelController(),
        new PathToFameModelController(),
        new RobotsModelController(),
        new EquipmentModelController(),
        new TalentsModelController(),
        new BestiaryEnemyKillsModelController(),
        new LandsModelController(),
        new LandChestsModelController(),
        new LoadedLevelModelController(),
        new LastMatchKillModelController(),
        new MatchResultModelController(),
        new PiggyBankModelController(),
        new AdModelController(),
        new ShopModelController(),
        new MegaChestModelController(),
        new PlayerSettingsModelController(),
        new TreasureGemsModelController(),
    ];
}
