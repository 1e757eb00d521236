using static Game.PlayerProfile;
using static Game.ServiceLocator;

namespace Screens;

/// <summary>
/// The shop: its tabs, its light, and the offers that come and go. Whatever stands on a tab pays through the
/// <see cref="Till"/> by itself, and the counters follow the balance, so the shop keeps no money of its own.
/// </summary>
public sealed partial class ShopPopup : GUIPopup
{
    public const float FullLight = 42, DimLight = 0.3f;

    /// <summary>Real seconds between two looks at what the tabs have to give.</summary>
    const float AlarmBeat = 0.25f;

    public Tabs Tabs = null!;

    /// <summary>From the plainest chest up. They refresh themselves whenever their tab is chosen.</summary>
    public ChestUICell[] ChestCells = [];

    /// <summary>Lies over the shop while its light is low.</summary>
    public SceneObject Shade = null!;

    /// <summary>Holds the biomes' offers and nothing else: it is emptied whenever they change.</summary>
    public SceneObject OffersContent = null!;

    public SceneObject OffersTitle = null!, OfferCards = null!;
    public Template? BiomsRootElement, NoAdsOfferButtonElement;

    SceneObject? noAdsButton;
    float nextAlarmsAt;

    public float LightIntensity
    {
        get;
        private set
        {
            field = value;
            Shade.Active = value < FullLight;
        }
    }

    public void OnNavigationButtonPressed(int index) => SwitchRoot(index);

    /// <summary>An index beyond the tabs does nothing.</summary>
    public void SwitchRoot(int index) => Tabs.Selected = index;

    /// <summary>Lights or puts out the mark on a tab.</summary>
    public void SetAlarm(ShopTab tab, bool isLit) => Tabs.IndicatorOf((int)tab).SetText(isLit);

    public void RobotsPopupIncreseLight() => LightIntensity = FullLight;
    public void RobotsPopupDecreaseLight() => LightIntensity = DimLight;

    public void OnBackButtonClicked() => HideWithClick();

    public override void CloseButton_OnClick() => OnBackButtonClicked();

    public void ForceUpdateChests()
    {
        foreach (var cell in ChestCells) cell.Initialize(cell.IsWatchingAd, cell.ChestType);
    }

    public void ForceUpdateBiomsUI() => CreateOffers();

    public void UpdateNoAdsUI()
    {
        ShowNoAdsButton();
        if (!AdErrand.Ads.HasAds()) OnNavigationButtonPressed((int)ShopTab.Offers);
    }

    protected override void OnActivated()
    {
        base.OnActivated();
        ListenToOffers();
        Listen<Action<ChestType>>(OnKeysChanged,
            it => ProgressManager.OnBiomeChestFreeOpeningsChanged += it, it => ProgressManager.OnBiomeChestFreeOpeningsChanged -= it);
        if (TryGetManager(out ProgressManager? progress)) progress.ShopAlarmKey = false;
        CreateOffers();
        ShowNoAdsButton();
        RobotsPopupIncreseLight();
    }

    protected override void OnFrame(float dt)
    {
        if (Clock.RealNow < nextAlarmsAt) return;
        nextAlarmsAt = Clock.RealNow + AlarmBeat;
        bool hasKeys = ChestCells.Any(cell => ChestOpening.KeysOf(cell.ChestType) > 0);
        SetAlarm(ShopTab.Daily, GetManager<DailyOffersManager>().HasAdOfferToTake);
        SetAlarm(ShopTab.Savings, PiggyBank.ReadyCount > 0);
        SetAlarm(ShopTab.Chests, hasKeys || ChestUICell.IsFreeChestReady);
        SetAlarm(ShopTab.Currencies, CoinsForAds.IsReady || GemsForAds.IsReady || GemShelf.HasPackToTake);
    }

    void OnKeysChanged(ChestType chest)
    {
        if (Tabs.Selected == (int)ShopTab.Chests) ForceUpdateChests();
    }

    void ListenToOffers()
    {
        var ads = AdErrand.Ads;
        Listen<Action>(UpdateNoAdsUI, it => ads.OnNoAdsStateChanged += it, it => ads.OnNoAdsStateChanged -= it);
        Listen<Action>(OnBackButtonClicked, it => SpecialOfferPopup.OnClosePopup += it, it => SpecialOfferPopup.OnClosePopup -= it);
        Listen<Action>(OnBackButtonClicked,
            it => SpecialOfferButtonElement.HidePopup += it, it => SpecialOfferButtonElement.HidePopup -= it);
        Listen<Action>(OnBackButtonClicked, it => RobotsPopup.HidePopup += it, it => RobotsPopup.HidePopup -= it);
        Listen<Action>(RobotsPopupIncreseLight, it => RobotsPopup.IncreaseLight += it, it => RobotsPopup.IncreaseLight -= it);
        Listen<Action>(RobotsPopupDecreaseLight, it => RobotOfferShop.DecreaseLight += it, it => RobotOfferShop.DecreaseLight -= it);
        Listen<Action>(RobotsPopupIncreseLight,
            it => NotEnoughGemsPopup.IncreaseLight += it, it => NotEnoughGemsPopup.IncreaseLight -= it);
        Listen<Action>(ForceUpdateBiomsUI, it => BiomRoot.OnBiomsEmpty += it, it => BiomRoot.OnBiomsEmpty -= it);
        Listen<Action<bool>>(AcceptInput, it => BiomUIElementOffer.BlockScroll += it, it => BiomUIElementOffer.BlockScroll -= it);
    }

    void ShowNoAdsButton()
    {
        bool hasAds = AdErrand.Ads.HasAds();
        if (hasAds && noAdsButton is null && NoAdsOfferButtonElement is { } template)
            noAdsButton = Objects.Create(template, OfferCards);
        if (hasAds || noAdsButton is null) return;
        Objects.Destroy(noAdsButton);
        noAdsButton = null;
    }

    void CreateOffers()
    {
        const string Step = "ShopPopup.CreateOffers:";
        var lands = GetModelController<LandsModelController>();
        int completed = lands.CompletedCount;
        TryGetManager(out BiomsManager? biomes);
        bool hasEarned = biomes?.GetAvailableBiomesForProgress(completed).Count > 0;
        bool hasBonuses = biomes?.GetAvailableBiomes().Any(biome => !biome.IsCompleted) == true;

        Log.Info($"{Step} === ДЕБАГ СОЗДАНИЯ БИОМОВ ===");
        Log.Info($"{Step} Всего локаций: {lands.LandsCount}");
        Log.Info($"{Step} Завершено локаций: {completed}");
        Log.Info($"{Step} Есть доступные биомы для прогресса: {hasEarned}");
        Log.Info($"{Step} Есть доступные бонусы: {hasBonuses}");
        Log.Info(hasEarned && hasBonuses ? $"{Step} ✅ СОЗДАЕМ БИОМ! Оба условия выполнены" : $"{Step} ❌ БИОМ НЕ СОЗДАЕТСЯ!");
        if (!hasEarned) Log.Info($"{Step} ❌ Причина: нет доступных биомов для прогресса {completed}");
        if (!hasBonuses) Log.Info($"{Step} ❌ Причина: нет доступных бонусов");

        var template = hasEarned && hasBonuses ? BiomsRootElement : null;
        foreach (var old in OffersContent.Children.ToArray())
        {
            if (template is null) Log.Info($"{Step} Удаляем существующий BiomRoot - биомы недоступны");
            Objects.Destroy(old);
        }
        if (template is not null) Objects.Create<BiomRoot>(template, OffersContent).InitializeBioms();
        OffersTitle.Active = template is not null;
        Log.Info($"{Step} === КОНЕЦ ДЕБАГА ===");
    }
}
