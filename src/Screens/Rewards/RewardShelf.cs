namespace Screens;

/// <summary>Keeps a few tiles in the middle, and grows with more until they have to scroll.</summary>
sealed class RewardShelf : Script
{
    public const float TileSize = 204;

    const float MostRows = 2.5f;

    public int MostColumns = 4;

    /// <summary>From one tile to the next.</summary>
    float step;

    /// <param name="root">Holds the tiles.</param>
    public static SceneObject Build(out SceneObject root, float tileSize = TileSize)
    {
        var shelf = new RewardShelf { step = tileSize + Theme.Gap };
        var grid = Ui.Grid(shelf.MostColumns, new(tileSize), Theme.Gap).Padded(Theme.Gap).As(out root);

        // Amounts are read one by one, and shall not all be tiny for a long one.
        grid.Require<EvenLetters>().LeastShare = 0.7f;
        return Ui.Scroll(grid).With(shelf);
    }

    protected override void OnLateFrame(float dt)
    {
        var grid = Object.Children[0].Require<Grid>();
        int count = Math.Max(1, grid.Object.Children.Count);
        grid.Columns = Math.Min(count, MostColumns);
        (UiRect.Width, UiRect.Height) =
            (grid.Columns * step + Theme.Gap, MathF.Min(MostRows, MathF.Ceiling((float)count / MostColumns)) * step + Theme.Gap);
    }
}
