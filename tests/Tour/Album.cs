using Corvalt;
using SkiaSharp;

namespace Tour;

/// <summary>A folder of numbered photographs of the running game, world and UI, at full quality.</summary>
sealed class Album(string folder, int width, int height) : IDisposable
{
    readonly Display display = new((width, height), Quality.Full);
    int count;

    /// <summary>Gives the running engine a screen of the photographs' size.</summary>
    public void Frame() => Screen.Resize(width, height);

    public void Take(string name)
    {
        using var picture = display.Photograph();
        using var png = picture.Encode(SKEncodedImageFormat.Png, quality: 100);
        File.WriteAllBytes(Path.Combine(Directory.CreateDirectory(folder).FullName, $"{++count:00}-{name}.png"), png.AsSpan());
    }

    public void Dispose() => display.Dispose();
}
