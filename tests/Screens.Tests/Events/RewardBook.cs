namespace Screens.Tests;

/// <summary>Books every reward that a player is shown and takes, and holds the profile against the sum.</summary>
sealed class RewardBook
{
    readonly HashSet<string> taken = [];
    SortedDictionary<string, long> expected = Holdings(), beforeLast = [];

    public string Last { get; private set; } = "";

    /// <summary>How many rewards with a name that begins so were taken.</summary>
    public int CountOf(string kind) => taken.Count(name => name.StartsWith(kind, StringComparison.Ordinal));

    /// <param name="name">Tells this reward from all others, ever.</param>
    public void Book(string name, IEnumerable<Prize?> prizes)
    {
        Assert.True(taken.Add(name), $"\"{name}\" was offered again.");
        Last = name;
        beforeLast = new(expected);
        foreach (var prize in prizes)
        {
            if (prize is Prize.Robot robot) expected[$"{robot.Name}"] = 1;
            if (AccountOf(prize) is { } account) expected[account] += prize!.Amount;
        }
    }

    /// <summary>A kill may undo the last claim, but only as a whole: the reward must then be offered again.</summary>
    public void AllowForKill()
    {
        if (!Holdings().SequenceEqual(beforeLast)) return;
        taken.Remove(Last);
        expected = beforeLast;
    }

    /// <summary>For gains that are none of its business.</summary>
    public void StartFromHoldings() => expected = Holdings();

    public void Check()
    {
        var wrong = Holdings().Where(held => held.Value != expected[held.Key])
            .Select(held => $"{held.Key}: {held.Value} instead of {expected[held.Key]}").ToList();
        Assert.True(wrong.Count == 0, $"After \"{Last}\": {string.Join(", ", wrong)}.");
    }

    static string? AccountOf(Prize? prize) => prize switch
    {
        Prize.Coins => "coins",
        Prize.Gems => "gems",
        Prize.Keys keys => $"{keys.Chest} keys",
        Prize.Chests chests => $"{chests.Chest} keys",
        Prize.Cards cards => $"cards of {cards.Name}",
        Prize.Robot robot => $"cards of {robot.Name}",
        Prize.RandomEquipment => "items",
        _ => null,
    };

    static SortedDictionary<string, long> Holdings()
    {
        SortedDictionary<string, long> held = new()
        {
            ["coins"] = Till.Balance(Currency.Coins),
            ["gems"] = Till.Balance(Currency.Gems),
            ["items"] = ServiceLocator.GetManager<EquipmentManager>().GetEquipment().AllEquipmentItems.Count,
        };
        foreach (var chest in Enum.GetValues<ChestType>().Except([ChestType.None])) held[$"{chest} keys"] = ChestKeys.Of(chest);
        foreach (var robot in Enum.GetValues<RobotNameType>().Except([RobotNameType.None]))
        {
            var garage = ServiceLocator.GetManager<VehicleManager>();
            held[$"{robot}"] = garage.IsRobotUnlocked(robot) ? 1 : 0;
            held[$"cards of {robot}"] = garage.GetRobotCardsAmount(robot);
        }
        return held;
    }
}
