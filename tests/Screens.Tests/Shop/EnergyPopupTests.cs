/*
 * Checks the popup that sells energy for gems and gives it for watched advertisements. xUnit
 * builds a new instance for each case, so the constructor hands every test an empty energy store
 * and a freshly opened popup. The tests press buttons, move played time or the wall clock on, and
 * read gems, energy and remaining views mostly from the controllers, because the popup may be gone
 * by then.
 */
namespace Screens.Tests;

public class EnergyPopupTests : GameTest
{
    public EnergyPopupTests()
    {
        Energy.SpendEnergy(Energy.EnergyCount);
        Play(1);
        Press("energy/plus");
        Play(0.5f);
    }

    static EnergyModelController Energy => Controller<EnergyModelController>();
    static EnergyPopup Popup => Objects.First<EnergyPopup>()!;

    [Theory]
    [InlineData(39, 39, 0)]
    [InlineData(40, 0, 20)]
    public void Gems_buy_energy_only_when_there_are_enough(int gems, int gemsLeft, int energy)
    {
        // A purchase costs 40 gems and gives 20 energy, so 39 is the highest amount that has to be
        // refused with nothing taken.
        Controller<CurrenciesModelController>().SetGems(gems);
        Press("Buy");
        Assert.Equal((gemsLeft, energy), (Controller<CurrenciesModelController>().GemsAmount, Energy.EnergyCount));
    }

    [Fact]
    public void A_double_click_pays_once_and_the_next_decision_again()
    {
        Controller<CurrenciesModelController>().SetGems(100);
        Press("Buy");
        Play(0.2f);
        // This tap comes 0.2 seconds after the purchase and must be ignored, although 60 gems
        // would pay for another. A second later the same tap buys again: 60 − 40 = 20.
        Hands.Tap(Key.MouseLeft);
        Assert.Equal(60, Controller<CurrenciesModelController>().GemsAmount);
        Play(1);
        Hands.Tap(Key.MouseLeft);
        Assert.Equal((20, 40), (Controller<CurrenciesModelController>().GemsAmount, Energy.EnergyCount));
    }

    [Fact]
    public void Five_views_give_way_to_a_wait_of_twelve_hours()
    {
        for (int view = 1; view <= EnergyData.AdAllowance; view++)
        {
            Press("Watch");
            // Calling the handler while the first view is under way must not start another. The
            // wait below accepts more than it asks for, so a doubled view shows up in the exact
            // total of 5 × 10 = 50.
            Popup.OnWatchAdEnergyButtonClicked();
            PlayUntil(() => Energy.EnergyCount >= 10 * view);
            Play(0.5f);
        }
        Assert.Equal((50, false), (Energy.EnergyCount, Popup.AdButton.Button.Interactable));
        Assert.Equal("12:00:00", Popup.AdButton.Caption.Text);

        WallClock.Advance(TimeSpan.FromHours(12));
        Step();
        Assert.Equal(("5/5", true), (Popup.AdButton.Caption.Text, Popup.AdButton.Button.Interactable));
    }

    [Fact]
    public void A_watched_advertisement_pays_although_the_popup_is_gone()
    {
        Press("Watch");
        Play(0.5f);
        Objects.Destroy(Popup.Object);
        PlayUntil(() => Energy.EnergyCount == 10);
    }

    [Fact]
    public void What_an_advertisement_paid_outlasts_a_kill()
    {
        Press("Watch");
        PlayUntil(() => Energy.EnergyCount == 10);
        Play(1);

        KillAndStartAgain();
        Assert.Equal((10, 4), (Energy.EnergyCount, Energy.RemainingAdViewedCount));
    }

    [Fact]
    public void Without_a_network_no_view_is_used()
    {
        App.NetworkReachable = false;
        Press("Watch");
        Play(8);
        Assert.Equal((0, 5), (Energy.EnergyCount, Energy.RemainingAdViewedCount));
    }
}
