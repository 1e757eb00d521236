using static Screens.CurrencyCards;

namespace Screens;

/// <summary>The packs of coins that gems buy, after the card that gives some for an advertisement.</summary>
public sealed class CoinShelf : Script
{
    static readonly Swatch CardColour = new(0xC9793A, 0x7A3E34);

    /// <summary>One of each for every pack, from the smallest up.</summary>
    internal readonly List<Label> CountTexts = [];

    internal readonly List<PriceButton> Buttons = [];

    /// <summary>Where the gain is reported to come from.</summary>
    string source = "";

    static BalanceManager Balance => ServiceLocator.GetManager<BalanceManager>();

    /// <param name="buy">With the pack, from 0.</param>
    internal static SceneObject Build<T>(AdOffer offer, Sizes sizes, Action<T, int> buy, Action<T> watch, out AdOfferView ad)
        where T : GUIPopup
    {
        var shelf = new CoinShelf { source = offer.Source };
        var packs = Enumerable.Range(0, PackCount).Select(pack =>
        {
            var button = Ui.PriceButton(ButtonWidth, ButtonHeight).Named($"Coins{pack + 1}").Calls<T>(popup => buy(popup, pack));
            var count = Count(Theme.Gold);
            shelf.Buttons.Add(button.Require<PriceButton>());
            shelf.CountTexts.Add(count.Require<Label>());
            return Pack("coins", pack, CardColour, count, button);
        });
        return Shelf(sizes, [AdOfferView.Build(offer, watch, out ad), .. packs]).With(new UiGroup()).With(shelf);
    }

    public static Price PriceOf(int pack) => Price.Gems(Balance.Config.CoinPacks[pack].Price);
    internal static int CoinsOf(int pack) => Balance.Config.CoinPacks[pack].CoinUnits * Balance.GetCoinUnit();

    internal static string BargainOf(int pack) => Texts.Format("ConfirmPurchase.bargain", CoinsOf(pack), PriceOf(pack).Amount);

    /// <summary>Asks first. The coins come with the payment; the popup that follows only shows them.</summary>
    /// <param name="pack">From 0.</param>
    /// <param name="reportedNumber">What the analytics call the pack.</param>
    public void Buy(int pack, int reportedNumber)
    {
        const string Kind = nameof(PopupType.CoinsPopup);
        int coins = CoinsOf(pack);
        Till.Confirm(PriceOf(pack), Give, new Receipt($"{Kind}{reportedNumber}", Kind, coins), BargainOf(pack));

        void Give() => GiftPopup.Give(new Prize.Coins(coins), CountTexts[pack], source, AccrualType.Bought, Theme.Sky);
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
