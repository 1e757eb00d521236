using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Corvalt;

/// <summary>The window's GL context, and the manners of sharing it with Raylib and Skia.</summary>
static unsafe class OpenGl
{
    /// <summary>As many as any shader of ours reads.</summary>
    const int TextureUnits = 3;

    static readonly string[] SoftwareNames = ["llvmpipe", "softpipe", "swrast", "SwiftShader", "Software", "Basic Render", "GDI Generic"];

    public static GL Connect() => GL.GetApi(Find);

    public static bool IsSoftware(this GL gl) =>
        gl.GetStringS(StringName.Renderer) is { } name
        && SoftwareNames.Any(part => name.Contains(part, StringComparison.OrdinalIgnoreCase));

    /// <summary>Undoes whatever another user of the context may have left switched on.</summary>
    public static void TakeOver(this GL gl)
    {
        gl.Disable(EnableCap.ScissorTest);
        gl.Disable(EnableCap.StencilTest);
        gl.Disable(EnableCap.Blend);
        gl.Disable(EnableCap.Dither);
        gl.Disable(EnableCap.FramebufferSrgb);
        gl.Enable(EnableCap.Multisample);
        gl.Enable(EnableCap.DepthTest);
        gl.Enable(EnableCap.CullFace);
        gl.DepthFunc(DepthFunction.Lequal);
        gl.DepthMask(true);
        gl.ColorMask(true, true, true, true);
        gl.BlendEquation(BlendEquationModeEXT.FuncAdd);
        gl.BindBuffer(BufferTargetARB.PixelUnpackBuffer, 0);
        for (uint unit = 0; unit < TextureUnits; unit++) gl.BindSampler(unit, 0);
    }

    /// <summary>Leaves the window's framebuffer bound, in the state Raylib starts with.</summary>
    public static void HandBack(this GL gl, int width, int height)
    {
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, 0);
        gl.Viewport(0, 0, (uint)width, (uint)height);
        gl.BindVertexArray(0);
        gl.UseProgram(0);
        gl.ActiveTexture(TextureUnit.Texture0);
        gl.Disable(EnableCap.DepthTest);
        gl.Enable(EnableCap.CullFace);
        gl.FrontFace(FrontFaceDirection.Ccw);
        gl.CullFace(TriangleFace.Back);
        gl.Enable(EnableCap.Blend);
        gl.BlendFunc(BlendingFactor.SrcAlpha, BlendingFactor.OneMinusSrcAlpha);
    }

    /// <summary>Binds a new buffer that holds the data.</summary>
    public static uint NewBuffer<T>(this GL gl, BufferTargetARB target, ReadOnlySpan<T> data) where T : unmanaged
    {
        uint buffer = gl.GenBuffer();
        gl.BindBuffer(target, buffer);
        gl.BufferData(target, data, BufferUsageARB.StaticDraw);
        return buffer;
    }

    /// <summary>Describes the bound buffer as tightly packed float attributes of these sizes.</summary>
    public static void Attributes(this GL gl, uint first, bool perInstance, params ReadOnlySpan<int> sizes)
    {
        int stride = 0, offset = 0;
        foreach (int size in sizes) stride += size * sizeof(float);
        foreach (int size in sizes)
        {
            gl.EnableVertexAttribArray(first);
            gl.VertexAttribPointer(first, size, VertexAttribPointerType.Float, false, (uint)stride, (void*)offset);
            gl.VertexAttribDivisor(first++, perInstance ? 1u : 0);
            offset += size * sizeof(float);
        }
    }

    // Raylib keeps its loader to itself, so the system is asked. What it does not export, its driver hands out by name.
    static nint Find(string name)
    {
        var (file, loaderName) = OperatingSystem.IsWindows() ? ("opengl32.dll", "wglGetProcAddress")
            : OperatingSystem.IsMacOS() ? ("/System/Library/Frameworks/OpenGL.framework/OpenGL", null)
            : ("libGL.so.1", "glXGetProcAddressARB");
        nint library = NativeLibrary.Load(file);
        if (NativeLibrary.TryGetExport(library, name, out nint exported) || loaderName is null) return exported;

        var loader = (delegate* unmanaged<byte*, nint>)NativeLibrary.GetExport(library, loaderName);
        fixed (byte* text = System.Text.Encoding.ASCII.GetBytes(name + '\0')) return loader(text);
    }
}
