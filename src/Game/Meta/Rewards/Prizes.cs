using static Game.PlayerProfile;
using static Game.ServiceLocator;

namespace Game;

/// <summary>
/// The one way to give the player something, which is then saved. This part gives; the other reads the enumerations of the tables.
/// </summary>
public static partial class Prizes
{
    /// <summary>False when the profile gained nothing: no prize, an empty one, or one that is only shown.</summary>
    /// <param name="reportedAs">The source under which coins and gems reach the analytics; without one they are not reported.</param>
    public static bool Give(Prize? prize, string? reportedAs = null, AccrualType accrual = AccrualType.Earned)
    {
        bool isGain = Add(prize, reportedAs, accrual);
        if (isGain) SaveSoon();
        return isGain;
    }

    /// <summary>One that fails is logged, and does not keep the others from the player.</summary>
    public static void Give(IEnumerable<Prize?> prizes, string? reportedAs = null)
    {
        foreach (var prize in prizes) Guard.Run(one => Give(one, reportedAs), prize);
    }

    /// <summary>Those of one kind as one, under the picture of that kind.</summary>
    public static IEnumerable<Prize> Merge(IEnumerable<Prize?> prizes) => prizes.OfType<Prize>()
        .AggregateBy(static prize => prize with { Amount = 0, Picture = default }, 0, static (sum, prize) => sum + prize.Amount)
        .Select(static sum => sum.Key with { Amount = sum.Value });

    /// <summary>One item for each, of any slot; for a popup that shows what was drawn before it is given.</summary>
    public static List<Prize> Draw(Prize.RandomEquipment items)
    {
        List<Prize> drawn = [];
        for (int i = 0; i < items.Amount; i++)
        {
            if (GetManager<EquipmentManager>().GetRandomItemId(Rand.Pick(EquipmentConfig.Slots), items.Rarity) is { } id)
                drawn.Add(new Prize.Equipment(id));
            else Log.Warning($"[{nameof(Prizes)}] A slot has no item of rarity {items.Rarity} to give.");
        }
        return drawn;
    }

    static bool Add(Prize? prize, string? reportedAs, AccrualType accrual)
    {
        if (prize is Prize.Robot robot) VehicleManager.Robots.UnlockRobot(robot.Name);
        if (prize is not { Amount: > 0 and var amount }) return prize is Prize.Robot;

        var wallet = Till.Wallet;
        switch (prize)
        {
            case Prize.Coins when reportedAs is null: wallet.AddCoins(amount); break;
            case Prize.Coins: wallet.AddCoinsWithAnalyticsAccrualEvent(amount, reportedAs, accrual); break;
            case Prize.Gems when reportedAs is null: wallet.AddGems(amount); break;
            case Prize.Gems: wallet.AddGemsWithAnalyticsAccrualEvent(amount, reportedAs, accrual); break;
            case Prize.Energy: Till.Energy.AddEnergy(amount); break;
            case Prize.Trophies: TrophyManager.Road.AddTrophies(amount); break;
            case Prize.Keys keys: ChestKeys.Add(keys.Chest, amount); break;
            case Prize.Chests chests: ChestKeys.Add(chests.Chest, amount); break;
            case Prize.Cards cards: GetManager<VehicleManager>().AddCards(cards.Name, amount); break;
            case Prize.Robot won: GetManager<VehicleManager>().AddCards(won.Name, amount); break;
            case Prize.Equipment item: GetManager<EquipmentManager>().AddItemTo(item.Id, amount); break;
            case Prize.RandomEquipment items: Give(Draw(items)); break;
            default: return false;
        }
        return true;
    }
}
