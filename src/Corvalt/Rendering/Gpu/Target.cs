/*
 * Wraps a framebuffer together with the textures and renderbuffers attached to it. The factory
 * methods create and bind the framebuffer, then attach storage of its size, so a new target is
 * left bound. After that, Bind directs drawing into it, and its contents are either sampled
 * through Texture or blitted to another target or the window. These calls change OpenGL's global
 * bindings and do not restore them.
 */
using Silk.NET.OpenGL;

namespace Corvalt;

/// <summary>A picture that is drawn into and then read as a texture.</summary>
sealed unsafe class Target : IDisposable
{
    readonly GL gl;
    readonly uint framebuffer;
    readonly List<uint> renderbuffers = [];

    Target(GL gl, int width, int height)
    {
        this.gl = gl;
        // A side of zero would leave the framebuffer incomplete. A glow width of 240 * 4 / 1000,
        // for one, rounds down to 0 and becomes 1 here.
        Width = Math.Max(1, width);
        Height = Math.Max(1, height);
        framebuffer = gl.GenFramebuffer();
        // Attachments go to the bound framebuffer, so this must precede AddTexture and AddBuffer.
        Bind();
    }

    public int Width { get; }
    public int Height { get; }
    public Vector2 Size => new(Width, Height);

    /// <summary>None for a multisampled target, which has to be copied to a plain one first.</summary>
    public uint Texture { get; private set; }

    public static Target Flat(GL gl, int width, int height)
    {
        var target = new Target(gl, width, height);
        target.AddTexture(FramebufferAttachment.ColorAttachment0, InternalFormat.Rgba8, PixelFormat.Rgba);
        return target;
    }

    public static Target WithDepth(GL gl, int width, int height, int samples)
    {
        // With samples, colour goes into a renderbuffer and Texture stays 0; without, Flat
        // supplies a texture. Depth takes the same sample count as colour, since a mismatch would
        // make the framebuffer incomplete.
        var target = samples > 0 ? new Target(gl, width, height) : Flat(gl, width, height);
        if (samples > 0) target.AddBuffer(FramebufferAttachment.ColorAttachment0, InternalFormat.Rgba8, samples);
        target.AddBuffer(FramebufferAttachment.DepthStencilAttachment, InternalFormat.Depth24Stencil8, samples);
        return target;
    }

    /// <summary>Depth alone; reading it compares.</summary>
    public static Target ForShadows(GL gl, int size)
    {
        var target = new Target(gl, size, size);
        target.AddTexture(FramebufferAttachment.DepthAttachment, InternalFormat.DepthComponent16, PixelFormat.DepthComponent);
        // This reaches the new texture because AddTexture leaves it bound.
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureCompareMode, (int)GLEnum.CompareRefToTexture);
        // There is no colour attachment, so drawing and reading colour are both turned off to keep
        // the framebuffer complete.
        gl.DrawBuffer(DrawBufferMode.None);
        gl.ReadBuffer(ReadBufferMode.None);
        return target;
    }

    public void Bind()
    {
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, framebuffer);
        gl.Viewport(0, 0, (uint)Width, (uint)Height);
    }

    public void CopyTo(Target other)
    {
        // Bind sets both the drawing and the reading side, so the reading side is redirected
        // afterwards; the other way round, the other target would be copied onto itself. Both
        // rectangles use this target's size, as resolving samples demands, so the two should be
        // equally large. The other target stays bound for drawing.
        other.Bind();
        gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, framebuffer);
        gl.BlitFramebuffer(0, 0, Width, Height, 0, 0, Width, Height, ClearBufferMask.ColorBufferBit, BlitFramebufferFilter.Nearest);
    }

    public void StretchToWindow(int width, int height)
    {
        gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, framebuffer);
        // Framebuffer 0 is the window. The source must not be multisampled unless the sizes match,
        // because OpenGL refuses to resolve and scale in one blit. The viewport stays as it was.
        gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, 0);
        gl.BlitFramebuffer(0, 0, Width, Height, 0, 0, width, height, ClearBufferMask.ColorBufferBit, BlitFramebufferFilter.Linear);
    }

    public void Dispose()
    {
        gl.DeleteFramebuffer(framebuffer);
        // Texture is 0 for a multisampled target, and OpenGL ignores deleting 0.
        gl.DeleteTexture(Texture);
        renderbuffers.ForEach(gl.DeleteRenderbuffer);
    }

    void AddTexture(FramebufferAttachment attachment, InternalFormat format, PixelFormat pixels)
    {
        const TextureTarget Plane = TextureTarget.Texture2D;
        Texture = gl.GenTexture();
        gl.BindTexture(Plane, Texture);
        // The null pointer reserves storage without filling it, so the contents are undefined
        // until cleared or drawn.
        gl.TexImage2D(Plane, 0, format, (uint)Width, (uint)Height, 0, pixels, PixelType.UnsignedByte, null);
        // The default filter expects mipmaps; with level 0 alone the texture could not be sampled.
        gl.TexParameter(Plane, TextureParameterName.TextureMinFilter, (int)GLEnum.Linear);
        gl.TexParameter(Plane, TextureParameterName.TextureMagFilter, (int)GLEnum.Linear);
        // Reads beyond the border, as a blur makes, repeat the edge pixel instead of wrapping to
        // the opposite side.
        gl.TexParameter(Plane, TextureParameterName.TextureWrapS, (int)GLEnum.ClampToEdge);
        gl.TexParameter(Plane, TextureParameterName.TextureWrapT, (int)GLEnum.ClampToEdge);
        gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, attachment, Plane, Texture, 0);
    }

    void AddBuffer(FramebufferAttachment attachment, InternalFormat format, int samples)
    {
        uint buffer = gl.GenRenderbuffer();
        renderbuffers.Add(buffer);
        gl.BindRenderbuffer(RenderbufferTarget.Renderbuffer, buffer);
        // Zero samples gives ordinary single-sampled storage, so WithDepth needs no second path
        // for its depth.
        gl.RenderbufferStorageMultisample(RenderbufferTarget.Renderbuffer, (uint)samples, format, (uint)Width, (uint)Height);
        gl.FramebufferRenderbuffer(FramebufferTarget.Framebuffer, attachment, RenderbufferTarget.Renderbuffer, buffer);
    }
}
