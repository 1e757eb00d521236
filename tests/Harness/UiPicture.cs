using SkiaSharp;

namespace Harness;

/// <summary>A photograph of the UI as it stands, over a plain backdrop.</summary>
public sealed class UiPicture : IDisposable
{
    /// <summary>Set this environment variable to a folder to look at the pictures that tests take.</summary>
    public const string FolderVariable = "CORVALT_PICTURES";

    public UiPicture(Colour backdrop)
    {
        var (red, green, blue, alpha) = backdrop.ToBytes();
        using var canvas = new SKCanvas(Bitmap);
        canvas.Clear(new(red, green, blue, alpha));
        UiPainter.Paint(canvas);
    }

    public SKBitmap Bitmap { get; } = new(Screen.Width, Screen.Height, SKColorType.Rgba8888, SKAlphaType.Premul);

    /// <summary>Pixels count from the top left.</summary>
    public SKColor this[int x, int y] => Bitmap.GetPixel(x, y);

    /// <summary>The pixel at a point of the rectangle's own space; by default its pivot.</summary>
    public SKColor At(SceneObject target, float x = 0, float y = 0)
    {
        var point = target.UiRect.ToScreen(new(x, y));
        return this[(int)point.X, (int)(Bitmap.Height - point.Y)];
    }

    /// <summary>Saves it under that name if <see cref="FolderVariable"/> is set.</summary>
    public void Keep(string name)
    {
        if (Environment.GetEnvironmentVariable(FolderVariable) is { Length: > 0 } folder) Bitmap.SavePng(folder, name);
    }

    public void Dispose() => Bitmap.Dispose();
}

public partial class EngineTest
{
    public static UiPicture Picture(Colour backdrop = default) => new(backdrop);
}
