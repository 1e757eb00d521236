/*
 * Checks the robots a player owns: how they are restored from damaged or old saves, and how coins,
 * cards and stars raise them. Purchases go through VehicleManager, while the tests set up balances
 * and stars directly on the model controllers. The level is shared by the robots, whereas cards
 * and stars belong to one robot, and stars limit how far the level can be bought.
 */
using static Game.RobotNameType;

namespace Game.Tests;

public class RobotCollectionTests : GameTest
{
    static VehicleManager Vehicles => Manager<VehicleManager>();
    static RobotsModelController Robots => Controller<RobotsModelController>();
    static CurrenciesModelController Wallet => Controller<CurrenciesModelController>();

    [Theory]
    [InlineData("{}")]
    [InlineData("""{"Robots":[],"GlobalLevel":7}""")]
    [InlineData("""{"Robots":[{"Type":1,"IsUnlocked":false}]}""")]
    public void A_file_that_has_lost_Rocky_gives_him_back(string json)
    {
        // The file is written from inside the restart, so that the starting game finds it. The
        // three cases are no robot list, an empty list and a sole entry that is locked.
        RestartGame(() =>
        {
            Directory.CreateDirectory(PathHelper.ModelsFolder);
            File.WriteAllText(PathHelper.ModelSavePath(typeof(RobotsModel)), json);
        });
        Assert.Equal([Rocky], Enum.GetValues<RobotNameType>().Where(Vehicles.IsRobotUnlocked));
    }

    [Fact]
    public void Robots_of_the_old_preferences_move_into_the_profile_once()
    {
        // These keys must stay exactly as spelled, in both spellings, because the import looks
        // them up by name.
        CustomPlayerPrefs.SetInt("spectere_count_of_all_cars", 33);
        CustomPlayerPrefs.SetInt("spectre_current_level", 17);
        CustomPlayerPrefs.SetInt("rocky_current_level", 4);
        CustomPlayerPrefs.SetBool("spectere_active", true, isSaveImmediately: true);
        RestartGame();
        Assert.Equal((true, 17), (Vehicles.IsRobotUnlocked(Spectre), Vehicles.GetRobotCurrentLevel(Spectre)));
        Assert.True(CustomPlayerPrefs.GetBool("GlobalLevelCompensationReceived"));

        Vehicles.AddCards(Spectre, 1);
        RestartGame();
        // 33 imported cards and the one added make 34; a second import would have reset or raised
        // the count.
        Assert.Equal(34, Vehicles.GetRobotCardsAmount(Spectre));
    }

    [Fact]
    public void Coins_buy_levels_for_their_whole_price_as_far_as_the_robots_stars_allow()
    {
        int[] prices = [.. Vehicles.AbilitiesConfig.UpgradeData.Select(step => step.CoinsToLevelUp)];
        Wallet.SetCoins(prices[0] - 1);
        Assert.False(Vehicles.TryBuyLevel(Rocky));
        // A coin short, the purchase is refused and neither the wallet nor the level moves.
        Assert.Equal((prices[0] - 1, 1), (Wallet.CoinsAmount, Robots.GetGlobalLevel()));

        Wallet.SetCoins(prices.Sum());
        // Stars allow levels in steps of ten. At each cap coins are still left in the wallet, so
        // the refusal comes from the stars and not from the price.
        for (int cap = 10; cap <= prices.Length; cap += 10)
        {
            while (new RobotStanding(Rocky).CanPayLevel) Assert.True(Vehicles.TryBuyLevel(Rocky));
            Assert.False(Vehicles.TryBuyLevel(Rocky));
            Assert.Equal(cap, Robots.GetGlobalLevel());
            Robots.IncreaseAbilityStars(Rocky, 1);
        }
        // Going from level 1 to level n takes n - 1 purchases, so the last price is left over.
        // Alfa is asked although Rocky did the buying, which shows that the level is common to
        // both.
        Assert.Equal((prices[^1], prices.Length), (Wallet.CoinsAmount, Vehicles.GetRobotCurrentLevel(Alfa)));
    }

    [Fact]
    public void A_locked_robot_gains_neither_a_level_nor_a_star()
    {
        // Coins and cards are plentiful, so the lock is what refuses. Cards are still counted for
        // a locked robot.
        Wallet.SetCoins(1000);
        Vehicles.AddCards(Dred, 1000);
        Assert.False(Vehicles.TryBuyLevel(Dred) || Vehicles.TryBuyStar(Dred) || Vehicles.ShouldShowIndicator(Dred));
        Assert.Equal((1000, 1000), (Wallet.CoinsAmount, Vehicles.GetRobotCardsAmount(Dred)));
    }

    [Fact]
    public void Each_star_takes_its_cards_and_opens_one_slot()
    {
        for (int star = 0; star < 4; star++)
        {
            Assert.Equal(10 * (star + 1), Vehicles.GetStarLevel(star));
            // Brings the cards to one below the requirement, whatever the robot already holds.
            Vehicles.AddCards(Rocky, Vehicles.GetNextAbilityCardsRequirement(Rocky) - Vehicles.GetRobotCardsAmount(Rocky) - 1);
            Assert.False(Vehicles.ShouldShowIndicator(Rocky) || Vehicles.TryBuyStar(Rocky));
            // One slot is open without a star, so four stars make five.
            Assert.Equal(star + 1, Vehicles.GetUnlockedAbilities(Rocky).Count);

            Vehicles.AddCards(Rocky, 1);
            Assert.True(Vehicles.ShouldShowIndicator(Rocky) && Vehicles.TryBuyCurrentRobotStar());
            Assert.Equal(0, Vehicles.GetRobotCardsAmount(Rocky));
        }
        Vehicles.AddCards(Rocky, 9999);
        Assert.False(Vehicles.ShouldShowIndicator(Rocky) || Vehicles.TryBuyStar(Rocky));
        Assert.Equal((9999, 5), (Vehicles.GetRobotCardsAmount(Rocky), Vehicles.GetUnlockedAbilities(Rocky).Count));
    }

    [Fact]
    public void The_free_revive_needs_its_star_and_works_once_a_battle()
    {
        var robot = Vehicles.AbilitiesConfig.AllAbilities
            .First(set => set.Abilities.Any(one => one.Type == StarBonusType.FreeRevive)).RobotType;
        // Without stars the robot has the ability in its table but may not use it yet.
        Assert.False(Vehicles.TryConsumeFreeRevive(robot));

        Robots.IncreaseAbilityStars(robot, 4);
        Assert.True(Vehicles.TryConsumeFreeRevive(robot));
        Assert.False(Vehicles.TryConsumeFreeRevive(robot));
        Vehicles.ResetFreeReviveUsage(robot);
        Assert.True(Vehicles.TryConsumeFreeRevive(robot));
    }

    [Fact]
    public void Levels_outside_the_tables_count_as_the_nearest()
    {
        var levels = Vehicles.GetRobotStats(Dred).Levels;
        Assert.Equal((levels[0].CommonStats, levels[^1].CommonStats), (Vehicles.GetStats(Dred, -1), Vehicles.GetStats(Dred, 99)));
        Assert.Equal((Vehicles.GetUpgradeCost(Dred, 0), Vehicles.GetUpgradeCost(Dred, 49)),
            (Vehicles.GetUpgradeCost(Dred, -1), Vehicles.GetUpgradeCost(Dred, 50)));
        // Star lookups do not take the nearest entry: a price before the first star is 0, and a
        // level after the fourth is -1.
        Assert.Equal((1, 0, -1),
            (Vehicles.GetBaseStats(0), Vehicles.GetStarPrice(-1), Vehicles.GetStarLevel(4)));
    }
}
