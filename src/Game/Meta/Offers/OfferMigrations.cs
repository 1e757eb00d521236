/*
 * Each public method takes one group of old preferences, deletes the keys as it reads them and
 * writes the values into the matching profile model. A value that is absent leaves the profile as
 * it is, so a later run finds nothing to move. Progress along a chain of steps was kept as one
 * flag for each step, and TakeReceivedCount folds those flags into a single count for the mega
 * chest and the robots.
 */
using Newtonsoft.Json;
using static Game.GamePrefs;
using static Game.MigrationExtensions;

namespace Game;

/// <summary>Moves what earlier versions kept of the offers from the preferences into the profile.</summary>
static class OfferMigrations
{
    const string RobotTimersKey = "RobotTimers";

    /// <summary>The most steps that a robot's chain ever had.</summary>
    const int LongestChain = 20;

    /// <summary>A stored time is a count of ticks under two bits that tell its kind.</summary>
    const long TicksMask = (1L << 62) - 1;

    public static void MigrateShop()
    {
        var shop = OffersManager.Shop;
        if (GetDateFromCustomPrefsAndDeleteKey(NEXT_CHEST_AVAILABILITY_DATE_TIME, out var next)) shop.FreeChestResetTime = next;
        Allowance(shop.GetCoinsOfferData(), COUNT_VIDEO_WATCHED_FOR_COINS, TIMER_COUNT_COINS);
        Allowance(shop.GetGemsOfferData(), COUNT_VIDEO_WATCHED_FOR_GEMS, TIMER_COUNT_GEMS);

        void Allowance(ResourceData data, string countKey, string timeKey)
        {
            // Has to be asked before the reads below, for they delete the keys.
            if (CustomPlayerPrefs.HasKey(countKey) || CustomPlayerPrefs.HasKey(timeKey)) shop.MarkAsDirty();
            if (GetIntFromCustomPrefsAndDeleteKey(countKey, out int count)) data.RemainingAdViewedCount = count;
            if (GetDateFromCustomPrefsAndDeleteKey(timeKey, out var time)) data.ResetTime = time;
        }
    }

    /// <summary>
    /// The count says how many step flags are looked for; those at or past it are neither read nor
    /// deleted.
    /// </summary>
    public static void MigrateMegaChest(int elementsCount)
    {
        var chest = OffersManager.MegaChest;
        if (GetIntFromCustomPrefsAndDeleteKey(WATCHED_ADS_COUNT, out int watched)) chest.SetWatchedAdsCount(watched);
        if (GetDateFromCustomPrefsAndDeleteKey(TIMER_CHAIN_ADS, out var end)) chest.EndTime = end;
        if (TakeReceivedCount(ADS_CHAIN_FOR_ADS, elementsCount) is { } received) chest.SetRewardReceivedCount(received);
    }

    public static void MigrateRobotsOffers()
    {
        // The key is gone once the text is read, so a text that cannot be parsed is dropped and
        // not tried again.
        if (!GetStringFromCustomPrefsAndDeleteKey(RobotTimersKey, out string json)) return;
        var offers = OffersManager.RobotChains;
        foreach (var timer in ReadTimers(json))
        {
            var offer = offers.GetRobotOffer(timer.RobotType);
            // The mask removes the kind bits, which also makes a negative number positive. What is
            // left can still exceed the largest date, for which the constructor would throw, hence
            // the limit. The result counts as UTC whatever the kind bits said.
            offer.EndTime = new DateTime(Math.Min(timer.Time & TicksMask, DateTime.MaxValue.Ticks), DateTimeKind.Utc);
            if (TakeReceivedCount($"{REWARD_RECEIVED_OFFER}_{timer.RobotType}_", LongestChain) is { } received)
                offer.ReceivedRewardsCount = received;
            offers.MarkAsDirty();
        }
    }

    public static void MigratePiggyBank()
    {
        var banks = PiggyBank.Banks;
        Bank(banks.GetCoinsBankData(), IS_PIGGY_GOLD_OFFER_ACTIVE, PIGGY_GOLD_COUNT, TIMER_OFFER_PIG_GOLD);
        Bank(banks.GetGemsBankData(), IS_PIGGY_GEM_OFFER_ACTIVE, PIGGY_GEMS_COUNT, TIMER_OFFER_PIG_GEM);

        void Bank(PiggyBankData bank, string activeKey, string amountKey, string expiryKey)
        {
            // One key of the three is enough, as each value is moved by itself.
            if (new[] { activeKey, amountKey, expiryKey }.Any(CustomPlayerPrefs.HasKey)) banks.MarkAsDirty();
            if (GetBoolFromCustomPrefsAndDeleteKey(activeKey, out bool active)) bank.IsActive = active;
            if (GetIntFromCustomPrefsAndDeleteKey(amountKey, out int amount)) bank.Amount = amount;
            if (GetDateFromCustomPrefsAndDeleteKey(expiryKey, out var expiry)) bank.ExpiredTime = expiry;
        }
    }

    /// <summary>Each step had a flag of its own; the last one that is set tells how far the player came.</summary>
    static int? TakeReceivedCount(string keyPrefix, int steps)
    {
        // Null means that no flag was set, and the callers then keep the count they have.
        int? received = null;
        // Does not stop at a gap, so that every flag is deleted. With flags 0, 1 and 3 set, the
        // result is 4.
        for (int i = 0; i < steps; i++)
            if (GetBoolFromCustomPrefsAndDeleteKey($"{keyPrefix}{i}", out bool taken) && taken) received = i + 1;
        return received;
    }

    static RobotTimerEntry[] ReadTimers(string json)
    {
        try
        {
            // The text "null", or one without entries, gives an empty array, so the caller's loop
            // needs no check.
            return JsonConvert.DeserializeObject<SerializableRobotTimers>(json)?.Entries ?? [];
        }
        catch (JsonException error)
        {
            Log.Warning($"The preference \"{RobotTimersKey}\" is ignored: {error.Message}");
            return [];
        }
    }
}
