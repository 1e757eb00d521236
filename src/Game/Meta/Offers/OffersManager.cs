/*
 * Puts the offer tables and the player's saved offer state behind one manager. The config fields
 * hold the tables and the instance methods read them, while the static properties fetch the
 * profile's model controllers, which hold what changes for each player. MigrateAsync brings older
 * saves over to those models. The patrol's Gather takes its coins and cards per interval from
 * here.
 */
namespace Game;

/// <summary>The game's way to the tables of the offers, and to what the profile holds of each.</summary>
public sealed partial class OffersManager : Script, ISaveMigratable, IPostInitializable
{
    /// <summary>What ten minutes of patrol gather.</summary>
    const float PatrolCoinUnits = 1f / 6;

    public RobotOffersConfig RobotOffersConfig = new();
    public MegaChestConfig MegaChestConfig = new();
    public TreasureGemsConfig TreasureGemsConfig = new();
    public RobotCardsPurchaseConfig RobotCardsPurchaseConfig = new();
    public AutoModeConfig AutoModeConfig = new();
    public ShopOffersConfig ShopOffersConfig = new();

    /// <summary>
    /// These properties ask PlayerProfile again on each access and keep nothing here, so no
    /// controller is held between calls.
    /// </summary>
    public static ShopModelController Shop => PlayerProfile.GetModelController<ShopModelController>();
    public static MegaChestModelController MegaChest => PlayerProfile.GetModelController<MegaChestModelController>();
    public static TreasureGemsModelController Treasure => PlayerProfile.GetModelController<TreasureGemsModelController>();
    public static FragmentsOfHeroesModelController RobotPacks => PlayerProfile.GetModelController<FragmentsOfHeroesModelController>();
    public static GiftCodeModelController GiftCodes => PlayerProfile.GetModelController<GiftCodeModelController>();
    public static RobotOffersModelController RobotChains => PlayerProfile.GetModelController<RobotOffersModelController>();

    /// <summary>
    /// The steps run within the call itself, so the returned task is already complete and the token
    /// is not consulted.
    /// </summary>
    public Task MigrateAsync(CancellationToken token)
    {
        OfferMigrations.MigrateShop();
        // The number of rewards comes from the table, so MegaChestConfig must be filled before
        // migration runs.
        OfferMigrations.MigrateMegaChest(MegaChestConfig.RewardsCount);
        OfferMigrations.MigrateRobotsOffers();
        OfferMigrations.MigratePiggyBank();
        return Task.CompletedTask;
    }

    public List<SpecialOfferElementStruct> GetOffersByRarity(RarityType rarity) => RobotOffersConfig.GetOffers(rarity);

    /// <summary>All that the rarity's chain gives, in the order in which it first gives it.</summary>
    public Dictionary<OfferedReward, int> GetAggregatedRewards(RarityType rarity) =>
        GetOffersByRarity(rarity).GroupBy(step => step.RewardType, step => step.RewardCount).ToDictionary(all => all.Key, all => all.Sum());

    public IReadOnlyList<TreasureGemsData> GetTreasureGemsData() => TreasureGemsConfig.TreasureGemsData;

    public IReadOnlyList<RobotCardsPurchaseElement> GetRobotCardsPurchaseElements(RarityType rarity) =>
        RobotCardsPurchaseConfig.GetPurchaseElements(rarity);

    /// <summary>
    /// A whole number of coins for one interval. Gather multiplies it by the number of intervals,
    /// 12 for a quick patrol, so any rounding is multiplied too.
    /// </summary>
    public int GetAutoModeGoldCount() => ServiceLocator.GetManager<CoinUnitManager>().GetMultipliedCoinUnit(PatrolCoinUnits);
    /// <summary>
    /// Gather passes the number of lands less one, and adds no cards when this is zero or less.
    /// </summary>
    public int GetAutoModeRobotCardsCount(int locationIndex) => GetAutoModeDataByLocationIndex(locationIndex).RobotCardsCount;

    /// <summary>A land outside the table has the row of the nearest one.</summary>
    public AutoModeConfig.AutoModeData GetAutoModeDataByLocationIndex(int locationIndex) =>
        AutoModeConfig.AutoModeDataList is { Count: > 0 } rows ? rows.AtBounds(locationIndex) : new();

    public IReadOnlyList<ShopOfferData> GetShopOffers() => ShopOffersConfig.GetOffers();
}
