namespace ActionKit;

/// <summary>What the player takes up on the canvas, which belongs to none of a crowd's bars and numbers.</summary>
static class PlayerOutline
{
    /// <summary>How wide the body is, in widths of the health bar above it.</summary>
    const float Girth = 1.35f;

    public static bool Reaches(Vector2 centre, Vector2 extent, Canvas canvas)
    {
        if (LevelManager.Player is not { } player || player.Get<HealthBarMarker>()?.Bar.Live() is not { } bar) return false;
        if (Camera.Main is not { } camera) return false;

        var (feet, top, size) = (camera.WorldToCanvas(player.Transform.Position, canvas), bar.Transform.Position.XY, bar.UiRect.Size);
        return Meets(top, size) || Meets((feet + top) / 2, new(Girth * size.X, top.Y - feet.Y));

        bool Meets(Vector2 middle, Vector2 room) => Vector2.LessThanAll(2 * Vector2.Abs(centre - middle), extent + room);
    }
}
