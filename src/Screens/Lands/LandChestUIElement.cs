namespace Screens;

/// <summary>A land's chest on the map: it bounces while it holds a key, and counts down to the next.</summary>
public sealed class LandChestUIElement : Script
{
    const float SquashSeconds = 0.5f, SpringSeconds = 0.7f, RestSeconds = 1;

    static readonly Vector3 Squashed = new(1.1f, 0.9f, 1);

    public Image ChestImage = null!;
    public NewItemsIndicator Badge = null!;
    public CostUIElement Cost = null!;
    public Button CollectButton = null!;
    public Label RemainingTimeText = null!;
    public UiParticles? KeyParticles;
    public FeedbackPlayer? ClaimFeedback;
    public float InitialAnimationDelay = 0.5f;

    string locationId = "";
    LandChest? chest;
    Tween? bounce;
    int shownSeconds;

    static LandsManager Lands => ServiceLocator.GetManager<LandsManager>();
    static SpriteManager Sprites => ServiceLocator.GetManager<SpriteManager>();

    public void UpdateView(string location, LandChest landChest)
    {
        locationId = location;
        chest = landChest;
        shownSeconds = -1;
        Sprites.SetChestSprite(chest.ChestType.ToString(), ChestImage, LifeToken);
        Sprites.SetCostSprite(chest.CostType.ToString(), Cost.Icon, LifeToken);
        if (KeyParticles is not null) Sprites.SetRewardSprite($"{Prizes.KeyOf(chest.ChestType)}", 1, KeyParticles);
        ShowCost();
        OnFrame(0);
    }

    public void OnCollectButtonClicked() => Lands.CollectLandChest(locationId);

    protected override void OnCreated()
    {
        var chests = PlayerProfile.GetModelController<LandChestsModelController>();
        chests.OnLandChestOpened += OnChestOpened;
        LifeToken.Register(() => chests.OnLandChestOpened -= OnChestOpened);
    }

    protected override void OnActivated() => Listen<Action>(ShowCost,
        handler => LocalizationItemManager.OnLanguageChanged += handler, handler => LocalizationItemManager.OnLanguageChanged -= handler);

    protected override void OnFrame(float dt)
    {
        if (chest is null) return;
        var left = Lands.GetChestTimeLeft(locationId);
        int seconds = (int)Math.Ceiling(left.TotalSeconds);
        if (seconds == shownSeconds) return;
        shownSeconds = seconds;
        RemainingTimeText.Text = left.ToHHMMSS();
        ShowReady(chest, isReady: seconds == 0);
    }

    void ShowCost() => Cost.SetCost(chest?.CostType == ChestCostType.Ad ? Texts.Translate("ADS") : $"{chest?.Cost}");

    void ShowReady(LandChest shown, bool isReady)
    {
        bool hasAds = PlayerProfile.GetModelController<AdModelController>().HasAds();
        (CollectButton.Interactable, RemainingTimeText.Object.Active) = (isReady, !isReady);
        Cost.Object.Active = isReady && (shown.CostType == ChestCostType.Gems || (shown.CostType == ChestCostType.Ad && hasAds));
        Badge.SetText(isReady);

        bounce?.Kill();
        var picture = ChestImage.Transform;
        picture.LocalScale = Vector3.One;
        if (!isReady) return;
        bounce = Tweens.Sequence().BindTo(this).Append(picture.TweenScale(Squashed, SquashSeconds))
            .Append(picture.TweenScale(1, SpringSeconds).Eased(Ease.OutElastic)).Wait(RestSeconds).Delayed(InitialAnimationDelay).Looped();
    }

    void OnChestOpened(string location)
    {
        if (location != locationId || chest is null || !IsRunning) return;
        KeyParticles?.Play();
        ClaimFeedback?.Play();
        AutoModeCollectRewardPopup.Show(Prizes.KeyOf(chest.ChestType), 1);
    }
}
