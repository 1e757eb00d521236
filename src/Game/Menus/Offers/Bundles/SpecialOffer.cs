using static Game.ServiceLocator;

namespace Game;

/// <summary>The face of one bundle: its title, its rewards and its button. Whoever listens lets it be taken.</summary>
public sealed class SpecialOffer : Script
{
    public SceneObject RewardsRoot = null!;

    /// <summary>Carries a <see cref="PrizeTile"/>.</summary>
    public Template RewardViewPrefab = null!;

    public Label TitleText = null!;
    public PriceButton BuyButton = null!;

    public event Action<SpecialOffer>? OnOfferBuyButtonClicked;

    public ShopOfferData OfferData { get; private set; } = new();

    static ShopModelController Shop => PlayerProfile.GetModelController<ShopModelController>();

    public static bool IsTaken(ShopOfferData offer) => Shop.IsOfferPurchased(offer.Id);

    public void Initialize(ShopOfferData offerData)
    {
        OfferData = offerData;
        TitleText.Text = Texts.Translate(offerData.TitleKey);
        BuyButton.ShowOffer(StoreOffer.Once(offerData.Id));
        var tiles = RewardsRoot.KeepChildren<PrizeTile>(offerData.Rewards.Count, RewardViewPrefab);
        foreach (var (tile, reward) in tiles.Zip(offerData.Rewards))
        {
            tile.Show(Prizes.Of(reward), reward.RewardIconReference);
            tile.Amount.SetConvertedValue(reward.RewardAmount);
        }
    }

    /// <summary>Gives the bundle, which counts as taken from then on, and shows what was in it. One that is taken already does nothing.</summary>
    /// <param name="onSeen">Runs when the player has seen it, also when whoever asked has gone.</param>
    public void Take(Action onSeen)
    {
        var offer = GetManager<OffersManager>().GetShopOffers().FirstOrDefault(it => it.ProductType == OfferData.ProductType);
        if (offer is null || IsTaken(offer)) return;
        Till.Purchase(StoreOffer.Once(offer.Id), () =>
        {
            Shop.PurchaseOffer(offer.Id);
            BiomeGrant.Give(offer.Rewards);
            BuyButton.ShowTaken();
            AutoModeCollectRewardPopup.Show(offer.Rewards, onSeen);
        }).Forget();
    }

    protected override void OnActivated() => Listen(BuyButton.Button.Clicked, () => OnOfferBuyButtonClicked?.Invoke(this));
}

/// <summary>A bundle's page of its own: its face, and a cross.</summary>
public sealed class ClosableSpecialOffer : Script
{
    public SpecialOffer Offer = null!;
    public Button CloseButton = null!;

    public event Action? OnCloseButtonClicked;

    protected override void OnActivated() => Listen(CloseButton.Clicked, () => OnCloseButtonClicked?.Invoke());
}
