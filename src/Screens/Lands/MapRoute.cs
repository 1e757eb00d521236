namespace Screens;

/// <summary>Lays the lands of the map one after another: from the bottom up, or in a wide window from left to right.</summary>
public sealed class MapRoute : Component
{
    /// <summary>Canvas units from one land to the next, and the room before the first and after the last.</summary>
    static readonly (float Step, float Before, float After) Upwards = (700, 40, 320), Sideways = (800, 80, 80);

    internal ScrollView ScrollView = null!;

    /// <summary>From 0 at the first land to 1 at the last.</summary>
    public float Progress => IsSideways ? ScrollView.HorizontalPosition : ScrollView.VerticalPosition;

    public bool IsSideways => ScrollView.Horizontal;

    UiRect Content => ScrollView.Content!;

    public void Lay(IReadOnlyList<LandUIElement> cells)
    {
        var (step, before, after) = IsSideways ? Sideways : Upwards;
        var along = IsSideways ? Vector2.UnitX : Vector2.UnitY;
        var across = Vector2.One - along;
        Content.SetAnchors(Vector2.Zero, across);
        Content.Pivot = across / 2;
        Content.SetOffsets(Vector2.Zero, along * (before + cells.Count * step + after));
        foreach (var (index, cell) in cells.Index())
        {
            cell.UiRect.SetAnchors(Vector2.Zero, across);
            cell.UiRect.SetOffsets(along * (before + index * step), along * (before + (index + 1) * step));
        }
    }

    /// <summary>Brings the land to the middle of the window, as far as the map's ends allow.</summary>
    public void SnapTo(LandUIElement cell)
    {
        var position = ScrollView.PositionOf(cell.UiRect);
        (ScrollView.HorizontalPosition, ScrollView.VerticalPosition) = (position.X, position.Y);
    }
}
