namespace Screens;

public static class Covering
{
    /// <summary>Puts the rectangle exactly over another one, on whatever canvas that lies.</summary>
    /// <param name="size">In the other's units; its own size unless told.</param>
    public static void LayOver(this UiRect cover, UiRect target, Vector2? size = null)
    {
        var extent = size ?? target.Size;
        cover.LayOver(target, new Rect(target.Area.Centre - extent / 2, extent));
    }

    /// <param name="area">In the target's own space.</param>
    public static void LayOver(this UiRect cover, UiRect target, Rect area)
    {
        if (cover.Canvas is not { } canvas) return;
        cover.Position = new(canvas.FromScreen(target.ToScreen(area.Centre)), 0);
        cover.SetSize(area.Size * (PixelsAround(target) / PixelsAround(cover)));
    }

    /// <summary>Its own area, grown by the lettering that hangs out of it: a caption, a tag. A round frame cuts off no letter.</summary>
    public static Rect LetteredArea(this UiRect rect)
    {
        var corner = new Vector2(14, 4);
        var (min, max) = (rect.Area.Min, rect.Area.Max);
        foreach (var label in rect.Object.AllInChildren<Label>())
        {
            // What moves behind a window of the button's own, as on a reel, hangs out of nothing.
            if (label.InParents<Mask>() is { } window && window.Object.IsWithin(rect.Object)) continue;
            var (low, high) = (rect.ToLocal(label.UiRect.WorldArea.Min), rect.ToLocal(label.UiRect.WorldArea.Max));
            if (rect.Area.Contains(low) && rect.Area.Contains(high)) continue;
            min = Vector2.Min(min, low - corner);
            max = Vector2.Max(max, high + corner);
        }
        return new(min, max - min);
    }

    /// <summary>For each unit of what holds it: the rectangle itself may be swelling to draw the eye.</summary>
    static float PixelsAround(UiRect rect) => (rect.Canvas?.Scale ?? 1) * (rect.Parent?.WorldScale.X ?? 1);
}
