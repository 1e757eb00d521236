/*
 * Carries old preferences and binary files over into the profile's model controllers. Each value
 * is taken through MigrationExtensions, which reports whether it was there, and is handed to its
 * controller in the same statement, because a second call would no longer find it. What is missing
 * leaves the profile as it is, so the methods may run on a profile with nothing old to move.
 */
using Newtonsoft.Json;
using static Game.GamePrefs;
using static Game.MigrationExtensions;

namespace Game;

/// <summary>Moves what earlier versions kept of the wallet, the player's record and the last battle into the profile.</summary>
static class ProgressMigrations
{
    public static void MigrateCurrencies()
    {
        var wallet = PlayerProfile.GetModelController<CurrenciesModelController>();
        if (GetIntFromCustomPrefsAndDeleteKey(COINS_COUNT, out int coins)) wallet.SetCoins(coins);
        if (GetIntFromCustomPrefsAndDeleteKey(GEMS_COUNT, out int gems)) wallet.SetGems(gems);
    }

    public static void MigratePlayerProgression()
    {
        if (GetIntFromCustomPrefsAndDeleteKey(BATTLE_COUNT, out int battles)) Changed().BattleCount = battles;
        if (GetIntFromCustomPrefsAndDeleteKey(BATTLE_WIN, out int wins)) Changed().WinCount = wins;
        // The old sums were floats and the profile keeps whole numbers here, so the cast drops the
        // fraction: 12.9 becomes 12. Real money below stays a float.
        if (GetFloatFromCustomPrefsAndDeleteKey(TOTAL_EARNED_COINS, out float sum)) Changed().TotalEarnedCoins = (int)sum;
        if (GetFloatFromCustomPrefsAndDeleteKey(TOTAL_SPEND_COINS, out sum)) Changed().TotalSpendCoins = (int)sum;
        if (GetFloatFromCustomPrefsAndDeleteKey(TOTAL_EARNED_GEMS, out sum)) Changed().TotalEarnedGems = (int)sum;
        if (GetFloatFromCustomPrefsAndDeleteKey(TOTAL_SPEND_GEMS, out sum)) Changed().TotalSpendGems = (int)sum;
        if (GetFloatFromCustomPrefsAndDeleteKey(TOTAL_SPEND_REAL_MONEY, out sum)) Changed().TotalSpendRealMoney = sum;
        if (GetDateFromCustomPrefsAndDeleteKey(FIRST_LAUNCH_EXACT_TIME, out var firstLaunch)) Changed().FirstExactTime = firstLaunch;

        // Called only once a value was found, so the model is not marked for saving when there is
        // nothing to move.
        static PlayerProgressionData Changed()
        {
            var progression = PlayerProfile.GetModelController<PlayerProgressionModelController>();
            progression.MarkAsDirty();
            return progression.GetProgressionData();
        }
    }

    public static void MigrateLastMatchData(string loadedLevelPath, string resultPath, string lastMatchKillsKey)
    {
        // The type of the out variable tells the reader what to build. A run that is missing or
        // unreadable does not keep the result below from being moved.
        if (GetFromFileAndDelete(loadedLevelPath, out LevelSaveData? run))
            PlayerProfile.GetModelController<LoadedLevelModelController>().SetLevelData(run);
        if (GetFromFileAndDelete(resultPath, out ResultData? result))
            PlayerProfile.GetModelController<MatchResultModelController>().SetResultData(result);

        if (!GetStringFromCustomPrefsAndDeleteKey(lastMatchKillsKey, out string json)) return;
        try
        {
            // A stored JSON null counts as an empty list, and null entries are dropped by OfType
            // before the controller sees them.
            var kills = CompactJson.Read<List<EnemyKillCount?>>(json) ?? [];
            PlayerProfile.GetModelController<LastMatchKillModelController>().SetLastMatchKills(kills.OfType<EnemyKillCount>());
        }
        catch (JsonException error)
        {
            Log.Warning($"The preference \"{lastMatchKillsKey}\" is ignored: {error.Message}");
        }
    }
}
