/*
 * Follows gains and spendings from the currencies' controller to the places that take note of
 * them: the listeners, the totals of the progression and the piggy banks. The last test is about
 * the trophy road instead. Restarting before the checks makes them read saved values.
 */
namespace Game.Tests;

public sealed class WalletTests : ProfileTest
{
    static CurrenciesModelController Currencies => Controller<CurrenciesModelController>();
    static PiggyBankModelController Banks => Controller<PiggyBankModelController>();

    [Fact]
    public void Gains_and_spendings_are_announced_and_booked_and_only_gains_fill_the_banks()
    {
        List<ChangeableValue<long>> changes = [];
        Currencies.OnCoinsAmountChanged.Add(changes.Add);
        Currencies.AddCoins(100);
        Currencies.SpendCoins(30);
        Currencies.AddGems(50);
        // Refused, as there are only 50 gems. It must not be booked either, so the total spent is
        // the 40 of the next line.
        Currencies.SpendGems(60);
        Currencies.SpendGems(40);
        // Setting an amount is no gain: it is not announced, and the total earned stays at 100.
        Currencies.SetCoins(5000);
        RestartProfile();

        var totals = Controller<PlayerProgressionModelController>().GetProgressionData();
        Assert.Equal([new(1300, 100), new(1270, -30)], changes);
        Assert.Equal((5000, 10), (Currencies.CoinsAmount, Currencies.GemsAmount));
        Assert.Equal((100, 30, 50, 40), (totals.TotalEarnedCoins, totals.TotalSpendCoins, totals.TotalEarnedGems, totals.TotalSpendGems));
        Assert.Equal((100, 50), (Banks.GetCoinsBankData().Amount, Banks.GetGemsBankData().Amount));
    }

    [Fact]
    public void A_bank_is_on_offer_for_its_hours_after_the_last_gain_and_says_once_when_it_ends()
    {
        Assert.False(Banks.IsCoinsBankActive());
        Currencies.AddCoins(1);
        Currencies.AddGems(1);
        int changes = 0;
        Banks.OnGemsBankStateChanged.Add(() => changes++);

        WallClock.Advance(TimeSpan.FromHours(5));
        // The tuple is evaluated from left to right: the first question about the gems finds the
        // offer ended and raises the event, the second must not raise it again.
        Assert.Equal((true, false, false, 1), (Banks.IsCoinsBankActive(), Banks.IsGemsBankActive(), Banks.IsGemsBankActive(), changes));

        // If spending renewed the offer, only 2 hours would have passed at the check below, and
        // not 7.
        Currencies.SpendCoins(1);
        WallClock.Advance(TimeSpan.FromHours(2));
        Assert.False(Banks.IsCoinsBankActive());
    }

    [Fact]
    public void Collecting_a_step_of_the_trophy_road_collects_no_other()
    {
        Controller<PathToFameModelController>().CollectPathToFameElement(4);
        RestartProfile();

        var fame = Controller<PathToFameModelController>();
        // Asks for -1 to 10, so places outside the list must answer false and not throw.
        Assert.Equal([4], Enumerable.Range(-1, 12).Where(fame.IsPathToFameElementCollected));
        // Collecting place 4 makes the list five long, with 0 to 3 present but not collected.
        Assert.Equal(5, fame.GetPathToFameElements().Count);
    }
}
