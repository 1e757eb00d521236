/*
 * Names the remote values and gives each a built-in one. The defaults are copied as text into
 * remoteValues, where the local file and then the fetched values overwrite them, and
 * GetRemoteConfig reads the result. The texts of the constants, not their names, are the keys that
 * have to match outside the program.
 */
namespace Game;

// The keys of the remote values, and what each is worth until somebody publishes another.
public sealed partial class AnalyticsManager
{
    public const string SECONDS_BETWEEN_INTERSTITIALS = "secondsBetweenInterstitials";
    /// <summary>
    /// LocalOverrides refuses this key, so only a fetched value can replace the default.
    /// </summary>
    public const string ADS_OFFER_REWARDS = "ads_offer_rewards";
    /// <summary>
    /// Whole numbers separated by commas, one per revive: with the default the first costs 20 and
    /// the seventh 10000. LoadReviveGemCosts throws if any piece is no number.
    /// </summary>
    public const string REVIVE_GEM_COSTS = "reviveGemCosts";
    public const string IS_ALL_ROBOTS_UNLOCKED = "isAllRobotsUnlocked";
    /// <summary>
    /// Also closed to the local file; see LocalOverrides.
    /// </summary>
    public const string USE_REMOTE_TIMELINE = "useRemoteTimeLine";
    /// <summary>
    /// Matched letter for letter, so the spelling has to stay as it is for published values to be
    /// found.
    /// </summary>
    public const string USE_REWARDED_ON_SELECT_BOOSTER = "useRewarderOnSelectBooster";
    public const string USE_REWARDED_ON_ABILITY_SELECT = "useRewardedOnAbilitySelect";
    public const string USE_REWARDED_ON_WAVE_RESULT = "useRewardedOnWaveResult";
    public const string REMOTE_GIFT_CODE_COLLECTION = "remoteGiftCodeCollection";

    // No feature reads these.
    public const string START_LEVEL_WITH_COINS = "startLevelWithCoins";
    public const string IS_SINGLE_PLAYER_RACE_ENABLED = "isSinglePlayerRaceEnabled";
    public const string IS_INTER_ON_RESULT_ENABLED = "isInterOnResultEnabled";
    public const string IS_INTER_ON_CHEST_SCREEN_ENABLED = "isInterOnChestScreenEnabled";
    public const string NUM_LEVELS_FOR_SHOW_OFFER_COINS_ON_HOME_SCREEN = "numLevelsForShowOfferCoinsOnHomeScreen";
    /// <summary>
    /// Begins with "numLevel", while the key for the home screen begins with "numLevels".
    /// </summary>
    public const string NUM_LEVELS_FOR_SHOW_OFFER_COINS_ON_SELECT_CATEGORY_SCREEN = "numLevelForShowOfferCoinsOnSelectCategoryScreen";
    public const string COUNT_LEVELS_BETWEEN_OFFERS_COINS_RE_ROLL_BUTTON = "countLevelsBetweenOffersCoinsReRollButton";
    public const string COUNT_LEVELS_BETWEEN_OFFERS_COINS_HOME_SCREEN = "countLevelsBetweenOffersCoinsHomeScreen";
    public const string LOCK_COMPETITIVE_SCREEN = "lockCompetitionScreen";
    public const string LOCK_STATISTIC_PLAYERS_SCREEN = "lockStatisticPlayersScreen";
    public const string FREE_CATEGORIES = "freeCategories";
    public const string NOT_ACTIVE_FORTUNE_WHEEL = "notActiveFortuneWheel";
    /// <summary>
    /// Begins with a capital, unlike the other keys; the lookup is case-sensitive.
    /// </summary>
    public const string LEVELS_COUNT_WITH_HARDCODE_SEQUENCE = "LevelsCountWithHardcodeSequence";
    public const string WIN_TROPHY_AMOUNT = "winTrophyAmount";
    public const string TUTORIAL_WIN_TROPHY_AMOUNT = "tutorialWinTrophyAmount";
    public const string ROCKY_STATS = "rockyStats";
    public const string ROBOT_SPECIAL_OFFERS = "robotSpecialOffers";
    public const string ARCADE_BOSS_INTERVAL = "arcadeBossInterval";
    public const string TUTORIAL_ARCADE_BOSS_INTERVAL = "tutorialArcadeBossInterval";
    public const string INTERSTITIAL_LANDS_COMPLETE_COUNT = "interstitialLandsCompleteCount";

    /// <summary>
    /// The type of a default matters as well as its value: LocalOverrides accepts true or false for
    /// a bool, a number for an int, and a text, object or array for a string. A key without an
    /// entry here is refused in the local file, and GetRemoteConfig throws for it unless a fetch
    /// has supplied it. A new key therefore needs both a constant and an entry of the right type.
    /// Numbers and flags become text when copied, so false turns into "False", which bool.Parse
    /// accepts.
    /// </summary>
    static readonly Dictionary<string, object> remoteDefaults = new()
    {
        [SECONDS_BETWEEN_INTERSTITIALS] = 120,
        [ADS_OFFER_REWARDS] = 9,
        [REVIVE_GEM_COSTS] = "20,100,250,500,1000,5000,10000",
        [IS_ALL_ROBOTS_UNLOCKED] = false,
        [USE_REMOTE_TIMELINE] = false,
        [USE_REWARDED_ON_SELECT_BOOSTER] = false,
        [USE_REWARDED_ON_ABILITY_SELECT] = false,
        [USE_REWARDED_ON_WAVE_RESULT] = false,
        [REMOTE_GIFT_CODE_COLLECTION] = "{}",

        [START_LEVEL_WITH_COINS] = false,
        [IS_SINGLE_PLAYER_RACE_ENABLED] = false,
        [IS_INTER_ON_RESULT_ENABLED] = false,
        [IS_INTER_ON_CHEST_SCREEN_ENABLED] = false,
        [NUM_LEVELS_FOR_SHOW_OFFER_COINS_ON_HOME_SCREEN] = 5,
        [NUM_LEVELS_FOR_SHOW_OFFER_COINS_ON_SELECT_CATEGORY_SCREEN] = 5,
        [COUNT_LEVELS_BETWEEN_OFFERS_COINS_RE_ROLL_BUTTON] = 10,
        [COUNT_LEVELS_BETWEEN_OFFERS_COINS_HOME_SCREEN] = 10,
        [LOCK_COMPETITIVE_SCREEN] = 30,
        [LOCK_STATISTIC_PLAYERS_SCREEN] = 10,
        [FREE_CATEGORIES] = 30,
        [NOT_ACTIVE_FORTUNE_WHEEL] = 5,
        [LEVELS_COUNT_WITH_HARDCODE_SEQUENCE] = 30,
        [WIN_TROPHY_AMOUNT] = 25,
        [TUTORIAL_WIN_TROPHY_AMOUNT] = 7,
        [ROCKY_STATS] = "",
        [ROBOT_SPECIAL_OFFERS] = "",
        [ARCADE_BOSS_INTERVAL] = 900,
        [TUTORIAL_ARCADE_BOSS_INTERVAL] = 60,
        [INTERSTITIAL_LANDS_COMPLETE_COUNT] = 2,
    };
}
