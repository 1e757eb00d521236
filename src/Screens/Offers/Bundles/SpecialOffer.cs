using static Game.ServiceLocator;

namespace Screens;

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

    /// <summary>Records the bundle as taken and presents its rewards; nothing happens to one that is taken already.</summary>
    /// <param name="onCollected">Runs once the rewards are the player's, also when whoever asked has gone.</param>
    public void Take(Action onCollected)
    {
        var offer = GetManager<OffersManager>().GetShopOffers().FirstOrDefault(it => it.ProductType == OfferData.ProductType);
        if (offer is null || IsTaken(offer)) return;
        Till.Purchase(StoreOffer.Once(offer.Id), () =>
        {
            Shop.PurchaseOffer(offer.Id);
            BuyButton.ShowTaken();
            Present(offer.Rewards, onCollected);
        }).Forget();
    }

    protected override void OnActivated() => Listen(BuyButton.Button.Clicked, () => OnOfferBuyButtonClicked?.Invoke(this));

    // The popup gives the rewards. Until it stands they are owed here, or a save in between would hold the mark alone.
    static void Present(List<BiomeReward> rewards, Action onCollected)
    {
        bool isOwedHere = true;
        var grant = new PendingGrant(GetManager<OffersManager>(), () =>
        {
            if (isOwedHere) BiomeGrant.Give(rewards, onCollected);
            isOwedHere = false;
        });
        GUIManager.ShowPopupOnce<AutoModeCollectRewardPopup>(PopupType.AutoModeRewardPopup, HandOver, otherwise: grant.Give);

        void HandOver(AutoModeCollectRewardPopup popup)
        {
            if (isOwedHere) popup.InitializeBiom(rewards, onCollected);
            else Objects.Destroy(popup.Object);
            isOwedHere = false;
            grant.Give();
        }
    }
}

/// <summary>A bundle's page of its own: its face, and a cross.</summary>
public sealed class ClosableSpecialOffer : Script
{
    public SpecialOffer Offer = null!;
    public Button CloseButton = null!;

    public event Action? OnCloseButtonClicked;

    protected override void OnActivated() => Listen(CloseButton.Clicked, () => OnCloseButtonClicked?.Invoke());
}
