using SkiaSharp;

namespace Engine;

/// <summary>
/// A gradient for the drawings of sprites. Skia works out a gradient of its own anew for every pixel, several times as slowly
/// as it copies from a picture. So this one is drawn once, small, and stretched over whatever it fills.
/// </summary>
public sealed class BakedGradient
{
    const int Steps = 256, Side = 128;

    readonly SKImage picture;

    BakedGradient(int width, int height, SKShader gradient)
    {
        // Only pictures in Skia's own order of channels are copied fast.
        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        using var paint = new SKPaint { Shader = gradient };
        surface.Canvas.DrawPaint(paint);
        picture = surface.Snapshot();
    }

    /// <summary>From top to bottom, in equal bands.</summary>
    public static BakedGradient Vertical(params SKColor[] colours)
    {
        using var gradient = SKShader.CreateLinearGradient(default, new(0, Steps), colours, SKShaderTileMode.Clamp);
        return new(1, Steps, gradient);
    }

    /// <summary>From the middle to the rim, in equal bands.</summary>
    public static BakedGradient Radial(params SKColor[] colours)
    {
        const float Radius = Side / 2f;
        using var gradient = SKShader.CreateRadialGradient(new(Radius, Radius), Radius, colours, SKShaderTileMode.Clamp);
        return new(Side, Side, gradient);
    }

    /// <summary>Stretched over the area. The caller disposes it.</summary>
    public SKShader Over(SKRect area)
    {
        var stretch = SKMatrix.CreateScaleTranslation(area.Width / picture.Width, area.Height / picture.Height, area.Left, area.Top);
        return picture.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new SKSamplingOptions(SKFilterMode.Linear), stretch);
    }
}
