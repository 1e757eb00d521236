/*
 * Builds the shop page and hands its parts to a ShopPopup script. Build creates the script first,
 * because Offers, Chests and Currencies store their shelves, cells and headings in it while they
 * make their tabs. Each tab is a Section: a scrolling list with standing objects placed at once
 * and templates left to its ShopSection. The shade, touch cover and wallet are connected last,
 * when the page around the tabs exists.
 */
namespace Screens;

/// <summary>The shop's frame: five tabs, each a list of the <see cref="ShopBlocks"/>.</summary>
static class ShopDialog
{
    public static SceneObject Build()
    {
        var script = new ShopPopup { BiomsRootElement = ShopBlocks.Biomes, NoAdsOfferButtonElement = ShopBlocks.NoAdsCard };
        // The pages must keep the order of ShopTab, whose values are cast to indices.
        // ShopTab.Chests is 2, so the chests must be the third page.
        var tabs = Ui.Tabbed(
            new TabPage("shop.tab.offers", "icons/gift", Offers(script)),
            new TabPage("shop.tab.daily", "icons/card", Section(ShopBlocks.Daily)),
            new TabPage("shop.tab.chests", "chests/gold", Chests(script)),
            new TabPage("shop.tab.currencies", "icons/gems", Currencies(script)),
            new TabPage("shop.tab.savings", "icons/piggy", Section(ShopBlocks.Savings))).As(out script.Tabs);
        script.Tabs.First = (int)ShopTab.Chests;
        script.Shade = Ui.Image(Sprite.White).Named("Shade").Tinted(Theme.Dimmer.WithAlpha(0.4f)).Stretched().Inactive();
        var page = Ui.Page(PopupType.ShopPopup, "tab.shop", tabs, script, Theme.Blue, [Currency.Energy, Currency.Coins, Currency.Gems]);
        script.BlockImage = Ui.TouchCover();
        // The page is searched by name here and below. Renaming "Page", "Header" or "Panel" where
        // Ui.Page makes them would break the building of the shop at these lines.
        page.Find("Page")!.Holding(script.Shade, script.BlockImage);
        page.Find("Header")!.Find("Panel")!.Stretched(0, 0, 0, -Theme.Gap).Require<Image>().Sprite = Awning.Sprite;
        // The wallet is looked up in the finished page, so this comes after Ui.Page.
        return page.Having(out script.Wallet);
    }

    /// <summary>The title of a block, between two rules.</summary>
    /// <param name="beside">Stands right of the title: a countdown, a hint.</param>
    public static SceneObject Heading(string term, params SceneObject[] beside)
    {
        const float Height = 72;
        return Ui.Row([Rule(), Ui.Title(term, Theme.ButtonText), .. beside, Rule()]).Named("Heading").High(Height).Filling();

        // A rule has no width of its own and is flexible, so the two share whatever room the title
        // and its neighbours leave.
        static SceneObject Rule() =>
            Ui.Image(Plates.Rounded(Theme.Border / 2)).Tinted(Theme.Slate.Top).Sized(0, Theme.Border).Flexible();
    }

    /// <summary>Holds offer cards: two abreast in a wide window.</summary>
    public static SceneObject CardGrid(string name) => Ui.Grid(1, ShopBlocks.OfferCard, Theme.Gap).Named(name)
        .ByShape((it, wide) => (it.Require<Grid>().Columns, it.Require<Grid>().CentresLastRow) = (wide ? 2 : 1, true));

    static SceneObject Chests(ShopPopup script)
    {
        var shelf = ChestShelf.Build();
        // Each child of the shelf must carry a ChestUICell, and the cells keep the order of the
        // shelf.
        script.ChestCells = [.. shelf.Children.Select(cell => cell.Require<ChestUICell>())];
        return Section([], Heading("shop.chests"), shelf);
    }

    static SceneObject Currencies(ShopPopup script)
    {
        var sizes = new CurrencyShelves.CardSizes(Tall: new(328, 490), Wide: new(333, 486));
        var gems = CurrencyShelves.Gems<ShopPopup>(ShopPopup.GemsForAds, sizes,
            shop => shop.OnWatchAdGemsButtonClicked(), out script.GemsAd);
        // The shelf counts packs from 0 and the handler from 1, so pack 0 is passed on as 1.
        var coins = CurrencyShelves.Coins<ShopPopup>(ShopPopup.CoinsForAds, sizes,
            (shop, pack) => shop.OnButtonCoinsPackPressed(pack + 1), shop => shop.OnWatchAdCoinsButtonClicked(), out script.CoinsAd);
        // The coin shelf is stored twice: as CoinPacks for buying, and as CoinSection, the group
        // whose touches can be turned off.
        return Section([],
            Heading("shop.gems"), gems.As(out script.GemPacks),
            Heading("shop.coins"), coins.As(out script.CoinPacks).As(out script.CoinSection));
    }

    static SceneObject Offers(ShopPopup script)
    {
        script.OfferCards = CardGrid("OfferCards");
        // Hidden at first, because it titles the biomes in OffersContent, which starts empty.
        script.OffersTitle = Heading("shop.biomes").Inactive();
        script.OffersContent = Ui.Column().Named("OffersContent");
        script.OffersContent.Require<Column>().Stretch = true;
        var section = Section(ShopBlocks.OfferCards,
            BundleCards.Shelf(), Heading("shop.offers.standing"), script.OfferCards, script.OffersTitle, script.OffersContent);
        // Section has pointed BlockRoot at the rows of the list. Setting it afterwards sends the
        // offer cards into the grid instead; without this they would become rows of the list.
        section.Require<ShopSection>().BlockRoot = script.OfferCards;
        return section;
    }

    static SceneObject Section(Template[] blocks, params SceneObject[] standing)
    {
        var section = new ShopSection { Blocks = blocks };
        var list = Ui.List(Theme.Gap, standing).Stretched().As(out section.Scroll);
        // The first child of the list is the object that holds its rows. Blocks go there unless
        // the caller redirects them.
        section.BlockRoot = list.Children[0].Padded(new Padding(0, 0, Theme.Gap / 2, Theme.Gap / 2));
        section.EmptyNote = Ui.Column(Ui.Icon("icons/shop", 280), Ui.Paragraph("shop.empty", Theme.LabelText).Wide(800))
            .Pinned(Alignment.Centre).Inactive();
        // The note is held beside the list, not inside it, so it does not scroll or add to the
        // height of the content.
        return Ui.Box("Section").Holding(list, section.EmptyNote).With(section);
    }
}
