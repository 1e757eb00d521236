/*
 * Keeps the addresses of the data tables in one place and fills a catalogue with them. Register
 * pairs addresses with the config type as which a table is read, and leaves the robots' tables to
 * RegisterRobots. Fixed addresses are constants, which loaders use too, as PausePage does with
 * Cards; those of waves, escort missions and single robots are listed or composed while
 * registering. A new fixed table thus needs a constant and a line in Register, and a constant's
 * text has to change together with the place of its file.
 */
using Game;

namespace Content;

/// <summary>The tables of <c>Data</c>. Each has the address of its file, without the folder and the ending.</summary>
public static class GameTables
{
    public const string RobotBodies = "robots/bodies", RobotLooks = "robots/looks", RobotStats = "robots/stats",
        RobotAbilities = "robots/abilities", StatViews = "robots/stat-views";

    public const string Terms = "terms", Analytics = "analytics", Tutorial = "tutorial", OnBoarding = "on-boarding",
        Locations = "locations";
    public const string Lands = "lands", Bestiary = "bestiary", Reminders = "reminders";

    /// <summary>
    /// The names do not tell the type: Register reads Patrol as an AutoModeConfig, Treasure as a
    /// TreasureGemsConfig and CardPacks as a RobotCardsPurchaseConfig.
    /// </summary>
    public const string CoinUnits = "economy/coin-units", Patrol = "economy/patrol", Treasure = "economy/treasure",
        MegaChest = "economy/mega-chest", CardPacks = "economy/card-packs", RobotOffers = "economy/robot-offers",
        ShopOffers = "economy/shop-offers", Biomes = "economy/biomes", Balance = "economy/balance";

    public const string DailyEquipment = "economy/daily-equipment", DailyCards = "economy/daily-cards";

    public const string Equipment = "collection/equipment", Sets = "collection/sets", Talents = "collection/talents";

    public const string Chests = "chests/rewards", ChestCards = "chests/cards", ChestPictures = "chests/pictures";

    public const string TrophyRoad = "events/trophy-road", IslandPass = "events/island-pass", EscortPass = "events/escort-pass",
        Calendar = "events/calendar", Lottery = "events/lottery", SevenDays = "events/seven-days", Events = "events/events",
        Escort = "events/escort";

    public const string CardPrices = "economy/card-prices", GiftCodes = "economy/gift-codes";

    public const string Missions = "missions/pools", Milestones = "missions/milestones";
    public const string ChestDrops = "battle/chest-drops", Pointers = "battle/pointers", Madness = "battle/madness";
    public const string Boosters = "battle/boosters";
    public const string Cards = "cards", RerollCost = "battle/reroll-cost", ReviveCosts = "battle/revive-costs", Siege = "battle/siege";
    public const string Sprites = "gui/sprites";

    /// <summary>
    /// Nothing is added here under Cards or GiftCodes, so a catalogue filled by this method alone
    /// has neither.
    /// </summary>
    public static void Register(Catalogue catalogue)
    {
        // AddTerms is handed over, not called here. No other table of this class brings such a
        // step.
        catalogue.AddData<LocalizationTerms>(Terms, complete: GameCards.AddTerms);
        catalogue.AddData<AnalyticsConfig>(Analytics);
        catalogue.AddData<TutorialConfig>(Tutorial);
        catalogue.AddData<OnBoardingStatesConfig>(OnBoarding);
        catalogue.AddData<LocationsConfig>(Locations);
        // What ContentFiles lists in a land's folder is used as the address unchanged. So a new
        // wave table in such a folder needs no line here, a land without tables adds nothing, and
        // a folder whose land is not in GameLocations.Lands is passed over.
        foreach (string wave in GameLocations.Lands.SelectMany(land => ContentFiles.Tables($"waves/{land}")))
            catalogue.AddData<TimelineChunkConfig>(wave);
        // An escort mission is a TimelineConfig, as the siege is, whereas the lands' waves are
        // TimelineChunkConfigs.
        foreach (string mission in ContentFiles.Tables("waves/escort")) catalogue.AddData<TimelineConfig>(mission);
        RegisterRobots(catalogue);
        catalogue.AddData<LandsConfig>(Lands);
        catalogue.AddData<BestiaryManagerConfig>(Bestiary);
        catalogue.AddData<NotificationsConfig>(Reminders);

        catalogue.AddData<CoinUnitConfig>(CoinUnits);
        catalogue.AddData<AutoModeConfig>(Patrol);
        catalogue.AddData<TreasureGemsConfig>(Treasure);
        catalogue.AddData<MegaChestConfig>(MegaChest);
        catalogue.AddData<RobotCardsPurchaseConfig>(CardPacks);
        // Mind the one letter: RobotOfferConfig goes with CardPrices, RobotOffersConfig with
        // RobotOffers.
        catalogue.AddData<RobotOfferConfig>(CardPrices);
        catalogue.AddData<RobotOffersConfig>(RobotOffers);
        catalogue.AddData<ShopOffersConfig>(ShopOffers);
        catalogue.AddData<BiomesConfig>(Biomes);
        catalogue.AddData<DailyEquipmentOfferConfig>(DailyEquipment);
        catalogue.AddData<DailyRobotOfferConfig>(DailyCards);
        catalogue.AddData<BalanceConfig>(Balance);

        catalogue.AddData<EquipmentConfig>(Equipment);
        catalogue.AddData<EquipmentSetConfig>(Sets);
        catalogue.AddData<TalentsConfig>(Talents);

        catalogue.AddData<ChestRewardsConfig>(Chests);
        catalogue.AddData<ChestCardPictures>(ChestCards);
        catalogue.AddData<ChestDBConfig>(ChestPictures);

        catalogue.AddData<PathToGloryConfig>(TrophyRoad);
        catalogue.AddData<IslandPassConfig>(IslandPass);
        catalogue.AddData<EscortPassConfig>(EscortPass);
        catalogue.AddData<MonthRewardsConfig>(Calendar);
        catalogue.AddData<LotteryConfig>(Lottery);
        catalogue.AddData<SevenDaysConfig>(SevenDays);
        catalogue.AddData<EventsConfig>(Events);
        catalogue.AddData<EscortModeConfig>(Escort);
        catalogue.AddData<MissionsConfig>(Missions);
        catalogue.AddData<MissionCompletionConfig>(Milestones);

        catalogue.AddData<LootDropConfig>(ChestDrops);
        catalogue.AddData<PointersConfig>(Pointers);
        catalogue.AddData<MadnessConfig>(Madness);
        catalogue.AddData<BoostersConfig>(Boosters);
        catalogue.AddData<CardsRerollCost>(RerollCost);
        catalogue.AddData<ReviveCostConfig>(ReviveCosts);
        catalogue.AddData<TimelineConfig>(Siege);
        catalogue.AddData<SpritesContainer>(Sprites);
    }

    static void RegisterRobots(Catalogue catalogue)
    {
        catalogue.AddData<RobotBodiesConfig>(RobotBodies);
        catalogue.AddData<RobotLooksConfig>(RobotLooks);
        catalogue.AddData<RobotStatsConfig>(RobotStats);
        catalogue.AddData<RobotAbilitiesConfigs>(RobotAbilities);
        catalogue.AddData<RobotViewStatsConfig>(StatViews);
        foreach (var robot in RobotTemplates.All)
        {
            string name = robot.ToString().ToLowerInvariant();
            catalogue.AddData<RobotStats>($"robots/levels/{name}");
            // RobotAbilities is both the address of the shared table and the folder of these sets,
            // so changing the constant moves both.
            catalogue.AddData<RobotAbilitiesSet>($"{RobotAbilities}/{name}");
        }
    }
}
