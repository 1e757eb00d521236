/*
 * Shows a land's chest and keeps it in step with the clock. Build makes the tree, but nothing is
 * shown of a particular chest until UpdateView gives it a location and a chest. From then on
 * OnFrame asks the LandsManager for the time left and redraws through ShowReady when the whole
 * second changes. A press only asks the manager to collect; the sound, the flying keys and the
 * gift popup follow when the manager's event comes back for this location.
 */
namespace Screens;

/// <summary>A land's chest on the map: it bounces while it holds a key, and counts down to the next.</summary>
public sealed class LandChestUIElement : Script
{
    /// <summary>
    /// One bounce lasts 0.5 + 0.7 + 1 = 2.2 seconds, and the first starts half a second after the
    /// chest is ready.
    /// </summary>
    const float SquashSeconds = 0.5f, SpringSeconds = 0.7f, RestSeconds = 1, FirstRestSeconds = 0.5f;

    const float PriceRadius = 22;

    static readonly Sprite PayFace = Plates.Face(Theme.Yellow, PriceRadius), AdFace = Plates.Face(Theme.Blue, PriceRadius);
    /// <summary>
    /// Wider by a tenth and lower by a tenth, so the area stays nearly the same, 1.1 * 0.9 = 0.99,
    /// and it reads as a squash, not a change of size.
    /// </summary>
    static readonly Vector3 Squashed = new(1.1f, 0.9f, 1);

    internal Button CollectButton = null!;
    internal Label RemainingTimeText = null!;
    Image chestImage = null!;

    /// <summary>What it gives.</summary>
    Image keyImage = null!;

    /// <summary>
    /// The first marks a ready chest that costs no gems, the second one that does. ShowReady lights
    /// at most one of them.
    /// </summary>
    NewItemsIndicator badge = null!, pricedBadge = null!;
    CostUIElement cost = null!;

    /// <summary>The looks of the plate with the price, and of its mark.</summary>
    PriceLook priceLook = null!, markLook = null!;

    UiParticles keyParticles = null!;
    FeedbackPlayer claimFeedback = null!;

    string locationId = "";
    /// <summary>
    /// Null until UpdateView; OnFrame and OnChestOpened do nothing before that.
    /// </summary>
    LandChest? chest;
    Tween? bounce;
    /// <summary>
    /// The whole seconds last drawn. Setting it to -1 makes the next OnFrame draw again even if the
    /// time has not moved on.
    /// </summary>
    int shownSeconds;

    static LandsManager Lands => ServiceLocator.GetManager<LandsManager>();
    static SpriteManager Sprites => ServiceLocator.GetManager<SpriteManager>();

    internal static SceneObject Build()
    {
        var chest = new LandChestUIElement();
        var price = Ui.Row(Ui.Amount(default, size: Theme.SmallText).Having(out Image currency).Having(out Label amount)
                .Padded(new Padding(14, 18, 0, 6)).Backed(AdFace).Having(out Image face))
            .Padded(new Padding(0, 0, 0, Theme.Lift)).Backed(Plates.Socket(PriceRadius))
            .With(chest.priceLook = new PriceLook
            {
                Face = face, ShortFace = Plates.Face(Theme.Slate, PriceRadius, glossy: false), Amounts = [amount],
            })
            .With(new CostUIElement { Icon = currency, CostText = amount }).As(out chest.cost);
        var picture = Ui.Icon(size: 150).As(out chest.chestImage)
            .Holding(Ui.Icon(size: 84).Turned(0, 0, 20).Pinned(Alignment.Centre, -62, 24).As(out chest.keyImage));
        var mark = Ui.QuietIndicator().As(out chest.pricedBadge);
        // The dot's own sprite is kept as the face for a price that can be paid, and the slate one
        // is rounded by half the dot's width: a dot 40 wide gets a radius of 20.
        var dot = chest.pricedBadge.Dot!.Require<Image>();
        mark.With(chest.markLook = new PriceLook
        {
            Face = dot, PayFace = dot.Sprite!, ShortFace = Plates.Mark(Theme.Slate, dot.Object.UiRect.Size.X / 2),
        });
        // Price and remaining time are both pinned to the bottom; they can share the place because
        // ShowReady shows the one only when the chest is ready and the other only when it is not.
        return Ui.Pressable(picture, Ui.Indicator().As(out chest.badge), mark, price.Pinned(Alignment.Bottom, y: -6),
                Ui.Label(size: Theme.SmallText).Pinned(Alignment.Bottom).As(out chest.RemainingTimeText),
                Ui.Flight("icons/key").As(out chest.keyParticles))
            .Named("Chest").Sized(150).Pinned(Alignment.Centre, y: 20).As(out chest.CollectButton)
            .With(new FeedbackPlayer(new SoundFeedback("sounds/chest-lid"))).As(out chest.claimFeedback)
            .With(chest).Calls<LandChestUIElement>(element => element.OnCollectButtonClicked());
    }

    public void UpdateView(string location, LandChest landChest)
    {
        locationId = location;
        chest = landChest;
        shownSeconds = -1;
        Sprites.SetChestSprite(chest.ChestType.ToString(), chestImage, LifeToken);
        priceLook.PayFace = chest.CostType == ChestCostType.Ad ? AdFace : PayFace;
        // Only a cost in gems gives the two looks a price; for other kinds it is null.
        priceLook.Price = markLook.Price = chest.CostType == ChestCostType.Gems ? Price.Gems(chest.Cost) : null;
        Sprites.SetCostSprite(chest.CostType.ToString(), cost.Icon, LifeToken);
        Sprites.SetRewardSprite(Prizes.KeyPictureOf(chest.ChestType), 1, keyParticles);
        Sprites.SetRewardSprite(Prizes.KeyPictureOf(chest.ChestType), 1, keyImage, LifeToken);
        ShowCost();
        // Draws at once instead of a frame later. It must come after the chest, the location and
        // the -1 above, all of which it reads.
        OnFrame(0);
    }

    protected override void OnActivated()
    {
        var chests = LandsManager.Chests;
        Listen(chests.OnLandChestOpened, OnChestOpened);
        Listen(LocalizationItemManager.OnLanguageChanged, ShowCost);
        // Whether the ad price shows depends on HasAds, which is read in ShowReady, so the next
        // frame has to go through it again.
        Listen(AdErrand.Ads.OnNoAdsStateChanged, () => shownSeconds = -1);
    }

    protected override void OnFrame(float dt)
    {
        if (chest is null) return;
        var left = Lands.GetChestTimeLeft(locationId);
        // Rounded up, so 0.2 seconds left still count as 1 and the chest is not ready before the
        // time has run out.
        int seconds = (int)Math.Ceiling(left.TotalSeconds);
        // Without this the bounce would start afresh with every frame, since ShowReady kills it
        // and begins a new one.
        if (seconds == shownSeconds) return;
        shownSeconds = seconds;
        RemainingTimeText.Text = left.ToHHMMSS();
        ShowReady(chest, isReady: seconds == 0);
    }

    void OnCollectButtonClicked() => Lands.CollectLandChest(locationId);

    /// <summary>
    /// The language may change before there is a chest; the text is then empty.
    /// </summary>
    void ShowCost() => cost.SetCost(chest?.CostType == ChestCostType.Ad ? Texts.Translate("ADS") : $"{chest?.Cost}");

    void ShowReady(LandChest shown, bool isReady)
    {
        bool hasAds = AdErrand.Ads.HasAds(), isPriced = shown.CostType == ChestCostType.Gems;
        (CollectButton.Interactable, RemainingTimeText.Object.Active) = (isReady, !isReady);
        keyImage.Object.Active = isReady;
        // A gem price shows whenever the chest is ready, an ad price only while there are ads. A
        // ready ad chest without ads shows no price but still gets its badge.
        cost.Object.Active = isReady && (isPriced || (shown.CostType == ChestCostType.Ad && hasAds));
        badge.SetText(isReady && !isPriced);
        pricedBadge.SetText(isReady && isPriced);

        bounce?.Kill();
        var picture = chestImage.Transform;
        // A bounce killed halfway leaves the picture squashed, so its scale is put back before the
        // chest rests or bounces again.
        picture.LocalScale = Vector3.One;
        if (!isReady) return;
        bounce = Tweens.Sequence().BindTo(this).Append(picture.TweenScale(Squashed, SquashSeconds))
            .Append(picture.TweenScale(1, SpringSeconds).Eased(Ease.OutElastic)).Wait(RestSeconds).Delayed(FirstRestSeconds).Looped();
    }

    void OnChestOpened(string location)
    {
        // The event tells of any land's chest, and each chest on the map hears it.
        if (location != locationId || chest is null) return;
        keyParticles.Play();
        claimFeedback.Play();
        GiftPopup.Show([new Prize.Keys(chest.ChestType)], from: null);
    }
}
