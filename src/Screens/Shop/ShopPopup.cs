using static Game.ServiceLocator;

namespace Screens;

/// <summary>
/// The shop: its tabs, its light, and the marks that call to a tab. Whatever stands on a tab pays through the
/// <see cref="Till"/> by itself, and the counters follow the balance, so the shop keeps no money of its own.
/// </summary>
public sealed partial class ShopPopup : GUIPopup
{
    /// <summary>Real seconds between two looks at what the tabs have to give.</summary>
    const float AlarmBeat = 0.25f;

    internal Tabs Tabs = null!;

    /// <summary>From the plainest chest up. They refresh themselves whenever their tab is chosen.</summary>
    internal ChestUICell[] ChestCells = [];

    /// <summary>Lies over the shop while its light is low.</summary>
    internal SceneObject Shade = null!;

    float nextAlarmsAt;

    /// <summary>A key, or something that is free for every player, waits on one of its tabs.</summary>
    internal static bool HasGift => ChestKeys.HasAny || GemShelf.HasPackToTake || PiggyBank.ReadyCount > 0 || HasFreeOffer;

    public static SceneObject Build()
    {
        var shop = new ShopPopup();
        var tabs = Ui.Tabbed(
            new TabPage("shop.tab.offers", "icons/gift", shop.OffersTab(), FreeMark.Build()),
            new TabPage("shop.tab.daily", "icons/card", ShopSection.Build([DailyOffersUIElement.Build], []), FreeMark.Build()),
            new TabPage("shop.tab.chests", "chests/gold", shop.ChestsTab(), Ui.Indicator()),
            new TabPage("shop.tab.currencies", "icons/gems", shop.CurrenciesTab(), FreeMark.Build()),
            new TabPage("shop.tab.savings", "icons/piggy", ShopSection.Build([PiggyButtonElement.BuildInShop], []), FreeMark.Build()))
            .As(out shop.Tabs);
        shop.Tabs.First = (int)ShopTab.Chests;
        shop.Shade = Ui.Image(Sprite.White).Named("Shade").Tinted(Theme.Dimmer.WithAlpha(0.4f)).Stretched().Inactive();
        var page = Ui.Page(PopupType.ShopPopup, "tab.shop", tabs, shop, Theme.Blue, [Currency.Energy, Currency.Coins, Currency.Gems]);
        shop.BlockImage = Ui.TouchCover();
        page.Find("Page")!.Holding(shop.Shade, shop.BlockImage);
        page.Find("Header")!.Find("Panel")!.Stretched(0, 0, 0, -Theme.Gap).Require<Image>().Sprite = Awning.Sprite;
        return page.Having(out shop.Wallet);
    }

    protected override void OnCreated() => GemPacks.Initialize(OnButtonGemPackPressed);

    protected override void OnActivated()
    {
        base.OnActivated();
        ListenToOffers();
        Listen(ChestKeys.Changed, OnKeysChanged);
        OffersManager.ShopAlarm = false;
        CreateOffers();
        ShowNoAdsButton();
        RobotsPopupIncreaseLight();
        Listen(Tabs.Changed, (int _) => LeadKeys());
    }

    protected override void OnFrame(float dt)
    {
        // After a click, the ring that comes with the key would go to a gift, and pull the list away from what was clicked.
        if (Input.WasPressed(Key.Escape) && Focus.Current is null) Focus.PassTo(Tabs.Looks[Tabs.Selected].Require<Button>());

        if (Clock.RealNow < nextAlarmsAt) return;
        nextAlarmsAt = Clock.RealNow + AlarmBeat;
        bool hasAds = AdErrand.Ads.HasAds(), hasSpots = CoinsForAds.Views.IsReady || GemsForAds.Views.IsReady;
        SetAlarm(ShopTab.Chests, ChestKeys.HasAny || ChestUICell.IsFreeChestReady);
        SetFree(ShopTab.Offers, HasFreeOffer);
        bool hasPick = GetManager<DailyOffersManager>().HasAdOfferToTake;
        if (hasAds) SetAlarm(ShopTab.Daily, hasPick);
        else SetFree(ShopTab.Daily, hasPick);
        SetFree(ShopTab.Savings, PiggyBank.ReadyCount > 0);
        if (GemShelf.HasPackToTake || !hasAds) SetFree(ShopTab.Currencies, GemShelf.HasPackToTake || hasSpots);
        else SetAlarm(ShopTab.Currencies, hasSpots);
        LeadKeys();
    }

    /// <summary>An index beyond the tabs does nothing.</summary>
    internal void SwitchRoot(int index) => Tabs.Selected = index;

    /// <summary>
    /// They begin on what the open tab gives for nothing or for a key; else on a spot of Robot TV, which no press starts before the ring
    /// was seen there; and where all has a price, on the tab.
    /// </summary>
    void LeadKeys()
    {
        var buttons = Tabs.Pages[Tabs.Selected].AllInChildren<PriceButton>();
        var gift = buttons.Find(static button => button is { IsFree: true, Button.IsOnlyByChoice: false });
        var scope = Require<FocusScope>();
        var spot = gift is null ? buttons.Find(static button => button.AsksForAd) : null;
        scope.First = (gift ?? spot)?.Button ?? Tabs.Looks[Tabs.Selected].Require<Button>();
        scope.IsOpenChoice = spot is not null;
    }

    void SetFree(ShopTab tab, bool isFree)
    {
        Tabs.IndicatorOf((int)tab).ShowFree(isFree);
        Tabs.SetGift((int)tab, isFree);
    }

    /// <summary>Lights or puts out the mark on a tab that has no gift.</summary>
    void SetAlarm(ShopTab tab, bool isLit)
    {
        Tabs.IndicatorOf((int)tab).SetText(isLit);
        Tabs.SetGift((int)tab, waits: false);
    }

    void OnNavigationButtonPressed(int index) => SwitchRoot(index);

    void RobotsPopupIncreaseLight() => Shade.Active = false;
    void RobotsPopupDecreaseLight() => Shade.Active = true;

    void OnKeysChanged(ChestType chest)
    {
        if (Tabs.Selected == (int)ShopTab.Chests) ForceUpdateChests();
    }

    void ForceUpdateChests()
    {
        foreach (var cell in ChestCells) cell.Initialize(cell.IsWatchingAd, cell.ChestType);
    }

    SceneObject ChestsTab()
    {
        var shelf = ChestUICell.BuildShelf();
        ChestCells = [.. shelf.Children.Select(cell => cell.Require<ChestUICell>())];
        var (cards, gear) = (Use("icons/card", "shop.chests.cards"), Use("icons/gear", "shop.chests.gear"));
        return ShopSection.Build([], [ShopSection.Heading("shop.chests", cards, gear), shelf]);

        static SceneObject Use(AssetRef<Sprite> icon, string term) =>
            Ui.Row(gap: Theme.Lift, Ui.Icon(icon, 60), Ui.Text(term, Theme.BodyText));
    }
}
