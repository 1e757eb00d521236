namespace Game;

/// <summary>
/// One kind of chest in the shop: opened for keys while there are any, otherwise for gems, or, the free one, for an
/// advertisement after a wait. <see cref="ChestLootPopup"/> takes the payment.
/// </summary>
public sealed class ChestUICell : Script
{
    public const string CountTerm = "shop.chest.open";

    static readonly AdErrand Advertisement = new(nameof(ShopPopup), "OpenChest", AdOrder.RewardedFirst);

    static readonly TimeSpan UsualWait = TimeSpan.FromMinutes(30), TimedNoAdsWait = TimeSpan.FromHours(3),
        UnlimitedNoAdsWait = TimeSpan.FromHours(6);

    public ChestType ChestType;

    /// <summary>True for the free chest.</summary>
    public bool IsWatchingAd;

    public PriceButton FirstButton = null!, SecondButton = null!, AdButton = null!;
    public Sprite KeySprite = null!;

    /// <summary>Shown while many chests cost less than as many single ones; and while a chest opens without gems.</summary>
    public SceneObject DiscountMark = null!, ReadyMark = null!;

    public SceneObject FreeNote = null!;

    ChestPayment payment;
    int manyCount;

    public enum ButtonState { Active, Inactive }

    /// <summary>Chests were bought for so many gems, which are taken already.</summary>
    public static event Action<int>? GemsCountMinus;

    public static bool IsFreeChestReady => FreeChestWait <= TimeSpan.Zero;

    static ShopModelController Shop => PlayerProfile.GetModelController<ShopModelController>();
    static TimeSpan FreeChestWait => Shop.FreeChestResetTime - Clock.Utc;

    /// <summary>Nothing is paid or watched while the shop leaves, or while another opening is on its way.</summary>
    bool TakesPresses => Object.InParents<GUIPopup>() is not { IsHidden: true } && !AdErrand.IsRunning
        && !GUIManager.IsPopupOpen(PopupType.ChestLootPopup);

    public void Initialize(bool isWatchingAd, ChestType chestType)
    {
        IsWatchingAd = isWatchingAd;
        ChestType = chestType;
        Refresh();
    }

    public void OnFirstButtonClicked() => Open(1, nameof(OnFirstButtonClicked));
    public void OnSecondButtonClicked() => Open(manyCount, nameof(OnSecondButtonClicked));

    public void OnADSilverButtonClicked()
    {
        if (TakesPresses && IsFreeChestReady) Advertisement.Run(this, OpenChestCallback);
    }

    public void OnInfoButtonPressed()
    {
        ServiceLocator.GetManager<ProgressManager>().ChestIndexSelected = (int)ChestType;
        ChestDecriptionPopup.ShowContents(ChestType);
    }

    protected override void OnActivated() => Refresh();

    void Open(int count, string handler)
    {
        bool isForGems = payment == ChestPayment.Gems;
        Log.Info($"[ChestUICell] {handler}: savedMultiplier={count}, chestType={ChestType}, isForGems={isForGems}");
        if (!TakesPresses || payment == ChestPayment.Free || !ChestLootPopup.Open(ChestType, count, payment)) return;
        int price = ChestOpening.PriceOf(ChestType, count).Amount;
        Log.Info(isForGems
            ? $"[ChestUICell] {handler} (Gems): MultiplierForChestOpening установлен = {count}, цена = {price}"
            : $"[ChestUICell] {handler} (Keys): MultiplierForChestOpening установлен = {count}");
        if (isForGems) GemsCountMinus?.Invoke(price);
    }

    // Whoever has left the shop by now finds a key in place of the opening.
    void OpenChestCallback()
    {
        if (!IsFreeChestReady) return;
        var ads = AdErrand.Ads;
        var wait = ads.GetAdData().HasUnlimitedNoAds ? UnlimitedNoAdsWait : ads.HasAds() ? UsualWait : TimedNoAdsWait;
        Shop.FreeChestResetTime = Clock.Utc + wait;
        if (!IsRunning || !ChestLootPopup.Open(ChestType, 1, ChestPayment.Free)) Prizes.Give(new Prize.Keys(ChestType));
        if (IsRunning) Refresh();
    }

    internal void Refresh()
    {
        int keys = ChestOpening.KeysOf(ChestType);
        payment = keys > 0 ? ChestPayment.Keys : IsWatchingAd ? ChestPayment.Free : ChestPayment.Gems;
        manyCount = keys > 0 ? Math.Min(keys, ChestOpening.BulkCount) : ChestOpening.BulkCount;

        AdButton.Object.Active = FreeNote.Active = payment == ChestPayment.Free;
        FirstButton.Object.Active = payment != ChestPayment.Free;
        SecondButton.Object.Active = payment != ChestPayment.Free && manyCount > 1;
        DiscountMark.Active = payment == ChestPayment.Gems;
        ReadyMark.Active = keys > 0 || (IsWatchingAd && IsFreeChestReady);
        ShowCost(FirstButton, 1);
        ShowCost(SecondButton, manyCount);
        if (IsWatchingAd) ShowFreeChest();

        void ShowCost(PriceButton button, int count)
        {
            string note = Texts.Format(CountTerm, count);
            if (keys > 0) button.ShowCost(KeySprite, $"{count}/{keys}", note);
            else button.ShowPrice(ChestOpening.PriceOf(ChestType, count), note);
        }
    }

    void ShowFreeChest()
    {
        var state = IsFreeChestReady ? ButtonState.Active : ButtonState.Inactive;
        ServiceLocator.GetManager<ProgressManager>().OfferSilverChestSateCount = (int)state;
        if (state == ButtonState.Active) AdButton.ShowAd();
        else AdButton.ShowWait(() => FreeChestWait, then: Refresh);
    }
}
