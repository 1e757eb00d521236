namespace Game;

/// <summary>Every popup. The names are also those that analytics report.</summary>
public enum PopupType
{
    None = 0, RateUsPopup = 1, ShopPopup = 2, SettingsPopup = 7, RewardMonthPopup = 13, GemsPopup = 18,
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

    // Built, but nothing opens these today.
    [Dormant] LanguageSettingsPopup = 15, [Dormant] GameDescriptionPopup = 43,
    [Dormant] RemoveAdsPopup = 16, // RemoveAdsOffer
    [Dormant] SeasonPopup = 19, // SeasonPassPopup
    [Dormant] AdventureInfoPopup = 24, // ArcadeinfoPopup
    [Dormant] ForceShieldPopup = 25, // ForceShieldInfoPopup
    [Dormant] RogueLikePopup = 26, // RogneLikeInfoPopup

    // No popup is built for these.
    [Dormant] RemoveAd = 4, [Dormant] YouDied = 5, [Dormant] StarterPack = 6, [Dormant] DailyMission = 10, [Dormant] DailyGift = 11,
    [Dormant] RateUsAndroid = 12, [Dormant] SevenDaysPopup = 55,
}
