using System.Collections;

namespace Game;

/// <summary>Scales the cells of a grid with fixed columns to its width, once its layout has settled.</summary>
public sealed class GridLayoutAutoExpand : Script
{
    public Grid GridLayout = null!;

    protected override void OnStarted() => Run(Expand());

    IEnumerator Expand()
    {
        yield return null;
        int columns = Math.Max(1, GridLayout.Columns);
        float width = (GridLayout.UiRect.Width - GridLayout.Padding.Total.X - GridLayout.Spacing.X * (columns - 1)) / columns;
        GridLayout.CellSize *= width / GridLayout.CellSize.X;
    }
}
