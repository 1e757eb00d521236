/*
 * Builds the album window: one scroll view that holds both pages, and a rail with their two tabs.
 * Each tab's script is made first and then gathers its parts, with Page giving it its root and Tab
 * its button, icon and badge. The popup script gets both tabs and the shared scroll view. The
 * window starts on enemies, with the page of cards inactive.
 */
namespace Screens;

/// <summary>The album: two tabs, down the left of a wide window or along the bottom of a tall one, and their pages.</summary>
static class AlbumDialog
{
    const float RailWidth = 340, TallTab = 184, WideTab = 280;

    public static SceneObject Build()
    {
        var enemies = new BestiarySwitchButton();
        var cards = new AbilityUsageSwitchButton { CardAbilityConfig = Assets.Load<CardAbilityConfig>(GameTables.Cards) };
        var script = new CollectionPopup { CollectionSwitchButtons = [enemies, cards] };
        // Page sets each tab's Root, so both pages must be built before the scroll view reads
        // enemies.Root. The same scroll view goes to the popup and both tabs, with the enemies as
        // its first content.
        var scroll = Ui.Box("Scroll").Stretched(0, 0, Theme.Border, Theme.Border).With(new Mask())
            .Holding(Page(enemies, "album.enemies.how"), Page(cards, "album.cards.how").Inactive())
            .With(script.Scroll = enemies.Scroll = cards.Scroll = new ScrollView { Content = enemies.Root.UiRect });
        // The insets use the rail's own sizes: 184 and a gap at the bottom of a tall window, 340
        // and a margin at the left of a wide one. Changing a constant moves both together.
        var book = Ui.Image(Plates.Well(Theme.Radius)).Named("Book").Holding(scroll).ByShape(
            tall => tall.Stretched(-Theme.Lift, -Theme.Lift, 0, TallTab + Theme.Gap),
            wide => wide.Stretched(RailWidth + Theme.Margin, 0, 0, 0));
        var rail = Ui.Grid(2, default, Theme.Gap, Tab(enemies, "album.enemies", "icons/skull"), Tab(cards, "album.cards", "icons/card"))
            .ByShape((it, wide) =>
            {
                // The grid is made without a cell size; it gets one here, along with its place. A
                // tall window has two columns of 504 by 184, a wide one a single column of 340 by
                // 280.
                var grid = it.Anchored(wide ? Alignment.TopLeft : Alignment.Bottom).Require<Grid>();
                grid.Columns = wide ? 1 : 2;
                grid.CellSize = wide ? new(RailWidth, WideTab) : new(504, TallTab);
            });
        // The first focus needs enemies.Button, which exists only once Tab has run for the rail
        // above.
        return Ui.Page(PopupType.CollectionPopup, "lobby.collection", Ui.Box().Holding(book, rail), script, Theme.Green,
            [Currency.Energy, Currency.Coins, Currency.Gems]).Focusing(enemies.Button);
    }

    /// <param name="how">Tells how the page is filled.</param>
    static SceneObject Page(CollectionSwitchButton tab, string how)
    {
        var page = Ui.Column(Ui.Paragraph(how).Filling()).Named("Content").Aligned(Alignment.Top).Padded(Theme.Gap).Wide(0)
            .With(tab.Root = new UiGroup());
        // Anchored along the top edge from left to right, with the pivot at the top too, so the
        // page keeps its top in place and grows downwards as groups are added.
        page.UiRect.SetAnchors(Vector2.UnitY, Vector2.One);
        page.UiRect.Pivot = Alignment.Top.Anchor;
        return page;
    }

    static SceneObject Tab(CollectionSwitchButton tab, string term, AssetRef<Sprite> icon)
    {
        const float Caption = 56;
        var idle = Plates.Face(Theme.Night, Theme.Radius, glossy: false);
        var face = Ui.Image(idle).Stretched().As(out Image image);
        // The idle plate is both the image's first sprite and its inactive one, so the tab looks
        // unselected until its state is set.
        tab.StateIcon = new TwoStateSpriteImage { Image = image, ActiveSprite = Plates.Face(Theme.Blue, Theme.Radius), InactiveSprite = idle };
        return Ui.Card(Theme.Night,
                face.With(tab.StateIcon),
                Ui.Icon(icon).Stretched(Theme.Gap, Theme.Gap, Theme.Gap / 2, Caption + Theme.Gap / 2),
                Ui.Text(term).Across(Alignment.Bottom, Caption, y: 16, margin: Theme.Gap),
                tab.CollectibleBadge = Ui.Badge().Inactive())
            .Named(term).As(out tab.Button).With(tab);
    }
}
