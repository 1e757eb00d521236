using static Game.ServiceLocator;

namespace Screens;

/// <summary>
/// A bundle: its title, a still life of what it holds, its rewards and its button. Each is a card in the shop and a
/// <see cref="ClosableSpecialOffer"/>, a page of its own. Whoever listens lets it be taken.
/// </summary>
public sealed class SpecialOffer : Script
{
    /// <summary>The side of the square for which the still lifes are arranged.</summary>
    const float ArtSize = 400;

    static readonly Look[] Looks =
    [
        new("beginner", new(0x62C45C, 0x1F7050), Middle: "robots/rocky", Left: "heaps/coins-3", Right: "heaps/gems-2"),
        new("explorer", new(0x4AA8F0, 0x2B4FB0), Middle: "chests/bronze/closed", Left: "icons/map", Right: "heaps/coins-1"),
        new("veteran", new(0xE0685A, 0x862C4C), Middle: "chests/silver/closed", Left: "icons/card", Right: "heaps/gems-1"),
        new("legend", new(0xA468E8, 0x4C2C9C), Middle: "chests/gold/closed", Left: "heaps/coins-2", Right: "heaps/gems-2"),
    ];

    internal PriceButton BuyButton = null!;
    Label title = null!;
    SceneObject rewards = null!;

    /// <summary>Makes a <see cref="PrizeTile"/>.</summary>
    Template tile = null!;

    public Signal<SpecialOffer> OnOfferBuyButtonClicked { get; } = new();

    public ShopOfferData OfferData { get; private set; } = new();

    static ShopModelController Shop => OffersManager.Shop;

    public static void Register(Catalogue catalogue)
    {
        foreach (var look in Looks)
        {
            catalogue.AddTemplate($"bundles/{look.Name}/card", () => Card(look));
            catalogue.AddTemplate($"bundles/{look.Name}/page", () => ClosableSpecialOffer.Build(look));
        }
    }

    /// <param name="tileSize">Of each of its rewards.</param>
    internal static SpecialOffer Create(float tileSize, SceneObject title, SceneObject rewards, SceneObject button) => new()
    {
        tile = new(() => Ui.PrizeTile(tileSize, Theme.Night)),
        title = title.Require<Label>(),
        rewards = rewards,
        BuyButton = button.Require<PriceButton>(),
    };

    public static bool IsTaken(ShopOfferData offer) => Shop.IsOfferPurchased(offer.Id);

    public void Initialize(ShopOfferData offerData)
    {
        OfferData = offerData;
        title.Text = Texts.Translate(offerData.TitleKey);
        BuyButton.ShowOffer(StoreOffer.Once(offerData.Id));
        var tiles = rewards.KeepChildren<PrizeTile>(offerData.Rewards.Count, tile);
        foreach (var (view, reward) in tiles.Zip(offerData.Rewards)) view.Show(Prizes.Of(reward));
    }

    /// <summary>Gives the bundle, which counts as taken from then on. One that is taken already does nothing.</summary>
    /// <param name="onSeen">Runs when the player has seen it, also when whoever asked has gone.</param>
    /// <param name="showsAgain">Opens a page with what was in it.</param>
    public void Take(Action onSeen, bool showsAgain = true)
    {
        var offer = GetManager<OffersManager>().GetShopOffers().FirstOrDefault(it => it.ProductType == OfferData.ProductType);
        if (offer is null || IsTaken(offer)) return;
        Till.Purchase(StoreOffer.Once(offer.Id), () =>
        {
            Shop.PurchaseOffer(offer.Id);
            Prizes.Give(offer.Rewards.Select(Prizes.Of));
            BuyButton.ShowTaken();
            var prizes = offer.Rewards.Select(Prizes.Of);
            if (showsAgain)
            {
                GiftPopup.Show(prizes, BuyButton, onSeen);
                return;
            }
            GiftPopup.Fly(prizes, BuyButton);
            onSeen();
        }).Forget();
    }

    protected override void OnActivated() => Listen(BuyButton.Button.Clicked, () => OnOfferBuyButtonClicked.Raise(this));

    static SceneObject Card(Look look)
    {
        const float TileSize = 164;
        var (title, rewards) = (Ui.Label(), Ui.Row(gap: Theme.Gap * 0.75f));
        var button = OfferCard.PriceButton().Named($"Take.{look.Name}").Sounding("sounds/reward");
        return OfferCard.Build(look.Swatch, look.StillLife(1), title, $"offer.{look.Name}.about", rewards, button)
            .Named($"Bundle.{look.Name}").With(Create(TileSize, title, rewards, button));
    }

    internal sealed record Look(string Name, Swatch Swatch, AssetRef<Sprite> Middle, AssetRef<Sprite> Left, AssetRef<Sprite> Right)
    {
        public SceneObject StillLife(float scale) => Ui.Box("StillLife").Sized(ArtSize * scale).Holding(
            Stocking.Ware(Middle, 350 * scale).Pinned(Alignment.Centre, 0, 44 * scale),
            Stocking.Ware(Left, 176 * scale).Pinned(Alignment.Centre, -108 * scale, -116 * scale),
            Stocking.Ware(Right, 176 * scale).Pinned(Alignment.Centre, 108 * scale, -116 * scale));
    }
}
