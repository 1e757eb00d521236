namespace Game;

public static class Covering
{
    /// <summary>Puts the rectangle exactly over another one, on whatever canvas that lies.</summary>
    /// <param name="size">In the other's units; its own size unless told.</param>
    public static void LayOver(this UiRect cover, UiRect target, Vector2? size = null)
    {
        if (cover.Canvas is not { } canvas) return;
        cover.Position = new(canvas.FromScreen(target.ScreenCentre), 0);
        cover.SetSize((size ?? target.Size) * (PixelsAround(target) / PixelsAround(cover)));
    }

    /// <summary>For each unit of what holds it: the rectangle itself may be swelling to draw the eye.</summary>
    static float PixelsAround(UiRect rect) => (rect.Canvas?.Scale ?? 1) * (rect.Parent?.WorldScale.X ?? 1);
}
