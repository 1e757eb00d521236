using System.Diagnostics;
using Raylib_cs;
using SkiaSharp;

namespace Corvalt;

/// <summary>A window that pictures whichever engine is running: the world, and the UI over it. There is one at a time.</summary>
public sealed class Display : IDisposable
{
    readonly UiOverlay overlay = new();
    readonly Func<bool> isOutOfTime;
    int drawnVisuals = -1;
    double deadline;

    /// <summary>It opens hidden. Where no window can be had, it logs why and ends the process.</summary>
    /// <param name="size">Without one the window is fitted to the monitor.</param>
    public Display((int Width, int Height)? size, Quality quality)
    {
        isOutOfTime = () => Milliseconds(Stopwatch.GetTimestamp()) > deadline;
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
    /// <param name="since">The timestamp at which the frame began. With it, a UI that is slow to paint takes several frames.</param>
    public void Draw(long? since = null)
    {
        PaintUi(since);
        Compose();
    }

    /// <summary>The first half of <see cref="Draw"/>.</summary>
    public void PaintUi(long? since)
    {
        if (since is { } start) deadline = UiPainter.Deadline(Milliseconds(start), Milliseconds(Stopwatch.GetTimestamp()));
        overlay.Refresh(since is null ? null : isOutOfTime);
    }

    /// <summary>The second half: the world, and the painted UI over it.</summary>
    public void Compose()
    {
        // A hidden world is drawn only when it has changed, so that a new scene's meshes and shaders are ready when the cover goes.
        if (!overlay.HidesWorld || drawnVisuals != Visual.All.Count) Renderer.Draw(Screen.Width, Screen.Height);
        drawnVisuals = Visual.All.Count;
        overlay.Draw();
    }

    // Raylib's EndDrawing would also read the events, a whole wait too early, and take pictures of its own at F12.
    public static void Present() => Raylib.SwapScreenBuffer();

    /// <summary>The picture of the last step. The caller disposes it.</summary>
    public SKBitmap Photograph()
    {
        // What was presented cannot be read back.
        Draw();
        return NativeWindow.ReadPicture(Screen.Width, Screen.Height);
    }

    /// <summary>The same without the UI.</summary>
    public SKBitmap PhotographWorld()
    {
        Renderer.Draw(Screen.Width, Screen.Height);
        return NativeWindow.ReadPicture(Screen.Width, Screen.Height);
    }

    public void Dispose()
    {
        foreach (var part in (IDisposable[])[overlay, Renderer]) Guard.Run(static p => p.Dispose(), part);
        NativeWindow.Close();
    }

    static double Milliseconds(long timestamp) => Stopwatch.GetElapsedTime(0, timestamp).TotalMilliseconds;
}
