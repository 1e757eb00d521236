/*
 * Builds the bundles' scenes from one table of looks. Register adds two templates for each look to
 * the catalogue, a card and a page, and both draw the same still life at a scale of their own.
 * Shelf and Fullscreen build the places around them: a grid under its heading, and an overlay with
 * an empty root. In each builder the script is created before the layout, because calls such as
 * As(out ...) fill its fields while the layout is put together.
 */
namespace Screens;

/// <summary>The bundles: each has its colours and a still life of what it holds, as a card in the shop and as a whole page.</summary>
static class BundleCards
{
    /// <summary>The side of the square for which the still lifes are arranged.</summary>
    const float ArtSize = 400;

    /// <summary>
    /// The name goes into the template paths and the text key: "beginner" gives
    /// bundles/beginner/card, bundles/beginner/page and offer.beginner.about. To rename a look,
    /// change whatever uses these as well.
    /// </summary>
    static readonly Look[] Looks =
    [
        new("beginner", new(0x62C45C, 0x1F7050), Middle: "robots/rocky", Left: "heaps/coins-3", Right: "heaps/gems-2"),
        new("explorer", new(0x4AA8F0, 0x2B4FB0), Middle: "chests/bronze/closed", Left: "icons/map", Right: "heaps/coins-1"),
        new("veteran", new(0xE0685A, 0x862C4C), Middle: "chests/silver/closed", Left: "icons/card", Right: "heaps/gems-1"),
        new("legend", new(0xA468E8, 0x4C2C9C), Middle: "chests/gold/closed", Left: "heaps/coins-2", Right: "heaps/gems-2"),
    ];

    public static void Register(Catalogue catalogue)
    {
        foreach (var look in Looks)
        {
            // The lambda keeps the look of its own turn, as foreach has a new variable for each
            // one.
            catalogue.AddTemplate($"bundles/{look.Name}/card", () => Card(look));
            catalogue.AddTemplate($"bundles/{look.Name}/page", () => Page(look));
        }
    }

    /// <summary>The shop's block of the bundles that are left, under its heading.</summary>
    public static SceneObject Shelf()
    {
        // The script holds the same heading and grid that go into the column below, so what it
        // does to them shows on the screen.
        var script = new ShopOffersController
        {
            SpecialOffersTextObject = ShopSection.Heading("bundles.heading"),
            SpecialOffersSpawnRoot = OfferCard.Grid("Bundles"),
        };
        return Ui.Column(script.SpecialOffersTextObject, script.SpecialOffersSpawnRoot).Named("BundleShelf").With(script);
    }

    public static SceneObject Fullscreen()
    {
        var script = new FullscreenSpecialOfferPopup { OfferRoot = Ui.Box("OfferRoot").Stretched() };
        return Ui.Overlay(PopupType.FullscreenSpecialOfferPopup, script.OfferRoot, script).With(new PopupZoom());
    }

    static SceneObject Card(Look look)
    {
        const float TileSize = 164;
        // The tile is handed over as a template, since the number of rewards is not known when the
        // card is laid out.
        var offer = new SpecialOffer { RewardViewPrefab = new(() => Ui.PrizeTile(TileSize, Theme.Night)) };
        var rewards = Ui.Row(gap: Theme.Gap * 0.75f).As(out offer.RewardsRoot);
        // Arguments run before the calls that follow them, so the title, the rewards and the
        // button are set by the time With attaches the script.
        return OfferCard.Build(look.Swatch, StillLife(look, 1),
                Ui.Label().As(out offer.TitleText), $"offer.{look.Name}.about", rewards,
                OfferCard.PriceButton().Named($"Take.{look.Name}").Sounding("sounds/reward").As(out offer.BuyButton))
            .Named($"Bundle.{look.Name}").With(offer);
    }

    static SceneObject Page(Look look)
    {
        const float TileSize = 260, ArtScale = 2.2f, CloseSize = 104;
        var offer = new SpecialOffer { RewardViewPrefab = new(() => Ui.PrizeTile(TileSize, Theme.Night)) };
        var page = new ClosableSpecialOffer { Offer = offer };
        var art = Ui.Box("Art").Holding(
            Ui.Image(Lights.Rays).Tinted(look.Swatch.Light.WithAlpha(0.8f)).Sized(1500), StillLife(look, ArtScale));
        var words = Ui.Column(gap: Theme.Margin,
            Ui.Label(size: Theme.HeadlineText).Tinted(Theme.Gold).Filling().High(132).As(out offer.TitleText),
            Ui.Text($"offer.{look.Name}.about", Theme.LabelText).Filling().High(64),
            Ui.Row().Padded(Theme.Gap).Backed(Plates.Well()).As(out offer.RewardsRoot),
            Ui.PriceButton(560, 168).Named("Take").Sounding("sounds/reward").As(out offer.BuyButton)
                .With(new Beckon { FirstBeat = 0.05f, SecondBeat = 0.03f }));
        // A wide window has the art 580 left of the centre and the words 560 right of it; a tall
        // one has the art 400 above and the words 470 below.
        return Ui.Box("Bundle").Stretched().Backed(Plates.Wash(look.Swatch)).Holding(
                art.ByShape((it, wide) => it.Pinned(Alignment.Centre, wide ? -580 : 0, wide ? 0 : 400)),
                words.Wide(1000).ByShape((it, wide) => it.Pinned(Alignment.Centre, wide ? 560 : 0, wide ? 0 : -470)),
                Ui.IconButton("icons/close", Theme.Red, CloseSize).Named(Ui.Close).As(out page.CloseButton)
                    .Anchored(Alignment.TopRight, -Theme.Gap, -Theme.Gap))
            .With(offer).With(page).With(new Stocking());
    }

    /// <summary>
    /// Sizes and offsets all grow with the scale, so the arrangement stays the same. At 2.2 the
    /// square is 880 wide, the middle piece 770 and the side pieces about 387.
    /// </summary>
    static SceneObject StillLife(Look look, float scale) => Ui.Box("StillLife").Sized(ArtSize * scale).Holding(
        Stocking.Ware(look.Middle, 350 * scale).Pinned(Alignment.Centre, 0, 44 * scale),
        Stocking.Ware(look.Left, 176 * scale).Pinned(Alignment.Centre, -108 * scale, -116 * scale),
        Stocking.Ware(look.Right, 176 * scale).Pinned(Alignment.Centre, 108 * scale, -116 * scale));

    sealed record Look(string Name, Swatch Swatch, AssetRef<Sprite> Middle, AssetRef<Sprite> Left, AssetRef<Sprite> Right);
}
