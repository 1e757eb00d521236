/*
 * Builds a GPU program from embedded GLSL text and hands it values by name. The constructor puts
 * the defines and the shared Common text before the named file, compiles the result once per stage
 * and links both, throwing with the driver's log if either step fails. Every setter writes to
 * whichever program is current, so Use has to come before Set.
 */
using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Corvalt;

/// <summary>A program made from one file of the Shaders folder, which holds both of its stages.</summary>
sealed unsafe class Shader : IDisposable
{
    readonly GL gl;
    readonly uint program;
    readonly Dictionary<string, int> uniforms = [];

    public Shader(GL gl, string name, params string[] defines)
    {
        this.gl = gl;
        program = gl.CreateProgram();
        // The line directive makes compile errors count from the top of the named file. It must
        // begin a line, so Common has to end with a line break.
        string source = string.Concat(defines.Select(define => $"#define {define}\n")) + $"{Read("Common")}#line 1\n{Read(name)}";
        // Only this stage sees VERTEX, by which the one source can tell its two halves apart.
        Attach(ShaderType.VertexShader, $"#define VERTEX\n{source}", name);
        Attach(ShaderType.FragmentShader, source, name);
        gl.LinkProgram(program);
        if (gl.GetProgram(program, ProgramPropertyARB.LinkStatus) == 0)
            throw new InvalidOperationException($"{name}.glsl does not link: {gl.GetProgramInfoLog(program)}");
    }

    public void Use() => gl.UseProgram(program);

    public void Set(string name, int value) => gl.Uniform1(Find(name), value);
    public void Set(string name, float value) => gl.Uniform1(Find(name), value);
    public void Set(string name, Vector2 value) => gl.Uniform2(Find(name), value.X, value.Y);
    public void Set(string name, Vector3 value) => gl.Uniform3(Find(name), value.X, value.Y, value.Z);
    public void Set(string name, Colour value) => gl.Uniform4(Find(name), value.R, value.G, value.B, value.A);
    /// <summary>
    /// Nothing is transposed: the rows arrive as GLSL columns, so a shader multiplies matrix by
    /// vector.
    /// </summary>
    public void Set(string name, Matrix4x4 value) => gl.UniformMatrix4(Find(name), 1, false, (float*)&value);
    public void Set(string name, ReadOnlySpan<Vector4> values) => gl.Uniform4(Find(name), MemoryMarshal.Cast<Vector4, float>(values));

    public void Set(string name, Target texture, int unit = 0)
    {
        // The sampler receives the unit's number, not the texture's: unit 1 binds to Texture0 + 1
        // and sets 1.
        gl.ActiveTexture(TextureUnit.Texture0 + unit);
        gl.BindTexture(TextureTarget.Texture2D, texture.Texture);
        Set(name, unit);
    }

    public void Dispose() => gl.DeleteProgram(program);

    static string Read(string name)
    {
        using var reader = new StreamReader(typeof(Shader).Assembly.GetManifestResourceStream($"{name}.glsl")!);
        return reader.ReadToEnd();
    }

    /// <summary>
    /// A name the program lacks is remembered as -1, which OpenGL silently ignores when a value is
    /// set.
    /// </summary>
    int Find(string name) => uniforms.TryGetValue(name, out int place) ? place : uniforms[name] = gl.GetUniformLocation(program, name);

    void Attach(ShaderType stage, string source, string name)
    {
        uint shader = gl.CreateShader(stage);
        gl.ShaderSource(shader, $"#version 330 core\n{source}");
        gl.CompileShader(shader);
        if (gl.GetShader(shader, ShaderParameterName.CompileStatus) == 0)
            throw new InvalidOperationException($"{name}.glsl does not compile: {gl.GetShaderInfoLog(shader)}");
        gl.AttachShader(program, shader);
        // This only marks the shader; it lives on until the program it is attached to is deleted.
        gl.DeleteShader(shader);
    }
}
