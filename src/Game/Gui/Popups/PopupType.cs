namespace Game;

/// <summary>Every popup. The names are also those that analytics report.</summary>
public enum PopupType
{
    None = 0, RateUsPopup = 1, ShopPopup = 2, NoNetwork = 3, RemoveAd = 4, YouDied = 5, StarterPack = 6, SettingsPopup = 7,
    SettingsInGamePopup = 8, DailyMission = 10, DailyGift = 11, RateUsAndroid = 12, RewardMonthPopup = 13, QuestPopup = 14,
    LanguageSettingsPopup = 15, RemoveAdsPopup = 16, CoinsPopup = 17, GemsPopup = 18, SeasonPopup = 19, EscortPassOfferPopup = 20,
    SquadPopup = 21, RobotPopup = 22, EventPopup = 23, AdventureInfoPopup = 24, ForceShieldPopup = 25, RogueLikePopup = 26,
    NotEnoughGemsPopup = 27, NoAdvertisingPopup = 30, ConfirmPopup = 32, LandsPopup = 33, LandInformationPopup = 34,
    ChestDescriptionPopup = 35, SpecialOfferPopup = 36, UIElementDescriptionPopup = 37, AdsCheinForChestPopup = 38, EquipmentMerge = 39,
    FragmentDescriptionPopup = 40, CheinOfferPopup = 42, GameDescriptionPopup = 43, WavesPopup = 44, NoAdsOfferPopup = 45,
    ContinueGamePopup = 46, BoosterChoicePopup = 47, PiggyBankOfferPopup = 48, CollectionPopup = 49, EnemyDescriptionPopup = 50,
    RobotSelectPopup = 51, MovementTutorialPopup = 52, RobotSkillTutorialPopup = 53, EnergyPopup = 54, SevenDaysPopup = 55,
    SevenDaysMainPopup = 56, SevenDaysDailyPopup = 57, TalentsPopup = 58, EscortEventPopup = 59, TalentSupply = 60,
    TalentCardsOffer = 61, ProfileIncreasePopup = 62, SingleCardsPopup = 63, ChestLootPopup = 64, EscortPassPopup = 65,
    IslandPassPopup = 66, IslandPassOfferPopup = 67, NotEnoughCoinsPopup = 68, AbilityDescriptionPopup = 69,
    DailyBonusForCalendarOfferPopup = 70, MadnessRoulettePopup = 71, EquipmentForgePopup = 72, TreasureGemsOfferPopup = 73,
    FragmentsOfHeroesOfferPopup = 74, AutoModePopup = 75, AutoModeRewardPopup = 76, GameplaySpeedupPopup = 77, MadnessInfoPopup = 78,
    TutorialInfoPopup = 79, RobotStatsPopup = 80, CheatPopup = 81, LotteryPopup = 82, LotteryInfoPopup = 83,
    FullscreenSpecialOfferPopup = 84,
}
