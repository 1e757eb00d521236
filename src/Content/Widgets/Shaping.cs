namespace Content;

/// <summary>How a template follows the shape of the window, also while the player resizes it.</summary>
public static class Shaping
{
    extension(SceneObject target)
    {
        /// <summary>
        /// Arranges it with the usual words, one way for each shape:
        /// <c>ByShape(tall => tall.Anchored(Alignment.Top), wide => wide.Anchored(Alignment.Left))</c>.
        /// What one sets the other must set too, and neither may capture anything of the tree.
        /// </summary>
        public SceneObject ByShape(Action<SceneObject> tall, Action<SceneObject> wide) =>
            target.ByShape((self, isWide) => (isWide ? wide : tall)(self));

        /// <summary>The same where only numbers differ: <c>ByShape((it, wide) => it.Sized(wide ? 300 : 200))</c>.</summary>
        public SceneObject ByShape(Action<SceneObject, bool> arrange)
        {
            target.GetOrAdd<WindowShape>();
            return target.Wire(self => self.Require<WindowShape>().Follow(arrange));
        }

        /// <summary>Short for the commonest case: a place from the middle of its parent, and a size, for each shape.</summary>
        public SceneObject Placed(Arrangement tall, Arrangement wide) => target.ByShape((self, isWide) =>
        {
            var (centre, size, text, columns, scale) = isWide ? wide : tall;
            self.Pinned(Alignment.Centre, centre.X, centre.Y);
            if (tall.Scale != wide.Scale) self.Scaled(scale > 0 ? scale : 1);
            if (self.Get<Grid>() is { } grid) (grid.CellSize, grid.Columns) = (size, columns);
            else self.Sized(size.X, size.Y);
            if (text is { } alignment) self.Aligned(alignment);
        });

        /// <summary>Gives a grid its columns for each shape.</summary>
        public SceneObject InColumns(int tall, int wide) =>
            target.ByShape((self, isWide) => self.Require<Grid>().Columns = isWide ? wide : tall);

        /// <summary>The same where the cells change too.</summary>
        public SceneObject InColumns((int Count, Vector2 Cell) tall, (int Count, Vector2 Cell) wide) => target.ByShape((self, isWide) =>
        {
            var grid = self.Require<Grid>();
            (grid.Columns, grid.CellSize) = isWide ? wide : tall;
        });

        /// <summary>In a wide window <see cref="Theme.WideCanvas"/> fills the canvas, so that all on it is a third larger.</summary>
        public SceneObject Widescreen() =>
            target.ByShape((self, wide) => self.Require<Canvas>().ReferenceSize = wide ? Theme.WideCanvas : Theme.TallCanvas);
    }

    /// <param name="Centre">From the middle of the parent.</param>
    /// <param name="Size">Of a grid, that of its cells.</param>
    /// <param name="Text">For a label or a row.</param>
    /// <param name="Columns">For a grid.</param>
    /// <param name="Scale">Zero leaves the scale alone, unless the other arrangement has one.</param>
    public readonly record struct Arrangement(Vector2 Centre, Vector2 Size, Alignment? Text = null, int Columns = 0, float Scale = 0);
}
