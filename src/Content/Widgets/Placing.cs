namespace Content;

/// <summary>
/// Where a widget stands and how large it is. Labels, rows and columns are as large as their content until told otherwise.
/// Whatever is tied to its parent's edges takes no place in the parent's row or column.
/// </summary>
public static class Placing
{
    extension(SceneObject target)
    {
        public SceneObject Sized(float width, float height) => target.Wide(width).High(height);
        public SceneObject Sized(float side) => target.Sized(side, side);

        public SceneObject Wide(float width)
        {
            target.Get<Fit>()?.Horizontal = false;
            target.UiRect.Width = width;
            return target;
        }

        public SceneObject High(float height)
        {
            target.Get<Fit>()?.Vertical = false;
            target.UiRect.Height = height;
            return target;
        }

        /// <summary>Puts that corner, edge or middle of it on the same one of its parent, then moves it right by x and up by y.</summary>
        public SceneObject Anchored(Alignment to, float x = 0, float y = 0) => target.Tied(to.Anchor, to.Anchor, new(x, y));

        /// <summary>Puts its middle on that corner or edge of its parent, as a badge sits.</summary>
        public SceneObject Pinned(Alignment to, float x = 0, float y = 0) => target.Tied(to.Anchor, new(0.5f), new(x, y));

        /// <summary>Fills its parent but for the margins.</summary>
        public SceneObject Stretched(float margin = 0) => target.Stretched(margin, margin, margin, margin);

        /// <inheritdoc cref="Stretched(SceneObject, float)"/>
        public SceneObject Stretched(float left, float right, float top, float bottom) =>
            target.Spanning(Vector2.Zero, Vector2.One, new(left, bottom), new(-right, -top));

        /// <summary>A strip of that height across the top, the middle or the bottom of its parent, moved up by y.</summary>
        public SceneObject Across(Alignment at, float height, float y = 0, float margin = 0)
        {
            float level = at.Anchor.Y, bottom = y - height * level;
            return target.Spanning(new(0, level), new(1, level), new(margin, bottom), new(-margin, bottom + height));
        }

        /// <summary>Takes its share of the room left along its row or column, and gives way when room is short.</summary>
        public SceneObject Flexible(float share = 1) => target.Set<LayoutItem>(item => item.Flexible = share);

        /// <summary>As wide as its column, or as high as its row.</summary>
        public SceneObject Filling() => target.Set<LayoutItem>(item => item.Stretch = true);

        /// <summary>Where the text of a label, or the children of a row, column or grid, sit in it.</summary>
        public SceneObject Aligned(Alignment alignment)
        {
            if (target.Get<Label>() is { } label) label.Alignment = alignment;
            else target.Require<LayoutGroup>().Alignment = alignment;
            return target;
        }

        public SceneObject Padded(float all) => target.Padded(new Padding(all));

        public SceneObject Padded(Padding padding)
        {
            if (target.Get<Label>() is { } label) label.Margins = padding;
            else target.Require<LayoutGroup>().Padding = padding;
            return target;
        }

        SceneObject Tied(Vector2 anchor, Vector2 pivot, Vector2 offset)
        {
            var rect = target.UiRect;
            rect.SetAnchors(anchor, anchor);
            (rect.Pivot, rect.AnchoredPosition) = (pivot, offset);
            return target.Set<LayoutItem>(item => item.Ignored = true);
        }

        SceneObject Spanning(Vector2 from, Vector2 to, Vector2 offsetMin, Vector2 offsetMax)
        {
            if (target.Get<Fit>() is { } fit) fit.Horizontal = fit.Vertical = false;
            target.UiRect.SetAnchors(from, to);
            target.UiRect.SetOffsets(offsetMin, offsetMax);
            return target.Set<LayoutItem>(item => item.Ignored = true);
        }

        SceneObject Set<T>(Action<T> change) where T : Component, new()
        {
            change(target.GetOrAdd<T>());
            return target;
        }
    }
}
