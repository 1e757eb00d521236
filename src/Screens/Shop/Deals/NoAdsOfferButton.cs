using static Game.ServiceLocator;

namespace Screens;

/// <summary>
/// The two ways to switch advertisements off: for three hours once a day, or for good, which asks first and says what it takes away.
/// Each brings a silver key. They are a card of the shop, and the lines of <see cref="NoAdsOfferPopup"/>.
/// </summary>
public sealed class NoAdsOfferButton : Script
{
    static readonly StoreOffer Unlimited = StoreOffer.Once("no_ads"), ThreeHours = StoreOffer.Daily("no_ads_3h");

    const float ButtonWidth = 250, ButtonHeight = 132, OfferHeight = 200, CardOfferHeight = 176, HeadHeight = 76;

    /// <summary>Real seconds in which the information bubble comes, and goes.</summary>
    const float BubbleMove = 0.2f;

    /// <summary>Real seconds for which it stays.</summary>
    const float BubbleStay = 2;

    const float ThanksSeconds = 3;

    static readonly Swatch CardColour = new(0x9A5CE0, 0x4A2A8E);

    internal GemsOfferGUIElement UnlimitedOffer = null!, ThreeHoursOffer = null!;

    /// <summary>Shown during the discount, in place of the <see cref="BackButton"/>.</summary>
    internal SceneObject DiscountRoot = null!;

    internal SceneObject? BackButton;

    /// <summary>The information bubble, and in it what the bank's gifts are worth.</summary>
    SceneObject messageInfo = null!;

    Label gemsCountText = null!, goldCountText = null!;
    Countdown discountTimer = null!;
    Tween? bubble;

    /// <summary>An offer was granted.</summary>
    public static Signal HidePopup { get; } = new();

    static AdModelController Ads => AdErrand.Ads;

    bool IsOpen => IsRunning && InParents<GUIPopup>() is not { IsHidden: true } && !Ads.GetAdData().HasUnlimitedNoAds;

    public static SceneObject BuildCard()
    {
        const float TextSize = Theme.SmallText + 2;
        var offers = new NoAdsOfferButton();

        // Between the title and the button, where a ribbon's ends have no room.
        var discount = offers.Discount(TextSize).Padded(default(Padding)).Backed(Plates.Well())
            .Sized(500, 96).Pinned(Alignment.TopRight, -354, -62);
        var head = Ui.Row(
            Ui.Icon("icons/no-ads", HeadHeight + Theme.Lift),
            Ui.Title("lobby.noAds", Theme.LabelText).Flexible().Aligned(Alignment.Left),
            Info()).High(HeadHeight).Filling();
        var lines = Ui.Column(gap: Theme.Gap / 2, [head, .. offers.Offers(TextSize, CardOfferHeight)]);
        return Ui.Panel(CardColour).Named("NoAds").Holding(lines.Stretched(Theme.Gap), discount, offers.Bubble()).With(offers);
    }

    /// <summary>Both offers, under their discount and over the popup's own button. Whoever holds them carries this script.</summary>
    public SceneObject Lines(SceneObject backButton)
    {
        BackButton = backButton;
        var foot = Ui.Box("Foot").High(104).Filling().Holding(
            backButton.Pinned(Alignment.Centre), Info().Anchored(Alignment.Right));
        return Ui.Column([Discount(Theme.BodyText), .. Offers(Theme.BodyText - 2, OfferHeight), foot]).Holding(Bubble());
    }

    public void CheckDiscountAndUpdateUI()
    {
        bool isDiscounted = Ads.IsDiscountActive();
        if (!isDiscounted && Ads.GetAdData().DiscountExpiryTime != DateTime.MinValue) Ads.ResetDiscountCounter();
        DiscountRoot.Active = isDiscounted;
        BackButton?.Active = !isDiscounted;
        discountTimer.Object.Active = isDiscounted;
        if (!isDiscounted) return;
        discountTimer.Writer = left => ResetsIn.Write("deals.noAds.special.left", left);
        discountTimer.Until(Ads.GetAdData().DiscountExpiryTime);
    }

    internal void OnInfoButtonPressed()
    {
        if (messageInfo.Active) return;
        messageInfo.Active = true;
        messageInfo.Transform.LocalScale = Vector3.Zero;
        bubble = Tweens.Sequence().Unscaled().BindTo(this)
            .Append(messageInfo.Transform.TweenScale(1, BubbleMove).Eased(Ease.OutBack))
            .Wait(BubbleStay)
            .Append(messageInfo.Transform.TweenScale(0, BubbleMove).Eased(Ease.OutCubic))
            .OnComplete(() => messageInfo.Active = false);
    }

    protected override void OnActivated()
    {
        Listen(ThreeHoursOffer.OnOfferPress, _ => Take(ThreeHoursOffer));
        Listen(UnlimitedOffer.OnOfferPress, _ => AskForGood());
        Listen(discountTimer.Ended, CheckDiscountAndUpdateUI);
        InitializeElements();
    }

    protected override void OnDeactivated()
    {
        bubble?.Kill();
        messageInfo.Active = false;
    }

    void InitializeElements()
    {
        var balance = GetManager<BalanceManager>();
        gemsCountText.SetConvertedValue(balance.CountVideoRewardForGems, CountConverter.XPrefix);
        goldCountText.SetConvertedValue(balance.CountVideoRewardForCoins, CountConverter.XPrefix);
        UnlimitedOffer.Initialize(Unlimited);
        ThreeHoursOffer.Initialize(ThreeHours);

        // They take gifts away, so the ring of the keys comes to them neither by itself nor from the gifts beside them.
        foreach (var button in new[] { UnlimitedOffer.Button.Button, ThreeHoursOffer.Button.Button })
            (button.Gives, button.IsOnlyByChoice) = (false, true);
        CheckDiscountAndUpdateUI();
    }

    void AskForGood()
    {
        if (IsOpen) GUIManager.ShowPopupOnce<IQuestion>(PopupType.ConfirmPopup,
            popup => popup.Initialize("deals.noAds.sure", Texts.Translate("deals.noAds.lost"), () => Take(UnlimitedOffer), null));
    }

    void Take(GemsOfferGUIElement pressed)
    {
        bool isTimed = pressed == ThreeHoursOffer;
        if (!IsOpen || (isTimed && !Ads.HasAds())) return;
        Till.Purchase(pressed.Offer, Grant).Forget();

        void Grant()
        {
            var key = new Prize.Keys(ChestType.Silver);
            Prizes.Give(key);
            PrizeFlight.Play(key, from: pressed);
            if (isTimed) Ads.SetNoAds3H();
            else Ads.SetNoAds();
            if (!isTimed) GUIManager.ShowInfoMessage(Texts.Translate("deals.noAds.thanks"), ThanksSeconds);
            HidePopup.Raise();
        }
    }

    /// <summary>The one for good takes more than it gives, and is not as green as a gift.</summary>
    SceneObject[] Offers(float textSize, float height) =>
    [
        Offer("timed", "TakeThreeHours", Theme.Good, Theme.Green, textSize, out ThreeHoursOffer).High(height),
        Offer("endless", "TakeForGood", Theme.Pale, Theme.Slate, textSize, out UnlimitedOffer).High(height),
    ];

    static SceneObject Offer(string name, string button, Colour colour, Swatch face, float textSize, out GemsOfferGUIElement offer)
    {
        const float TitleHeight = 56, Beside = ButtonWidth + 1.5f * Theme.Gap;
        var title = Ui.Row(gap: Theme.Gap / 2,
            Ui.Text($"deals.noAds.{name}").Tinted(colour), Ui.Label("+"), Ui.Icon("keys/silver", TitleHeight));
        var text = Ui.Column(gap: 0, title, Ui.Paragraph($"deals.noAds.{name}.text", textSize).Aligned(Alignment.Left).Filling());
        return Ui.Image(Plates.Well()).Named(name).Filling().Holding(
            text.Aligned(Alignment.Left).Stretched(Theme.Gap, Beside, 0, Theme.Border),
            Ui.OfferButton(ButtonWidth, ButtonHeight, swatch: face).Named(button).Anchored(Alignment.Right, -Theme.Gap / 2).As(out offer));
    }

    static SceneObject Info() =>
        Ui.IconButton("icons/info", Theme.Night, HeadHeight - Theme.Lift).Named("Info")
            .Calls<NoAdsOfferButton>(it => it.OnInfoButtonPressed());

    /// <summary>Both offers are the same without it, so it says that nobody need hurry.</summary>
    SceneObject Discount(float textSize) => Ui.Column(gap: 0,
            Ui.Text("deals.noAds.special", textSize), Ui.Countdown(textSize).As(out discountTimer))
        .Named("Special").Wide(640).Padded(Theme.Gap / 2).Backed(Plates.Well())
        .As(out DiscountRoot);

    SceneObject Bubble() => Ui.Column(
            Ui.Text("deals.noAds.info", Theme.BodyText).Filling(),
            Ui.Row(Theme.Margin,
                Ui.Amount("icons/gem").Having(out gemsCountText), Ui.Amount("icons/coin").Having(out goldCountText)))
        .Named("Bubble").Wide(720).Padded(Theme.Margin).Backed(Plates.Panel(Theme.Blue)).Pinned(Alignment.Centre)
        .Inactive().As(out messageInfo);
}
