namespace Game;

/// <summary>Every popup. The names are also those that analytics report.</summary>
public enum PopupType
{
    None = 0, ShopPopup = 2, SettingsPopup = 7, RewardMonthPopup = 13, GemsPopup = 18,
    EscortPassOfferPopup = 20, NotEnoughGemsPopup = 27, NoAdvertisingPopup = 30, ConfirmPopup = 32, LandsPopup = 33,
    LandInformationPopup = 34, SpecialOfferPopup = 36, UIElementDescriptionPopup = 37, CheinOfferPopup = 42,
    NoAdsOfferPopup = 45, ContinueGamePopup = 46, PiggyBankOfferPopup = 48, CollectionPopup = 49, EnemyDescriptionPopup = 50,
    RobotSelectPopup = 51, MovementTutorialPopup = 52, RobotSkillTutorialPopup = 53, EnergyPopup = 54, SevenDaysDailyPopup = 57,
    TalentsPopup = 58, EscortEventPopup = 59, SingleCardsPopup = 63, ChestLootPopup = 64, EscortPassPopup = 65, IslandPassPopup = 66,
    IslandPassOfferPopup = 67, NotEnoughCoinsPopup = 68, AbilityDescriptionPopup = 69, DailyBonusForCalendarOfferPopup = 70,
    MadnessRoulettePopup = 71, FragmentsOfHeroesOfferPopup = 74, AutoModePopup = 75, MadnessInfoPopup = 78, TutorialInfoPopup = 79,
    RobotStatsPopup = 80, LotteryPopup = 82, LotteryInfoPopup = 83, FullscreenSpecialOfferPopup = 84,

    // Shown by a class of another name.
    NoNetwork = 3, // ErrorNetworkPopup
    SettingsInGamePopup = 8, // SettingsPopup
    QuestPopup = 14, // MissionsPopup
    CoinsPopup = 17, // CoinsPopups
    SquadPopup = 21, // TrophyPopup
    RobotPopup = 22, // RobotsPopup
    EventPopup = 23, // EventsPopup
    ChestDescriptionPopup = 35, // ChestDecriptionPopup
    AdsCheinForChestPopup = 38, // ChestForAdsPopup
    EquipmentMerge = 39, // EquipmentMergePopup
    FragmentDescriptionPopup = 40, // InfoOfFramentPopup
    WavesPopup = 44, // WaveCardsChoiceSpalsh
    BoosterChoicePopup = 47, // BoosterChoiceView
    SevenDaysMainPopup = 56, // SevenDayMainPopup
    TalentSupply = 60, // TalentSupplyPopup
    TalentCardsOffer = 61, // TalentsBoosterPopup
    ProfileIncreasePopup = 62, // ProfileIncresePopup
    EquipmentForgePopup = 72, // EquipmentMergePopup
    TreasureGemsOfferPopup = 73, // GemsTreasureOfferPopoup
    AutoModeRewardPopup = 76, // AutoModeCollectRewardPopup
    GameplaySpeedupPopup = 77, // GamePlaySpeedupPopup
    CheatPopup = 81, // CheatScreenPopup

    // Dormant: these are built, but nothing opens them today.
    LanguageSettingsPopup = 15, GameDescriptionPopup = 43,
    RemoveAdsPopup = 16, // RemoveAdsOffer
    AdventureInfoPopup = 24, // ArcadeinfoPopup
    ForceShieldPopup = 25, // ForceShieldInfoPopup
    RogueLikePopup = 26, // RogneLikeInfoPopup

    // Dormant: it opens only in a build for a store.
    RateUsPopup = 1,

    // Dormant: its page stands on the shelf.
    SeasonPopup = 19,

    // Dormant: no popup is built for these.
    RemoveAd = 4, YouDied = 5, StarterPack = 6, DailyMission = 10, DailyGift = 11, RateUsAndroid = 12, SevenDaysPopup = 55,
}
