using SkiaSharp;

namespace Corvalt;

/// <summary>A window that pictures whichever engine is running: the world, and the UI over it. There is one at a time.</summary>
public sealed class Display : IDisposable
{
    readonly UiOverlay overlay = new();

    /// <summary>It opens hidden. Where no window can be had, it logs why and ends the process.</summary>
    /// <param name="size">Without one the window is fitted to the monitor.</param>
    public Display((int Width, int Height)? size, Quality quality)
    {
        NativeWindow.Open(GameWindow.Title, size);
        try
        {
            Renderer = new Renderer(quality);
        }
        catch
        {
            NativeWindow.Close();
            throw;
        }
    }

    public Renderer Renderer { get; }

    /// <summary>Draws the last step, without showing the result yet.</summary>
    public void Draw()
    {
        Renderer.Draw(Screen.Width, Screen.Height);
        overlay.Draw();
    }

    /// <summary>The picture of the last step. The caller disposes it.</summary>
    public SKBitmap Photograph()
    {
        // What was presented cannot be read back.
        Draw();
        return NativeWindow.ReadPicture(Screen.Width, Screen.Height);
    }

    public void Dispose()
    {
        overlay.Dispose();
        Renderer.Dispose();
        NativeWindow.Close();
    }
}
