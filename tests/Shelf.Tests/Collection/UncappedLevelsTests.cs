/*
 * Checks the buying of robot levels against the price list in the abilities configuration, using
 * the game's own manager and wallet.
 */
using static Game.RobotNameType;

namespace Shelf.Tests;

public class UncappedLevelsTests : GameTest
{
    static VehicleManager Vehicles => Manager<VehicleManager>();
    static CurrenciesModelController Wallet => Controller<CurrenciesModelController>();

    [Fact]
    public void A_level_is_bought_only_with_its_whole_price_and_never_beyond_the_last()
    {
        int[] prices = [.. Vehicles.AbilitiesConfig.UpgradeData.Select(step => step.CoinsToLevelUp)];
        Wallet.SetCoins(prices[0] - 1);
        Assert.False(Vehicles.CanUpgradeRobot(Rocky) || Vehicles.TryUpgradeCurrentRobot());
        // One coin short, the refused purchase must leave both the coins and the level untouched.
        Assert.Equal((prices[0] - 1, 1), (Wallet.CoinsAmount, VehicleManager.Robots.GetGlobalLevel()));

        Wallet.SetCoins(prices.Sum());
        while (Vehicles.CanUpgradeRobot(Rocky)) Assert.True(Vehicles.TryUpgradeCurrentRobot());
        Assert.False(Vehicles.TryUpgradeCurrentRobot());
        // Levels start at 1, so n prices allow n - 1 purchases and the last price stays in the
        // wallet. Rocky was asked about, but Alfa shows the same level because all share one.
        Assert.Equal((prices[^1], prices.Length), (Wallet.CoinsAmount, Vehicles.GetRobotCurrentLevel(Alfa)));
    }
}
