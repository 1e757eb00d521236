/*
 * Checks the rules for paying: no balance falls below zero, a price is taken whole or not at all,
 * and payments survive a killed game. Balances are set through the model controllers, then Till or
 * a controller is asked to take from them, and the balance is read again. Purchases of store
 * offers are repeated across a restart with a moved clock.
 */
namespace Game.Tests;

public class TillTests : GameTest
{
    static CurrenciesModelController Wallet => Controller<CurrenciesModelController>();

    [Fact]
    public void No_balance_goes_below_zero_whoever_calls()
    {
        // Has to exceed every starting balance below, or a call would rightly succeed and the test
        // would fail.
        const int TooMuch = 5000;
        var (energy, robots, road) =
            (Controller<EnergyModelController>(), Controller<RobotsModelController>(), Controller<PathToFameModelController>());
        (Action Take, Func<long> Balance)[] takers =
        [
            (() => Wallet.SpendGems(TooMuch), () => Wallet.GemsAmount),
            (() => Wallet.AddGems(-TooMuch), () => Wallet.GemsAmount),
            (() => Wallet.SetGems(-TooMuch), () => Wallet.GemsAmount),
            (() => Wallet.SpendCoins(TooMuch), () => Wallet.CoinsAmount),
            (() => Wallet.AddCoins(-TooMuch), () => Wallet.CoinsAmount),
            (() => energy.SpendEnergy(TooMuch), () => energy.EnergyCount),
            (() => robots.RemoveRobotsCards(RobotNameType.Rocky, TooMuch), () => robots.GetRobotCardsAmount(RobotNameType.Rocky)),
            (() => road.AddTrophies(-TooMuch), () => road.TrophyCount),
            (() => ChestKeys.Add(ChestType.Gold, -TooMuch), () => ChestKeys.Of(ChestType.Gold)),
        ];
        Assert.All(takers, taker =>
        {
            long before = taker.Balance();
            taker.Take();
            // The balance must be unchanged, not merely non-negative, so taking whatever is there
            // fails as well.
            Assert.Equal(before, taker.Balance());
        });
    }

    [Fact]
    public void The_till_takes_the_whole_price_or_nothing()
    {
        Wallet.SetGems(7);
        foreach (var currency in Enum.GetValues<Currency>())
        {
            // With 7 gems, a price of 8 is refused and calls ifShort once. The price of 7 then
            // empties the balance without calling it again, which leaves told at 1.
            int all = (int)Till.Balance(currency), told = 0;
            Assert.False(Till.TryPay(new(currency, all + 1), ifShort: () => told++));
            Assert.True(Till.TryPay(new(currency, all), ifShort: () => told++));
            Assert.Equal((0, 1), (Till.Balance(currency), told));
        }
    }

    [Fact]
    public void What_is_paid_and_given_is_saved_without_being_asked()
    {
        Wallet.SetGems(10);
        Play(2);
        Till.TryPay(Price.Gems(4));
        // The only play between paying and the kill, so the saving has to happen within it: 10
        // less 4 leaves 6.
        Play(1);
        KillAndStartAgain();
        Assert.Equal(6, Wallet.GemsAmount);

        Play(2);
        Prizes.Give(new Prize.Trophies(9));
        Play(1);
        KillAndStartAgain();
        Assert.Equal(9, Controller<PathToFameModelController>().TrophyCount);
    }

    /// <summary>
    /// The gems are changed while the question is open. A yes with 9 gems left buys nothing and
    /// keeps the 9, because the price is 10.
    /// </summary>
    [Theory]
    [InlineData("yes", 10, 1, 0)]
    [InlineData("no", 10, 0, 10)]
    [InlineData("yes", 9, 0, 9)]
    public void A_confirmed_price_is_tested_again_after_the_answer(string answer, int gemsThen, int bought, int gemsLeft)
    {
        int paid = 0;
        Wallet.SetGems(10);
        Till.Confirm(Price.Gems(10), () => paid++);
        Play(0.5f);
        Wallet.SetGems(gemsThen);
        Press(answer);
        Play(0.5f);
        Assert.Equal((bought, gemsLeft), (paid, Wallet.GemsAmount));
    }

    /// <summary>
    /// The period is in days: a pack for 7 days is refused after 6 and granted after 7. A period of
    /// 0 never blocks, and setting the clock back by 3 days does not free an offer.
    /// </summary>
    [Theory]
    [InlineData(1, 0, false)]
    [InlineData(1, 1, true)]
    [InlineData(1, -3, false)]
    [InlineData(7, 6, false)]
    [InlineData(7, 7, true)]
    [InlineData(0, 0, true)]
    public void The_store_grants_an_offer_once_in_its_period_also_across_a_restart(int period, int daysLater, bool isGranted)
    {
        var offer = new StoreOffer("pack", period);
        Assert.True(Finish(Till.Purchase(offer, () => Wallet.AddGems(1))));
        RestartGame(() => WallClock.AdjustTime(WallClock.GetUtcNow().AddDays(daysLater)));

        // Must be read before the second purchase, which would begin a new period if granted.
        Assert.Equal(isGranted, Till.TimeLeft(offer) == TimeSpan.Zero);
        Assert.Equal(isGranted, Finish(Till.Purchase(offer, () => Wallet.AddGems(1))));
        Assert.Equal(isGranted ? 2 : 1, Wallet.GemsAmount);
    }
}
