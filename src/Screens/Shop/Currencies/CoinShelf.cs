namespace Screens;

/// <summary>The packs of coins that gems buy.</summary>
public sealed class CoinShelf : Script
{
    /// <summary>Where the gain is reported to come from.</summary>
    public string Source = "";

    /// <summary>One of each for every pack, from the smallest up.</summary>
    public List<Label> CountTexts = [];

    public List<PriceButton> Buttons = [];

    static BalanceManager Balance => ServiceLocator.GetManager<BalanceManager>();

    public static Price PriceOf(int pack) => Price.Gems(Balance.Config.CoinPacks[pack].Price);
    public static int CoinsOf(int pack) => Balance.Config.CoinPacks[pack].CoinUnits * Balance.GetCoinUnit();

    /// <summary>Asks first. The coins come with the payment; the popup that follows only shows them.</summary>
    /// <param name="pack">From 0.</param>
    /// <param name="reportedNumber">What the analytics call the pack.</param>
    public void Buy(int pack, int reportedNumber)
    {
        const string Kind = nameof(PopupType.CoinsPopup);
        int coins = CoinsOf(pack);
        Till.Confirm(PriceOf(pack), Give, new Receipt($"{Kind}{reportedNumber}", Kind, coins));

        void Give() => PackGrant.Give(RewardType.Coins, coins, Source);
    }

    protected override void OnActivated()
    {
        foreach (var (pack, button) in Buttons.Index())
        {
            CountTexts[pack].SetConvertedValue(CoinsOf(pack));
            button.ShowPrice(PriceOf(pack));
        }
    }
}
