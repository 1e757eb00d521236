using System.Diagnostics;
using Silk.NET.OpenGL;

namespace Corvalt;

/// <summary>Draws what the main camera sees. Made after the window has opened, disposed before it closes.</summary>
public sealed class Renderer : IDisposable
{
    /// <summary>For each pixel at full quality; every GL 3.3 has this many.</summary>
    const int Samples = 4;

    /// <summary>Milliseconds for a picture, of a thirtieth and of a twentieth of a second; the game and the UI need the rest.</summary>
    const double LivelyBudget = 25, CalmBudget = 42;

    /// <summary>The fewest pixels of a picture. A calm one never shrinks in a window of the usual size.</summary>
    const float LivelyPixels = 320_000, CalmPixels = 540_000;

    readonly Device device = new();
    readonly Sighting sighting = new();
    readonly PictureScale? lively, calm;
    readonly MeshBatches batches;
    readonly ToonLight light;
    readonly OpaquePasses opaque;
    readonly TranslucentPass translucent;
    readonly ParticlePass particles;
    readonly TrailPass trails;
    readonly Crowds? crowds;
    readonly Finishing finishing;

    /// <summary>The cheap picture shrinks to hold its speed only when it was chosen automatically.</summary>
    public Renderer(Quality quality = Quality.Automatic)
    {
        if (quality == Quality.Automatic && device.IsSoftware)
            (lively, calm) = (new(LivelyBudget, LivelyPixels), new(CalmBudget, CalmPixels));
        Quality = quality == Quality.Cheap || lively is not null ? Quality.Cheap : Quality.Full;

        device.Gl.TakeOver();
        batches = new(device);
        light = new(device.Gl, fine: Quality == Quality.Full);
        opaque = new(device, batches, light);
        translucent = new(device, batches, light);
        particles = new(device, batches);
        trails = new(device);
        if (Quality == Quality.Cheap) crowds = new(batches);
        finishing = new(device, Quality == Quality.Full ? Samples : 0);
        device.Gl.HandBack(Screen.Width, Screen.Height);
    }

    /// <summary>Cheap or full, never automatic.</summary>
    public Quality Quality { get; }

    /// <summary>Those of the last frame.</summary>
    public int DrawCalls => device.DrawCalls;

    /// <summary>The part of the window's width and height at which the last frame was drawn.</summary>
    public float Scale { get; private set; } = 1;

    /// <summary>What the last frame took outside the driver: culling, sorting and batching.</summary>
    public TimeSpan OwnTime { get; private set; }

    /// <summary>Fills the window's framebuffer, whatever state others left behind.</summary>
    public void Draw(int width, int height)
    {
        if (width <= 0 || height <= 0) return;
        device.DrawCalls = 0;
        device.Gl.TakeOver();
        batches.BeginFrame();
        if (Camera.Main is { } camera)
        {
            DrawWorld(new(camera, Atmosphere.Current), width, height);
        }
        else
        {
            device.Gl.BindFramebuffer(FramebufferTarget.Framebuffer, 0);
            Clear(Atmosphere.Current.Sky.WithAlpha(1));
        }
        device.Gl.HandBack(width, height);
    }

    public void Dispose()
    {
        foreach (var owned in (IDisposable[])[finishing, trails, particles, translucent, opaque, light, batches, device]) owned.Dispose();
    }

    void DrawWorld(in View view, int width, int height)
    {
        long start = Stopwatch.GetTimestamp();
        sighting.Look(view.Camera, view.Air.ToSun);
        light.Fit.Fit(view.Camera, view.Air, sighting.CasterBounds);
        particles.Gather(view);
        opaque.Gather(sighting);
        crowds?.Simplify();
        OwnTime = Stopwatch.GetElapsedTime(start);

        var adaptive = view.Air.IsCalm ? calm : lively;
        Scale = MathF.Min(Screen.RenderScale, adaptive?.For(width, height) ?? 1);
        int scaledHeight = Maths.CeilToInt(height * Scale);
        opaque.DrawShadows(view);
        finishing.Begin(Maths.CeilToInt(width * Scale), scaledHeight);
        Clear(view.Air.Sky.WithAlpha(0));
        opaque.DrawLit(view, sighting.Lights);
        device.Flush();
        opaque.DrawOutlines(view, scaledHeight);
        BeginBlending();
        particles.DrawStains(view);
        translucent.Draw(view, sighting);
        device.Gl.Disable(EnableCap.CullFace);
        trails.Draw(view);
        EndBlending();

        // Neither an aura nor the trail of its own rocket may tint a figure that must be found.
        opaque.DrawHaloed(view, sighting.Lights, scaledHeight);
        opaque.DrawForemost(view, sighting.Lights, scaledHeight);
        BeginBlending();
        device.Gl.Disable(EnableCap.CullFace);
        particles.Draw(view);
        EndBlending();
        opaque.DrawThroughParticles(view, sighting.Lights, scaledHeight);
        BeginBlending();
        translucent.DrawEdges(view);
        EndBlending();
        finishing.Present(width, height, view.Air);
        if (batches.Used.Count > 0) device.IsRehearsing = false;
        if (adaptive is null) return;

        // A software renderer works on other threads; only waiting for them shows what the picture cost.
        device.Gl.Finish();
        adaptive.Record(Stopwatch.GetElapsedTime(start).TotalMilliseconds, width, height);
    }

    // The picture's alpha holds its glow, so how much a pixel covers comes from the shaders' second output.
    void BeginBlending()
    {
        var gl = device.Gl;
        gl.Enable(EnableCap.Blend);
        gl.BlendFunc(BlendingFactor.One, (BlendingFactor)GLEnum.OneMinusSrc1Color);
        gl.DepthMask(false);
        gl.CullFace(TriangleFace.Back);
    }

    void EndBlending()
    {
        device.Gl.Disable(EnableCap.Blend);
        device.Gl.Enable(EnableCap.CullFace);
        device.Gl.DepthMask(true);
    }

    void Clear(Colour colour)
    {
        device.Gl.ClearColor(colour.R, colour.G, colour.B, colour.A);
        device.Gl.Clear(ClearBufferMask.ColorBufferBit | ClearBufferMask.DepthBufferBit | ClearBufferMask.StencilBufferBit);
    }
}
