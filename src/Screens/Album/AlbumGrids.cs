/*
 * Registers the templates from which the album's pages are made, and builds their shared parts.
 * Register ties each address to a builder, while Frame gives enemy and card cells the same
 * two-state plate. Entries are filled in later by the code that creates the templates.
 */
namespace Screens;

/// <summary>What the pages of the album are made of: headings, and grids of enemies or of cards.</summary>
static class AlbumGrids
{
    public const string Header = "album/header", Enemies = "album/enemies", Cards = "album/cards";

    const int WideColumns = 10, TallColumns = 4;

    static readonly Vector2 TallCell = new(232, 244), WideCell = new(184, 204);

    public static void Register(Catalogue catalogue)
    {
        catalogue.AddTemplate(Header, Heading);
        // The group is created inside the lambda, so each run of the builder gets a group of its
        // own.
        catalogue.AddTemplate(Enemies, () => Group(new EnemyGridFillableGroup(), EnemyGridFillableGroupElement.Build));
        catalogue.AddTemplate(Cards, () => Group(new AbilityGridFillableGroup(), AbilityUsageGridFillableGroupElement.Build));
    }

    /// <param name="known">Its colour for an entry that is open.</param>
    public static SceneObject Frame(Swatch known, out TwoStateSpriteImage frame)
    {
        var plate = Ui.Image().Stretched().As(out Image image);
        // Card cells pass slate as the known colour too, so both states look alike until
        // Initialize sets the card's own plate.
        frame = new TwoStateSpriteImage
        {
            Image = image,
            ActiveSprite = Plates.Tile(known, Theme.Radius),
            InactiveSprite = Plates.Tile(Theme.Slate, Theme.Radius),
        };
        return plate.With(frame);
    }

    /// <summary>
    /// The flexible rules on both sides share the remaining width, which keeps the heading in the
    /// middle.
    /// </summary>
    static SceneObject Heading() => Ui.Row(Rule(), Ui.Label(size: Theme.ButtonText).Tinted(Theme.Gold).As(out Label text), Rule())
        .Named("Heading").High(100).Filling().With(new BestiaryEnemyHeader { HeaderText = text });

    static SceneObject Rule() => Ui.Image(Plates.Rounded(3)).Tinted(Theme.Slate.Top).High(Theme.Border).Flexible();

    /// <summary>
    /// Starts in the tall form and changes with the window. Without gaps, the cells take 4 × 232 =
    /// 928 across in a tall window and 10 × 184 = 1840 in a wide one.
    /// </summary>
    static SceneObject Group<T>(GridFillableGroup<T> group, Func<SceneObject> cell) where T : GridFillableGroupElement =>
        Ui.Cells(group, TallColumns, TallCell, cell).InColumns((TallColumns, TallCell), (WideColumns, WideCell));
}
