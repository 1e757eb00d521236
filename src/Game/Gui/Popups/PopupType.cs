namespace Game;

/// <summary>Every popup, named after its class. The names are also those that analytics report.</summary>
public enum PopupType
{
    None = 0, ShopPopup = 2, ErrorNetworkPopup = 3, SettingsPopup = 7, RewardMonthPopup = 13, MissionsPopup = 14, CoinsPopup = 17,
    GemsPopup = 18, EscortPassOfferPopup = 20, TrophyPopup = 21, RobotsPopup = 22, EventsPopup = 23, NotEnoughGemsPopup = 27,
    NoAdvertisingPopup = 30, ConfirmPopup = 32, LandsPopup = 33, LandInformationPopup = 34, ChestDescriptionPopup = 35,
    SpecialOfferPopup = 36, UIElementDescriptionPopup = 37, ChestForAdsPopup = 38, EquipmentMergePopup = 39, ItemPopup = 40,
    ChainOfferPopup = 42, WaveCardsChoiceSplash = 44, NoAdsOfferPopup = 45, ContinueGamePopup = 46, BoosterChoicePopup = 47,
    PiggyBankOfferPopup = 48, CollectionPopup = 49, EnemyDescriptionPopup = 50, RobotSelectPopup = 51, MovementTutorialPopup = 52,
    RobotSkillTutorialPopup = 53, EnergyPopup = 54, SevenDaysMainPopup = 56, SevenDaysDailyPopup = 57, TalentsPopup = 58,
    EscortEventPopup = 59, TalentSupplyPopup = 60, TalentsBoosterPopup = 61, ProfileIncreasePopup = 62, SingleCardsPopup = 63,
    ChestLootPopup = 64, EscortPassPopup = 65, IslandPassPopup = 66, IslandPassOfferPopup = 67, NotEnoughCoinsPopup = 68,
    AbilityDescriptionPopup = 69, DailyBonusForCalendarOfferPopup = 70, MadnessRoulettePopup = 71, TreasureGemsOfferPopup = 73,
    FragmentsOfHeroesOfferPopup = 74, AutoModePopup = 75, GiftPopup = 76, GameplaySpeedupPopup = 77, MadnessInfoPopup = 78,
    TutorialInfoPopup = 79, RobotStatsPopup = 80, CheatScreenPopup = 81, LotteryPopup = 82, LotteryInfoPopup = 83,
    FullscreenSpecialOfferPopup = 84, ClosingPopup = 85, LostSavesPopup = 86,

    // Another way into a popup that has a name above.
    SettingsInGamePopup = 8, // SettingsPopup
    EquipmentForgePopup = 72, // EquipmentMergePopup

    // Dormant: these are built, but nothing opens them today.
    LanguageSettingsPopup = 15, RemoveAdsOffer = 16, ArcadeInfoPopup = 24, ForceShieldInfoPopup = 25, RogueLikeInfoPopup = 26,
    GameDescriptionPopup = 43,

    // Dormant: it opens only in a build for a store.
    RateUsPopup = 1,

    // Dormant: its page stands on the shelf.
    SeasonPopup = 19,

    // Dormant: no popup is built for these.
    RemoveAd = 4, YouDied = 5, StarterPack = 6, DailyMission = 10, DailyGift = 11, RateUsAndroid = 12, SevenDaysPopup = 55,
}
