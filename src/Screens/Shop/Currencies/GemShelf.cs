using static Screens.CurrencyCards;

namespace Screens;

/// <summary>The packs of gems. Each can be taken once a day, wherever it stands, and the very first time it is doubled.</summary>
public sealed class GemShelf : Script
{
    static readonly Swatch CardColour = new(0x3FB484, 0x1D5C5C);

    const float GiftSize = 206, GiftGrowth = 10, TakenAlpha = 0.4f;

    /// <summary>One of each for every pack, from the smallest up.</summary>
    internal readonly List<GemsOfferGUIElement> Offers = [];

    readonly List<SceneObject> firstGrantBadges = [];
    readonly List<Image> gifts = [];

    /// <summary>Where the gain is reported to come from.</summary>
    string source = "";

    /// <summary>How many packs had been taken when they were laid out. One may be taken in a popup that lies over these.</summary>
    int shownAsTaken;

    public static bool HasPackToTake => Packs.Any(pack => Till.TimeLeft(StoreOffer.Daily(pack.Id)) == TimeSpan.Zero);

    static IReadOnlyList<BalanceConfig.GemPack> Packs => ServiceLocator.GetManager<BalanceManager>().Config.GemPacks;
    static OffersResourceData Taken => OffersManager.Shop.GetGemsOfferData();

    internal static SceneObject Build<T>(AdOffer offer, Sizes sizes, Action<T> watch, out AdOfferView ad) where T : GUIPopup
    {
        var shelf = new GemShelf { source = offer.Source };
        var packs = Enumerable.Range(0, PackCount).Select(pack =>
        {
            var count = Count(Colour.White);
            var button = Ui.OfferButton(ButtonWidth, ButtonHeight, count.Require<Label>()).Named($"Gems{pack + 1}");
            var badge = Ui.Badge($"{CountConverter.XPrefix}2").Pinned(Alignment.TopRight, -52, -44);
            button.Require<PriceButton>().NamesPeriod = false;
            shelf.Offers.Add(button.Require<GemsOfferGUIElement>());
            shelf.firstGrantBadges.Add(badge);
            var gift = Stocking.Ware($"heaps/gems-gift-{pack + 1}", GiftSize + pack * GiftGrowth);
            shelf.gifts.Add(gift.Require<Image>());
            return Card(null, gift, CardColour, count, button).Holding(badge);
        });
        return Shelf(sizes, [AdOfferView.Build(offer, watch, out ad), .. packs]).With(shelf);
    }

    /// <param name="onPress">Comes with the identifier of a pack whose button was pressed.</param>
    public void Initialize(Action<string> onPress)
    {
        foreach (var offer in Offers) offer.OnOfferPress.Add(onPress);
    }

    public async Task Take(string id)
    {
        var (index, pack) = Packs.Index().First(entry => entry.Item.Id == id);
        await Till.Purchase(StoreOffer.Daily(id), Give);

        void Give()
        {
            int gems = Taken.HasPurchasedOffers(id) ? pack.Gems : 2 * pack.Gems;
            Taken.AddOffer(id);
            GiftPopup.Give(new Prize.Gems(gems), Offers[index], source, AccrualType.Bought, Theme.Sky);
        }
    }

    protected override void OnActivated() => ShowPacks();

    protected override void OnFrame(float dt)
    {
        if (Taken.PurchasedOffers.Count != shownAsTaken) ShowPacks();
        for (int pack = 0; pack < PackCount; pack++)
            gifts[pack].Colour = Colour.White.WithAlpha(Offers[pack].Button.Button.Interactable ? 1 : TakenAlpha);
    }

    void ShowPacks()
    {
        shownAsTaken = Taken.PurchasedOffers.Count;
        foreach (var (pack, offer, badge) in Packs.Zip(Offers, firstGrantBadges))
        {
            badge.Active = !Taken.HasPurchasedOffers(pack.Id);
            offer.Initialize(StoreOffer.Daily(pack.Id), pack.Gems, firstGrant: badge.Active);
        }
    }
}
