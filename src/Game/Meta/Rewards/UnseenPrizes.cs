using Newtonsoft.Json;

namespace Game;

/// <summary>
/// What the player was given while he wasn't looking, as when a week ended, until a page has shown it. The preferences keep it, since he
/// may close the game before.
/// </summary>
public static class UnseenPrizes
{
    const string Key = "UnseenPrizes";

    public static Signal Added { get; } = new();

    public static bool Any => CustomPlayerPrefs.HasKey(Key);

    static List<AutoModeRewardData> Stored
    {
        get
        {
            try
            {
                return ProfileJson.Read<List<AutoModeRewardData>>(CustomPlayerPrefs.GetString(Key)) ?? [];
            }
            catch (JsonException)
            {
                return [];
            }
        }
    }

    /// <summary>Gives nothing: that has been done.</summary>
    public static void Add(IEnumerable<Prize?> given)
    {
        List<Prize> prizes = [.. Prizes.Merge(given)];
        if (prizes.Count == 0) return;
        CustomPlayerPrefs.SetString(Key, ProfileJson.Write(Stored.Concat(prizes.Select(RecordOf))));

        // A day or a week that ends outside a battle counts as a return.
        if (ServiceLocator.TryGetManager(out ApplicationStateManager? session)) session.NoteReturn();
        Added.Raise();
    }

    /// <summary>For whoever shows them: they count as seen from now on.</summary>
    public static List<Prize> Take()
    {
        List<Prize> prizes = [.. Prizes.Merge(Stored.Select(Prizes.Of))];
        CustomPlayerPrefs.DeleteKey(Key);
        return prizes;
    }

    static AutoModeRewardData RecordOf(Prize prize)
    {
        var (type, robot) = prize switch
        {
            Prize.Coins => (OfferedReward.Coins, RobotNameType.None),
            Prize.Gems => (OfferedReward.Gems, RobotNameType.None),
            Prize.Keys keys => (Prizes.KeyOf(keys.Chest), RobotNameType.None),
            Prize.Chests chests => (Prizes.KeyOf(chests.Chest), RobotNameType.None),
            Prize.Cards cards => (OfferedReward.LegendaryCards, cards.Name),
            Prize.Robot won => (OfferedReward.Robots, won.Name),
            _ => default,
        };
        return new() { rewardType = type, count = prize.Amount, robotNameType = robot };
    }
}
