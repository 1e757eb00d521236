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
        catalogue.AddTemplate(Enemies, () => Group(new EnemyGridFillableGroup(), EnemyCell));
        catalogue.AddTemplate(Cards, () => Group(new AbilityGridFillableGroup(), CardCell));
    }

    static SceneObject Heading() => Ui.Row(Rule(), Ui.Label(size: Theme.ButtonText).Tinted(Theme.Gold).As(out Label text), Rule())
        .Named("Heading").High(84).Filling().With(new BestiaryEnemyHeader { HeaderText = text });

    static SceneObject Rule() => Ui.Image(Plates.Rounded(3)).Tinted(Theme.Slate.Top).High(Theme.Border).Flexible();

    static SceneObject Group<T>(GridFillableGroup<T> group, Func<SceneObject> cell) where T : GridFillableGroupElement =>
        Ui.Cells(group, TallColumns, TallCell, cell).InColumns((TallColumns, TallCell), (WideColumns, WideCell));

    static SceneObject EnemyCell()
    {
        var cell = new EnemyGridFillableGroupElement { StarTemplate = new(() => Ui.Icon("icons/star", 42)) };
        return Ui.Ringed(Theme.Radius,
                Frame(Theme.Cyan, out cell.Frame),
                Ui.Icon().Stretched(12, 12, 12, 28).As(out cell.EnemyImage),
                cell.StarRoot = Ui.Row(gap: 0).Pinned(Alignment.Bottom, y: 36),
                Ui.Indicator().As(out cell.NewIndicator))
            .Named("Enemy").As(out cell.BackgroundButton).With(cell);
    }

    static SceneObject CardCell()
    {
        var cell = new AbilityUsageGridFillableGroupElement();
        return Ui.Ringed(Theme.Radius,
                Frame(Theme.Purple, out cell.Frame),
                Ui.Icon().Stretched(20, 20, 16, 28).As(out cell.AbilityImage),
                Ui.Indicator().As(out cell.NewIndicator))
            .Named("Card").As(out cell.BackgroundButton).With(cell);
    }

    static SceneObject Frame(Swatch known, out TwoStateImage frame)
    {
        var plate = Ui.Image().Stretched().As(out Image image);
        frame = new TwoStateSpriteImage
        {
            Image = image,
            ActiveSprite = Plates.Tile(known, Theme.Radius),
            InactiveSprite = Plates.Tile(Theme.Steel, Theme.Radius),
        };
        return plate.With(frame);
    }
}
