/*
 * Sells the two offers and shows the discount state and an information bubble around them. A press
 * goes through Take to the Till, whose Grant callback gives the key, switches advertisements off,
 * requests a save and raises HidePopup. CheckDiscountAndUpdateUI is run on activation, when the
 * countdown ends, and by NoAdsOfferPopup after it has counted a closing.
 */
using static Game.ServiceLocator;

namespace Game;

/// <summary>The two ways to switch advertisements off: for three hours once a day, or for good. Each brings a silver key.</summary>
public sealed class NoAdsOfferButton : Script
{
    public static readonly StoreOffer Unlimited = StoreOffer.Once("no_ads"), ThreeHours = StoreOffer.Daily("no_ads_3h");

    /// <summary>Real seconds in which the information bubble comes or goes, and for which it stays.</summary>
    const float BubbleMove = 0.2f, BubbleStay = 2;

    public GemsOfferGUIElement UnlimitedOffer = null!, ThreeHoursOffer = null!;

    /// <summary>The information bubble, and in it what the bank's gifts are worth.</summary>
    public SceneObject MessageInfo = null!;

    public Label GemsCountText = null!, GoldCountText = null!;

    /// <summary>Shown during the discount, in place of the <see cref="BackButton"/>.</summary>
    public SceneObject[] DiscountRoot = [];

    public Countdown DiscountTimer = null!;
    public SceneObject? BackButton;

    Tween? bubble;

    /// <summary>An offer was granted.</summary>
    public static event Action? HidePopup;

    static AdModelController Ads => AdErrand.Ads;

    public void InitializeElements()
    {
        var balance = GetManager<BalanceManager>();
        GemsCountText.Text = $"x{balance.CountVideoRewardForGems}";
        GoldCountText.Text = $"x{balance.CountVideoRewardForCoins}";
        UnlimitedOffer.Initialize(Unlimited);
        ThreeHoursOffer.Initialize(ThreeHours);
        CheckDiscountAndUpdateUI();
    }

    public void CheckDiscountAndUpdateUI()
    {
        bool isDiscounted = Ads.IsDiscountActive();
        // A stored expiry time with no active discount means that it has run out. MinValue stands
        // for none; without that check the reset would also run right after NoAdsOfferPopup counts
        // a closing.
        if (!isDiscounted && Ads.GetAdData().DiscountExpiryTime != DateTime.MinValue) Ads.ResetDiscountCounter();
        foreach (var part in DiscountRoot) part.Active = isDiscounted;
        BackButton?.Active = !isDiscounted;
        DiscountTimer.Object.Active = isDiscounted;
        if (!isDiscounted) return;
        DiscountTimer.Writer = ResetsIn.Write;
        DiscountTimer.Until(Ads.GetAdData().DiscountExpiryTime);
    }

    public void OnInfoButtonPressed()
    {
        // Presses are ignored until the bubble has gone, 0.2 + 2 + 0.2 = 2.4 seconds after it was
        // opened.
        if (MessageInfo.Active) return;
        MessageInfo.Active = true;
        MessageInfo.Transform.LocalScale = Vector3.Zero;
        // Unscaled time keeps the bubble moving while the game's time stands still, as over a
        // paused battle.
        bubble = Tweens.Sequence().Unscaled().BindTo(this)
            .Append(MessageInfo.Transform.TweenScale(1, BubbleMove).Eased(Ease.OutBack))
            .Wait(BubbleStay)
            .Append(MessageInfo.Transform.TweenScale(0, BubbleMove).Eased(Ease.OutCubic))
            .OnComplete(() => MessageInfo.Active = false);
    }

    protected override void OnActivated()
    {
        // The event's identifier is ignored, because each listener already holds its own offer
        // element. The same delegate is used to add and to remove.
        foreach (var offer in new[] { UnlimitedOffer, ThreeHoursOffer })
            Listen<Action<string>>(_ => Take(offer), it => offer.OnOfferPress += it, it => offer.OnOfferPress -= it);
        Listen(DiscountTimer.Ended, CheckDiscountAndUpdateUI);
        InitializeElements();
    }

    protected override void OnDeactivated()
    {
        // A killed sequence cannot be relied on to reach its completion step, so the bubble is
        // switched off here. Left active, it would block OnInfoButtonPressed after the next
        // activation.
        bubble?.Kill();
        MessageInfo.Active = false;
    }

    void Take(GemsOfferGUIElement pressed)
    {
        bool isTimed = pressed == ThreeHoursOffer;
        // Refuses a press while the popup is leaving, once advertisements are off for good, and,
        // for the three hours only, while they are already off. The unlimited offer can thus still
        // be bought during the three hours.
        if (InParents<GUIPopup>() is { IsHidden: true } || Ads.GetAdData().HasUnlimitedNoAds || (isTimed && !Ads.HasAds())) return;
        Till.Purchase(pressed.Offer, Grant).Forget();

        void Grant()
        {
            var key = new Prize.Keys(ChestType.Silver);
            Prizes.Give(key);
            PrizeFlight.Play(key, from: pressed);
            if (isTimed) Ads.SetNoAds3H();
            else Ads.SetNoAds();
            PlayerProfile.SaveSoon();
            // Comes last, because NoAdsOfferPopup answers it by closing: by then the key and the
            // no-ads state are set, and the flight has started from the pressed button.
            HidePopup?.Invoke();
        }
    }
}
