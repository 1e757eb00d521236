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
        new MissionsModelController(),
        new MonthRewardsModelController(),
        new BestiaryEnemyKillsModelController(),
        new LandsModelController(),
        new LandChestsModelController(),
        new EscortModeProgressionModelController(),
        new CompletedEscortModeGoalsModelController(),
        new LoadedLevelModelController(),
        new LastMatchKillModelController(),
        new MatchResultModelController(),
        new PiggyBankModelController(),
        new AdModelController(),
        new ShopModelController(),
        new MegaChestModelController(),
        new RobotOffersModelController(),
        new SevenDaysModelController(),
        new PlayerSettingsModelController(),
        new EscortPassModelController(),
        new IslandPassModelController(),
        new PlayerStorageModelController(),
        new AbilityUsagesModelController(),
        new DailyBonusModelController(),
        new TreasureGemsModelController(),
        new FragmentsOfHeroesModelController(),
        new AutoModeModelController(),
        new LotteryModelController(),
        new GiftCodeModelController(),
    ];
}
