namespace Game;

/// <summary>A list of equal rows along a rail that fills as the player advances: a pass, the trophy road.</summary>
public sealed class RewardTrack : Component
{
    public SceneObject Rows = null!;
    public Template RowTemplate = null!;

    /// <summary>Hangs from the top of the rail, which runs from the middle of the first row to that of the last.</summary>
    public UiRect RailFill = null!;

    public ScrollRectSnap Snap = null!;

    /// <summary>Makes or removes rows until there are that many, and gives the script of each.</summary>
    public List<T> Fill<T>(int count) where T : Component => Rows.KeepChildren<T>(count, RowTemplate);

    /// <param name="row">Where the fill ends: 0 is the first row, 2.5 halfway from the third to the fourth.</param>
    public void ShowProgress(float row)
    {
        float share = Maths.Clamp01(row / Math.Max(1, Rows.Children.Count - 1));
        RailFill.SetAnchors(new(0, 1 - share), Vector2.One);
        RailFill.Object.Active = share > 0;
    }

    /// <summary>Glides to that row, if there is one.</summary>
    public void Reveal(int row)
    {
        if (Rows.Children.ElementAtOrDefault(row) is { } target) Snap.SnapToElement(target.UiRect);
    }
}
