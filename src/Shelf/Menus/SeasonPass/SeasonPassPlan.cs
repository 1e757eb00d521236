/*
 * Holds the reward table that SeasonPass gives to SeasonPassManager. Counts must rise within each
 * track, because the manager takes the first free row whose count is not below the counter: at 30
 * that is the row of 45, so level 3 with bounds 25 and 45.
 */
using static Game.EarnedReward;

namespace Screens;

/// <summary>What the season pass gives, by rising count.</summary>
static class SeasonPassPlan
{
    /// <summary>
    /// Claims are stored by a row's place in its track, so a row inserted or moved would take over
    /// the claimed mark of another.
    /// </summary>
    public static SeasonPassConfig Config() => new()
    {
        FreePassData =
        [
            new(1, 10, Coins, 200, "icons/coin"),
            new(2, 25, Gems, 10, "icons/gem"),
            new(3, 45, Coins, 400, "icons/coin"),
            new(4, 70, Gems, 20, "icons/gem"),
            new(5, 100, SilverChest, 1, "chests/silver"),
            new(6, 135, Coins, 600, "icons/coins"),
            new(7, 175, Gems, 30, "icons/gem"),
            new(8, 220, GoldenChest, 1, "chests/gold"),
        ],
        GoldenPassData =
        [
            new(10, Coins, 500, "icons/coins"),
            new(25, Gems, 25, "icons/gems"),
            new(45, Coins, 1000, "icons/coins"),
            new(70, Gems, 50, "icons/gems"),
            new(100, GoldenChest, 1, "chests/gold"),
            new(135, Coins, 1500, "icons/coins"),
            new(175, Gems, 75, "icons/gems"),
            new(220, LegendaryChest, 1, "chests/legendary"),
        ],
    };
}
