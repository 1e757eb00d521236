using Raylib_cs;

namespace Corvalt;

/// <summary>Draws what the main camera sees. Made after the window has opened, disposed before it closes.</summary>
public sealed class Renderer(Quality quality = Quality.Automatic) : IDisposable
{
    public Quality Quality { get; } = quality;

    /// <summary>Of the last frame.</summary>
    public int DrawCalls { get; private set; }

    /// <summary>Fills the window's framebuffer, whatever state others left behind.</summary>
    public void Draw(int width, int height)
    {
        var (r, g, b, a) = Atmosphere.Current.Sky.ToBytes();
        Rlgl.Viewport(0, 0, width, height);
        Rlgl.ClearColor(r, g, b, a);
        Rlgl.ClearScreenBuffers();
        DrawCalls = 0;
    }

    public void Dispose() { }
}
