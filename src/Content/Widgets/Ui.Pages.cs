using Game;

namespace Content;

/// <summary>One tab of <see cref="Ui.Tabbed"/>, and what it shows.</summary>
/// <param name="Mark">In place of the quiet one.</param>
public sealed record TabPage(string Term, AssetRef<Sprite> Icon, SceneObject Content, SceneObject? Mark = null);

// Popups that take the whole window, and their tabs.
public static partial class Ui
{
    /// <summary>
    /// A popup that fills the window: a title, counters and a cross, and under them the content, stretched over all that is left.
    /// That is at least 2480 x 1220 in a wide window and 1032 x 1620 in a tall one.
    /// </summary>
    /// <param name="counters">Coins and gems unless told.</param>
    public static SceneObject Page(PopupType type, string titleTerm, SceneObject content, GUIPopup script,
        Swatch? ribbon = null, Currency[]? counters = null)
    {
        const float WideHeader = 156, TallHeader = 252, RibbonWidth = 800, RibbonHeight = 132, RibbonTails = 96, CloseSize = 104;
        var title = Image(Plates.Ribbon(ribbon ?? Theme.Blue)).Named("Title").Sized(RibbonWidth, RibbonHeight)
            .Holding(Text(titleTerm, 60).Stretched(RibbonTails, RibbonTails, Theme.Lift, Theme.Margin - Theme.Border))
            .ByShape((it, wide) => it.Anchored(wide ? Alignment.TopLeft : Alignment.Top, wide ? Theme.Margin : -Theme.Margin, -Theme.Gap));
        var wallet = Wallet(counters ?? [Currency.Coins, Currency.Gems]).ByShape(
            tall => tall.Anchored(Alignment.Bottom, y: Theme.Gap * 0.75f),
            wide => wide.Anchored(Alignment.Right, x: -CloseSize - 2 * Theme.Margin));
        var cross = IconButton("icons/close", Theme.Red, CloseSize).Named(Close).Anchored(Alignment.TopRight, -Theme.Gap, -Theme.Gap);
        var header = Box("Header")
            .Holding(Panel(Theme.Slate).Stretched(-2 * Theme.Radius, -2 * Theme.Radius, -2 * Theme.Radius, -Theme.Lift))
            .Holding(title, wallet, cross)
            .ByShape((it, wide) => it.Across(Alignment.Top, wide ? WideHeader : TallHeader));
        var body = Box("Body").Holding(content.Stretched()).ByShape(
            tall => tall.Stretched(Theme.Gap, Theme.Gap, TallHeader + Theme.Gap, Theme.Gap),
            wide => wide.Stretched(Theme.Margin, Theme.Margin, WideHeader + Theme.Margin, Theme.Gap));

        var page = Overlay(type, Box("Page").Stretched().Holding(body, header), script).With(new PopupZoom());
        page.Find(Blocker)!.Tinted(Colour.White).Require<Image>().Sprite = Plates.Wash(new(Theme.Night.Bottom, Theme.Deep.Top));
        page.Find("Page")!.Require<Arrival>().FromScale = 0.97f;
        return page;
    }

    /// <summary>Counters that keep themselves true, and that a <see cref="PrizeFlight"/> finds.</summary>
    public static SceneObject Wallet(params Currency[] currencies)
    {
        var view = new WalletView();
        var row = Row(gap: 56).Named("Wallet").With(new EvenLetters());
        if (currencies.Contains(Currency.Energy)) row.Holding(Counter("icons/energy").As(out view.Energy));
        if (currencies.Contains(Currency.Coins)) row.Holding(Counter("icons/coin").As(out view.Coins));
        if (currencies.Contains(Currency.Gems)) row.Holding(Counter("icons/gem").As(out view.Gems));
        return row.With(view);
    }

    /// <summary>
    /// The content of a <see cref="Page"/> with <see cref="Tabs"/>: down the left of a wide window, along the bottom of a tall one.
    /// </summary>
    public static SceneObject Tabbed(params TabPage[] pages)
    {
        const float RailWidth = 320, TabHeight = 184, TallWidth = Theme.PhoneWidth - 2 * Theme.Gap, Gap = Theme.Gap / 2;
        int count = pages.Length;
        var tabs = new Tabs { Pages = [.. pages.Select(page => Box("TabPage").Stretched().Holding(page.Content.Stretched()).Inactive())] };
        var buttons = pages.Select(page => TabButton(tabs, page.Term, page.Mark ?? QuietIndicator(),
            Icon(page.Icon, 104).Pinned(Alignment.Centre, y: 24),
            Text(page.Term, Theme.BodyText).Named("Caption").Across(Alignment.Bottom, 48, y: 18, margin: Gap)));
        var rail = Grid(count, default, Gap, buttons).Named("Tabs").ByShape((it, wide) =>
        {
            var grid = it.Anchored(wide ? Alignment.TopLeft : Alignment.Bottom).Require<Grid>();
            grid.Columns = wide ? 1 : count;
            grid.CellSize = new(wide ? RailWidth : (TallWidth + Gap) / count - Gap, TabHeight);
        });
        var body = Box("Pages").Holding(tabs.Pages).ByShape(
            tall => tall.Stretched(0, 0, 0, TabHeight + Theme.Gap),
            wide => wide.Stretched(RailWidth + Theme.Margin, 0, 0, 0));
        return Box("Tabbed").Holding(body, rail).With(tabs);
    }

    /// <summary>A row of <see cref="Tabs"/> without pages, for one list that its script fills anew: days, periods.</summary>
    public static SceneObject TabStrip(params string[] terms)
    {
        const float Height = 108;
        var tabs = new Tabs();
        var buttons = terms.Select(term =>
            TabButton(tabs, term, QuietIndicator(), Text(term).Named("Caption").Stretched(Theme.Gap / 2)).Filling().Flexible());
        return Row(gap: Theme.Gap / 2, buttons).Named("Tabs").High(Height).Filling().With(tabs);
    }

    static SceneObject TabButton(Tabs tabs, string term, SceneObject mark, params SceneObject[] content)
    {
        var look = new TabLook { Chosen = Image(Plates.Face(Theme.Blue, Theme.SmallRadius)).Named("Chosen").Stretched().Inactive() };
        tabs.Looks.Add(look);
        var tab = Raised(Plates.Face(Theme.Night, Theme.SmallRadius, glossy: false), Theme.SmallRadius, [look.Chosen, .. content, mark]);

        // The ring of the focus lies above it.
        look.Chosen.ChildIndex = 0;
        return tab.Named(term).With(look);
    }
}
