namespace Engine;

/// <summary>Cuts everything below it to the shape of the image on its object, or to its rectangle where there is none.</summary>
public sealed class Mask : Component, IClipsChildren
{
    /// <summary>Off: the image only gives the shape.</summary>
    public bool ShowsImage = true;

    internal Brush Confine(in Brush brush)
    {
        if (Get<Image>() is not { Enabled: true, Sprite: { } sprite } image) return brush.Within(UiRect);
        if (image.StampWith(brush) is not { } shape) return brush.Dried();
        return sprite == Sprite.White && shape.Aligned && image.Fill == 1 ? brush.Within(UiRect) : brush.CutTo(shape);
    }
}
