using Silk.NET.OpenGL;

namespace Corvalt;

/// <summary>Owns the target that the world is drawn into, and takes that to the window with glow, smooth edges and vignette.</summary>
sealed class Finishing(Device device, int samples) : IDisposable
{
    /// <summary>Glow is blurred at about this height, so it spreads equally far in every window.</summary>
    const int GlowHeight = 240;

    readonly GL gl = device.Gl;
    readonly Shader gather = new(device.Gl, "Blur", "GATHER"), blur = new(device.Gl, "Blur");
    readonly Shader finish = new(device.Gl, "Finish", samples > 0 ? [] : ["SMOOTH"]);

    Targets? targets;

    public void Begin(int width, int height)
    {
        if (targets?.World.Size != new Vector2(width, height))
        {
            targets?.Dispose();
            int glowWidth = GlowHeight * width / height;
            targets = new(
                Target.WithDepth(gl, width, height, samples), Target.Flat(gl, width, height),
                Target.Flat(gl, glowWidth, GlowHeight), Target.Flat(gl, glowWidth, GlowHeight));
        }
        targets.World.Bind();
    }

    public void Present(int width, int height, Atmosphere air)
    {
        var (scene, spare, glow, halfBlurred) = targets!;
        gl.Disable(EnableCap.DepthTest);
        gl.Disable(EnableCap.CullFace);
        gl.Disable(EnableCap.Blend);
        if (samples > 0)
        {
            scene.CopyTo(spare);
            scene = spare;
        }

        Filter(gather, scene, glow, new Vector2(0.25f) / glow.Size);
        Filter(blur, glow, halfBlurred, Vector2.UnitX / glow.Size);
        Filter(blur, halfBlurred, glow, Vector2.UnitY / glow.Size);

        // Stretching takes a shader of the driver's own. What this draws is covered below.
        if (device.IsRehearsing && samples == 0) glow.StretchToWindow(width, height);

        // Edges are smoothed at the picture's own size, which takes a pass more. Resolved samples are enlarged as they are read.
        bool enlarged = samples == 0 && scene.Size != new Vector2(width, height);
        if (enlarged) spare.Bind();
        else BindWindow(width, height);
        finish.Use();
        finish.Set("scene", scene);
        finish.Set("glow", glow, unit: 1);
        finish.Set("texel", Vector2.One / scene.Size);
        finish.Set("vignette", air.Vignette);
        finish.Set("edge", air.Edge);
        device.Cover();
        if (enlarged) spare.StretchToWindow(width, height);
    }

    public void Dispose()
    {
        foreach (var owned in (IDisposable?[])[gather, blur, finish, targets]) owned?.Dispose();
    }

    void BindWindow(int width, int height)
    {
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, 0);
        gl.Viewport(0, 0, (uint)width, (uint)height);
    }

    void Filter(Shader shader, Target from, Target to, Vector2 stride)
    {
        to.Bind();
        shader.Use();
        shader.Set("source", from);
        shader.Set("stride", stride);
        device.Cover();
    }

    /// <summary>The spare one takes the resolved samples or else the picture to be enlarged; no quality needs both.</summary>
    sealed record Targets(Target World, Target Spare, Target Glow, Target HalfBlurred) : IDisposable
    {
        public void Dispose()
        {
            foreach (var target in (Target[])[World, Spare, Glow, HalfBlurred]) target.Dispose();
        }
    }
}
