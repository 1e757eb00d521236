namespace Screens;

/// <summary>
/// One kind of chest in the shop: opened for keys while there are any, otherwise for gems, or, the free one, for an
/// advertisement after a wait. <see cref="ChestLootPopup"/> takes the payment. The five stand side by side as upright cards
/// in a wide window, and as rows in a tall one.
/// </summary>
public sealed class ChestUICell : Script
{
    const float ButtonWidth = 340, TallButtonWidth = 240, ButtonHeight = 128, Gap = 18;

    /// <summary>The size of the plainest chest.</summary>
    const float SmallestPicture = 310;

    /// <summary>How much each better chest adds.</summary>
    const float PictureGrowth = 22;

    /// <summary>The scale of the picture in a tall window.</summary>
    const float TallScale = 0.56f;

    static readonly Vector2 WideCell = new(409, 1090), TallCell = new(1032, 240);

    static readonly Look[] Looks =
    [
        new(ChestType.Wood, RarityType.Common, new(0x8A7A8E, 0x4C4468)),
        new(ChestType.Bronze, RarityType.Uncommon, new(0xB8704E, 0x5E3040)),
        new(ChestType.Silver, RarityType.Rare, new(0x7E96CC, 0x3C4C88)),
        new(ChestType.Gold, RarityType.Epic, new(0xA46AF0, 0x50309E)),
        new(ChestType.Legendary, RarityType.Legendary, new(0xD09A34, 0x7C4A28)),
    ];

    static readonly AdErrand Advertisement = new(nameof(ShopPopup), "OpenChest", AdOrder.RewardedFirst);

    static readonly TimeSpan UsualWait = TimeSpan.FromMinutes(30), TimedNoAdsWait = TimeSpan.FromHours(3),
        UnlimitedNoAdsWait = TimeSpan.FromHours(6);

    internal PriceButton FirstButton = null!, SecondButton = null!, AdButton = null!;

    /// <summary>Shown while many chests cost less than as many single ones; and while a chest opens without gems.</summary>
    SceneObject discountMark = null!, readyMark = null!;

    /// <summary>On the chest: how many keys the player has.</summary>
    SceneObject keysMark = null!;

    Label keysText = null!;

    ChestPayment payment;
    int manyCount;

    public static bool IsFreeChestReady => FreeChestWait <= TimeSpan.Zero;

    public ChestType ChestType { get; private set; }

    /// <summary>True for the free chest.</summary>
    public bool IsWatchingAd { get; private set; }

    static ShopModelController Shop => OffersManager.Shop;
    static TimeSpan FreeChestWait => Shop.FreeChestResetTime - Clock.Utc;

    /// <summary>Nothing is paid or watched while the shop leaves, or while another opening is on its way.</summary>
    bool TakesPresses => Object.InParents<GUIPopup>() is not { IsHidden: true } && !AdErrand.IsRunning
        && !GUIManager.IsPopupOpen(PopupType.ChestLootPopup);

    /// <summary>All five, from the plainest up.</summary>
    public static SceneObject BuildShelf() => Ui.Grid(1, default, Gap, Looks.Select(Build)).Named("Chests")
        .With(new Stocking()).InColumns(tall: (1, TallCell), wide: (Looks.Length, WideCell));

    public void Initialize(bool isWatchingAd, ChestType chestType)
    {
        IsWatchingAd = isWatchingAd;
        ChestType = chestType;
        Refresh();
    }

    protected override void OnActivated() => Refresh();

    internal void Refresh()
    {
        int keys = ChestKeys.Of(ChestType);
        payment = keys > 0 ? ChestPayment.Keys : IsWatchingAd ? ChestPayment.Free : ChestPayment.Gems;
        manyCount = ChestOpening.ManyOf(ChestType);

        keysMark.Active = keys > 0;
        keysText.SetNumber(keys);
        AdButton.Object.Active = payment == ChestPayment.Free;
        FirstButton.Object.Active = payment != ChestPayment.Free;
        SecondButton.Object.Active = payment != ChestPayment.Free && manyCount > 1;
        discountMark.Active = payment == ChestPayment.Gems;
        readyMark.Active = keys > 0 || (IsWatchingAd && IsFreeChestReady);
        FirstButton.ShowChestPrice(ChestType, 1);
        SecondButton.ShowChestPrice(ChestType, manyCount);
        if (IsWatchingAd) ShowFreeChest();
    }

    internal void OnADSilverButtonClicked()
    {
        if (TakesPresses && IsFreeChestReady) Advertisement.Run(this, OpenChestCallback);
    }

    static SceneObject Build(Look look, int rank)
    {
        const float InfoSize = 72, RarityHeight = 52, TotalSize = 128;
        var cell = new ChestUICell
        {
            ChestType = look.Chest,
            IsWatchingAd = look.Chest == ChestType.Wood,
        };
        var name = Ui.Text(look.Chest.GetTerm(), Theme.ButtonText).Placed(
            tall: new(new(-30, 68), new(460, 60), Alignment.Left),
            wide: new(new(0, 440), new(370, 130), Alignment.Centre));
        var term = Ui.Text(look.Rarity.GetTerm(), Theme.SmallText + 2);
        var rarity = Ui.Plaque(RarityHeight, term, CardUI.SwatchOf(look.Rarity).Bottom).Placed(
            tall: new(new(356, 68), new(270, RarityHeight)),
            wide: new(new(-40, 345), new(264, RarityHeight)));
        var picture = cell.Picture(look, rank).Placed(
            tall: new(new(-375, 4), new(WideCell.X), Scale: TallScale),
            wide: new(new(0, 112), new(WideCell.X), Scale: 1));
        var info = Ui.IconButton("icons/info", Theme.Night, InfoSize).Named("Info")
            .Calls<ChestUICell>(it => it.OnInfoButtonPressed()).Placed(
            tall: new(new(-476, 80), new(InfoSize, InfoSize + Theme.Lift)),
            wide: new(new(138, 342), new(InfoSize, InfoSize + Theme.Lift)));
        var totals = ChestDescription.Totals(look.Chest, TotalSize).Placed(
            tall: new(new(-152, -42), new(2 * TotalSize + Gap, TotalSize), Scale: 0.82f),
            wide: new(new(0, -142), new(2 * TotalSize + Gap, TotalSize), Scale: 1));
        var buttons = cell.Buttons().ByShape((it, wide) =>
        {
            it.Require<Grid>().Columns = wide ? 1 : 2;
            it.Require<Grid>().CellSize = new(wide ? ButtonWidth : TallButtonWidth, ButtonHeight);
            it.Anchored(wide ? Alignment.Bottom : Alignment.BottomRight, wide ? 0 : -Theme.Margin, wide ? Theme.Margin : Theme.Gap);
        });
        return Ui.Panel(look.Card).Named($"{look.Chest}").Holding(picture, name, rarity, info, totals, buttons).With(cell);
    }

    void ShowFreeChest()
    {
        if (IsFreeChestReady) AdButton.ShowAd();
        else AdButton.ShowWait(() => FreeChestWait, then: Refresh, Texts.Translate("shop.chest.wait"));
    }

    void OnFirstButtonClicked() => Open(1, FirstButton);
    void OnSecondButtonClicked() => Open(manyCount, SecondButton);

    void Open(int count, PriceButton button)
    {
        bool isBought = payment == ChestPayment.Gems;
        if (TakesPresses && payment != ChestPayment.Free)
            ChestLootPopup.Open(ChestType, count, payment, onLeft: () => KeepFocus(button, isBought));
    }

    // Whoever has left the shop by now finds a key in place of the opening.
    void OpenChestCallback()
    {
        if (!IsFreeChestReady) return;
        var ads = AdErrand.Ads;
        var wait = ads.GetAdData().HasUnlimitedNoAds ? UnlimitedNoAdsWait : ads.HasAds() ? UsualWait : TimedNoAdsWait;
        Shop.FreeChestResetTime = Clock.Utc + wait;
        bool isShown = IsRunning && ChestLootPopup.Open(ChestType, 1, ChestPayment.Free, onLeft: () => KeepFocus(AdButton));
        if (!isShown) Prizes.Give(new Prize.Keys(ChestType));
        if (IsRunning) Refresh();
    }

    /// <summary>
    /// Also after a click, the keys go on where the player was, or with the next chest that opens without gems.
    /// </summary>
    /// <param name="isBought">For gems. Then no plainer chest is what the player is after.</param>
    void KeepFocus(PriceButton pressed, bool isBought = false)
    {
        if (!IsRunning) return;
        var cells = Object.Parent!.Children.Select(cell => cell.Require<ChestUICell>()).ToList();
        var buttons = cells.Skip(Object.ChildIndex).Concat(isBought ? [] : cells)
            .SelectMany(cell => new[] { cell.FirstButton, cell.AdButton }).Prepend(pressed);
        Focus.PassTo((buttons.FirstOrDefault(button => button.Button is { Reacts: true, IsOnlyByChoice: false }) ?? pressed).Button);
    }

    void OnInfoButtonPressed() => ChestDescriptionPopup.ShowContents(ChestType);

    SceneObject Picture(Look look, int rank)
    {
        string name = $"{look.Chest}".ToLowerInvariant();
        readyMark = Ui.Box("Ready").Stretched().Holding(
            Ui.Image(Lights.Rays).Tinted(Colour.White.WithAlpha(0.9f)).Stretched(-Theme.Gap),
            Ui.Box().Holding(Ui.Badge().Pinned(Alignment.Centre).With(new Beckon())).ByShape((it, wide) =>
                it.Pinned(Alignment.TopRight, wide ? -48 : -96, wide ? -80 : -40).Scaled(wide ? 1 : 1 / TallScale)));
        var picture = Ui.Box("Picture").Holding(
            Ui.Image(Lights.Glow).Tinted(look.Card.Light).Stretched(-Theme.Gap),
            readyMark,
            Stocking.Ware($"chests/{name}/closed", SmallestPicture + rank * PictureGrowth).Pinned(Alignment.Centre),
            Ui.Box().Holding(OpenMoreButtons.Purse(out keysText, out var keyIcon).As(out keysMark))
                .ByShape((it, wide) => it.Pinned(Alignment.Bottom, y: wide ? 58 : 60).Scaled(wide ? 1 : 0.9f / TallScale)));
        keyIcon.Sprite = look.Chest.GetKey();
        return picture;
    }

    SceneObject Buttons()
    {
        discountMark = Ui.Box().Scaled(0.7f).Pinned(Alignment.BottomRight, -42, -2).Holding(Ui.Badge("−10%").Pinned(Alignment.Centre));
        return Ui.Grid(1, new(ButtonWidth, ButtonHeight), Theme.Gap,
            Button("Watch", it => it.OnADSilverButtonClicked()).As(out AdButton),
            Button("One", it => it.OnFirstButtonClicked()).As(out FirstButton),
            Button("Many", it => it.OnSecondButtonClicked()).As(out SecondButton).Holding(discountMark));

        static SceneObject Button(string name, Action<ChestUICell> press) =>
            Ui.PriceButton(ButtonWidth, ButtonHeight).Named(name).Calls(press);
    }

    sealed record Look(ChestType Chest, RarityType Rarity, Swatch Card);
}
