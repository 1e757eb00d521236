namespace Screens;

/// <summary>The shop's five chests: upright cards side by side in a wide window, rows in a tall one.</summary>
static class ChestShelf
{
    const float ButtonWidth = 340, ButtonHeight = 128, Gap = 18;

    /// <summary>The picture of the plainest chest, and how much each better one adds.</summary>
    const float SmallestPicture = 310, PictureGrowth = 22;

    /// <summary>The scale of the picture in a tall window.</summary>
    const float TallScale = 0.56f;

    static readonly Vector2 WideCell = new(409, 1090), TallCell = new(1032, 240);

    static readonly Look[] Looks =
    [
        new(ChestType.Wood, RarityType.Common, "keys/blue", new(0x7F8FC0, 0x454F82)),
        new(ChestType.Bronze, RarityType.Uncommon, "keys/green", new(0x58B868, 0x24604E)),
        new(ChestType.Silver, RarityType.Rare, "keys/dark-blue", new(0x4AA4F0, 0x28439A)),
        new(ChestType.Gold, RarityType.Epic, "keys/pink", new(0xB070F0, 0x55309E)),
        new(ChestType.Legendary, RarityType.Legendary, "keys/orange", new(0xFFB640, 0xB4482A)),
    ];

    sealed record Look(ChestType Chest, RarityType Rarity, AssetRef<Sprite> Key, Swatch Card);

    public static SceneObject Build() => Ui.Grid(1, default, Gap, Looks.Select(Cell)).Named("Chests")
        .With(new Stocking()).InColumns(tall: (1, TallCell), wide: (Looks.Length, WideCell));

    static SceneObject Cell(Look look, int rank)
    {
        const float InfoSize = 72;
        var cell = new ChestUICell
        {
            ChestType = look.Chest,
            IsWatchingAd = look.Chest == ChestType.Wood,
            KeySprite = Assets.Load(look.Key),
        };
        var name = Ui.Text(look.Chest.GetTerm(), Theme.ButtonText).Placed(
            tall: new(new(-30, 68), new(460, 60), Alignment.Left),
            wide: new(new(0, 440), new(370, 130), Alignment.Centre));
        var rarity = Ui.Text(look.Rarity.GetTerm(), Theme.BodyText).Tinted(Theme.Pale).Placed(
            tall: new(new(346, 68), new(270, 48), Alignment.Right),
            wide: new(new(0, 345), new(370, 48), Alignment.Centre));
        var picture = Picture(look, rank, cell).Placed(
            tall: new(new(-375, 4), new(WideCell.X), Scale: TallScale),
            wide: new(new(0, 100), new(WideCell.X), Scale: 1));
        var info = Ui.IconButton("icons/info", Theme.Night, InfoSize).Named("Info")
            .Calls<ChestUICell>(it => it.OnInfoButtonPressed()).Placed(
            tall: new(new(-476, 80), new(InfoSize, InfoSize + Theme.Lift)),
            wide: new(new(0, -150), new(InfoSize, InfoSize + Theme.Lift)));
        var buttons = Buttons(cell).ByShape((it, wide) =>
        {
            it.Require<Grid>().Columns = wide ? 1 : 2;
            it.Anchored(wide ? Alignment.Bottom : Alignment.BottomRight, wide ? 0 : -Theme.Margin, wide ? Theme.Margin : Theme.Gap);
        });
        return Ui.Panel(look.Card).Named($"{look.Chest}").Holding(picture, name, rarity, info, buttons).With(cell);
    }

    static SceneObject Picture(Look look, int rank, ChestUICell cell)
    {
        string name = $"{look.Chest}".ToLowerInvariant();
        cell.ReadyMark = Ui.Box("Ready").Stretched().Holding(
            Ui.Image(Lights.Rays).Tinted(Colour.White.WithAlpha(0.9f)).Stretched(-Theme.Gap),
            Ui.Box().Holding(Ui.Badge().Pinned(Alignment.Centre).With(new Beckon())).ByShape((it, wide) =>
                it.Pinned(Alignment.TopRight, wide ? -48 : -96, -Theme.Margin).Scaled(wide ? 1 : 1 / TallScale)));
        return Ui.Box("Picture").Holding(
            Ui.Image(Lights.Glow).Tinted(look.Card.Light).Stretched(-Theme.Gap),
            cell.ReadyMark,
            Stocking.Ware($"chests/{name}/closed", SmallestPicture + rank * PictureGrowth).Pinned(Alignment.Centre));
    }

    static SceneObject Buttons(ChestUICell cell)
    {
        cell.DiscountMark = Ui.Badge("-10%").Pinned(Alignment.TopRight, -Theme.Gap, -Theme.Lift);
        cell.FreeNote = Ui.Box().Holding(Ui.Title(PriceButton.FreeTerm, Theme.ButtonText).Stretched());
        return Ui.Grid(1, new(ButtonWidth, ButtonHeight), Theme.Gap,
            cell.FreeNote,
            Button("Watch", it => it.OnADSilverButtonClicked()).As(out cell.AdButton),
            Button("One", it => it.OnFirstButtonClicked()).As(out cell.FirstButton),
            Button("Many", it => it.OnSecondButtonClicked()).As(out cell.SecondButton).Holding(cell.DiscountMark));

        static SceneObject Button(string name, Action<ChestUICell> press) =>
            Ui.PriceButton(ButtonWidth, ButtonHeight).Named(name).Calls(press);
    }
}
