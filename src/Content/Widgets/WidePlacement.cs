namespace Content;

/// <summary>Gives a widget another place and size while the window is wide.</summary>
public sealed class WidePlacement : Script
{
    /// <summary>A window counts as wide from this ratio of width to height.</summary>
    public const float WideFrom = 1.15f;

    public Arrangement Tall, Wide;

    bool? isWide;

    /// <param name="Centre">From the middle of the parent.</param>
    /// <param name="Size">Of a grid, that of its cells.</param>
    /// <param name="Text">For a label or a row.</param>
    /// <param name="Columns">For a grid.</param>
    /// <param name="Scale">Zero leaves the scale alone, unless the other arrangement has one.</param>
    public readonly record struct Arrangement(Vector2 Centre, Vector2 Size, Alignment? Text = null, int Columns = 0, float Scale = 0);

    protected override void OnActivated() => OnFrame(0);

    protected override void OnFrame(float dt)
    {
        bool wide = Screen.Width >= WideFrom * Screen.Height;
        if (wide == isWide) return;
        isWide = wide;

        var (centre, size, text, columns, scale) = wide ? Wide : Tall;
        UiRect.AnchoredPosition = centre;
        if (Tall.Scale != Wide.Scale) Transform.LocalScale = new(scale > 0 ? scale : 1);
        if (Get<Grid>() is { } grid) (grid.CellSize, grid.Columns) = (size, columns);
        else (UiRect.Width, UiRect.Height) = (size.X, size.Y);
        if (text is not { } alignment) return;
        Get<Label>()?.Alignment = alignment;
        Get<Row>()?.Alignment = alignment;
    }
}

public static class WidePlacing
{
    /// <summary>Places it from the middle of its parent, in one way for a tall window and in another for a wide one.</summary>
    public static SceneObject Placed(this SceneObject target, WidePlacement.Arrangement tall, WidePlacement.Arrangement wide)
    {
        if (target.Get<Grid>() is null) target.Sized(tall.Size.X, tall.Size.Y);
        return target.Pinned(Alignment.Centre).With(new WidePlacement { Tall = tall, Wide = wide });
    }
}
