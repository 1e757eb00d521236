/*
 * Plays ten fights of a newcomer in a row and checks that his progress never stalls. After each
 * fight he claims level rewards and shops until nothing more can be bought, and Holdings snapshots
 * taken between these steps show what each has brought. Wallet, robot and lands carry over from
 * fight to fight, so the order of the steps decides the result.
 */
using System.Text;

namespace Game.Tests;

/// <summary>The first hour. Coins picked up on the field, missions, gifts and chests are left out: a real player has more.</summary>
public class FirstFightsTests(ITestOutputHelper output) : MetaTest
{
    const int Won = 3;

    /// <summary>
    /// Each number is the count of waves survived in one fight, and three of them win the land.
    /// </summary>
    [Theory]
    [InlineData("wins the first land at once and each later one at the second try", new[] { Won, 2, Won, 2, Won, 2, Won, 2, Won, 2 })]
    [InlineData("needs three tries for each land", new[] { 1, 2, Won, 1, 2, Won, 1, 2, Won, 2 })]
    [InlineData("always wins", new[] { Won, Won, Won, Won, Won, Won, Won, Won, Won, Won })]
    public void A_newcomer_never_fights_twice_for_nothing_nor_sits_on_useless_coins(string who, int[] wavesSurvived)
    {
        var table = new StringBuilder($"A newcomer who {who}:\n");
        table.AppendLine(
            " # land        result   coins gems troph | extra | bought           | robot player newest land | coins/level to step");
        List<bool> spoils = [], heldBack = [];
        foreach (var (index, waves) in wavesSurvived.Index())
        {
            var before = Holdings.Now;
            // Always the newest open land; OpenLands is a count, so the index is one less.
            Fight(OpenLands - 1, waves);
            var fought = Holdings.Now;
            ClaimLevelRewards();
            long extra = Wallet.CoinsAmount - fought.Coins;
            string bought = Shop();
            var after = Holdings.Now;

            // A fight was worth it if it raised the robot's level, the trophy step or the number
            // of lands.
            spoils.Add(after.Level > before.Level || after.Step > before.Step || after.Lands > before.Lands);
            // Judged after shopping: coins that would pay for the next level but could not be
            // spent count as held back.
            heldBack.Add(after.Coins >= NextLevelPrice);
            table.AppendLine($"{index + 1,2} {Name(before.Lands),-11} {(waves == Won ? "won" : $"{waves} of {Won}"),-7} "
                + $"{fought.Coins - before.Coins,6} {fought.Gems - before.Gems,4} {fought.Trophies - before.Trophies,5} | {extra,5} | "
                + $"{bought,-16} | {after.Level,5} {after.Step,6} {Name(after.Lands),-11} | "
                + $"{$"{after.Coins}/{NextLevelPrice}",11} {Trophies.GetStanding().Max - after.Trophies,7}");
        }
        // Written before the checks, so the table is there to read when one fails.
        output.WriteLine(table.ToString());
        // Pairs each fight with the next, so a single one without progress passes and two in a row
        // do not.
        Assert.DoesNotContain((false, false), spoils.Zip(spoils.Skip(1)));
        Assert.DoesNotContain(true, heldBack);
    }

    static string Name(int openLands) => Lands.All[openLands - 1].LocationId;

    /// <summary>
    /// Tries a level first and a star only when none can be had, then starts over, since a star may
    /// open further levels. It ends when neither can be bought.
    /// </summary>
    static string Shop()
    {
        int levels = 0, stars = 0;
        while (true)
        {
            if (Vehicles.TryBuyLevel(RobotNameType.Rocky)) levels++;
            else if (Vehicles.TryBuyCurrentRobotStar() || BuyStarForGems()) stars++;
            else return (levels switch { 0 => "-", 1 => "1 level", _ => $"{levels} levels" }) + (stars > 0 ? $", {stars} star" : "");
        }
    }

    /// <summary>Only when it is the star that holds the next level back: buys the missing cards, as the robot screen offers.</summary>
    static bool BuyStarForGems()
    {
        const RobotNameType Rocky = RobotNameType.Rocky;
        int missing = Vehicles.GetNextAbilityCardsRequirement(Rocky) - Vehicles.GetRobotCardsAmount(Rocky);
        int price = missing * Assets.Load<RobotOfferConfig>(Content.GameTables.CardPrices).RobotsCardOfferByRarity
            .First(offer => offer.RobotRarity == Vehicles.GetRarity(Rocky)).PriceKey;
        // Gems are spent only if coins for the next level are already there, so the missing cards
        // are what stands in the way.
        if (missing <= 0 || Wallet.CoinsAmount < NextLevelPrice || Wallet.GemsAmount < price) return false;
        Wallet.SpendGems(price);
        Vehicles.AddCards(Rocky, missing);
        return Vehicles.TryBuyCurrentRobotStar();
    }

    readonly record struct Holdings(long Coins, long Gems, int Trophies, int Level, int Step, int Lands)
    {
        /// <summary>
        /// Reads everything anew on each call, while a snapshot taken earlier keeps its values.
        /// MetaTest is named because Trophies alone would mean the record's own number.
        /// </summary>
        public static Holdings Now => new(Wallet.CoinsAmount, Wallet.GemsAmount, Road.TrophyCount,
            Robots.GetGlobalLevel(), MetaTest.Trophies.GetStanding().Level, OpenLands);
    }
}
