using Silk.NET.OpenGL;

namespace Corvalt;

/// <summary>One drawn thing: the columns of its world matrix, its tint, and four numbers whose meaning the shader decides.</summary>
readonly record struct Instance(Vector4 X, Vector4 Y, Vector4 Z, Colour Tint, Vector4 Style)
{
    const uint FirstAttribute = 4;

    public Matrix4x4 World => Matrix4x4.Transpose(Matrix4x4.Create(X, Y, Z, Vector4.UnitW));

    /// <summary>Lets the bound vertex array read instances from the bound buffer: one for each thing or one for each corner.</summary>
    public static void Attach(GL gl, bool perInstance) => gl.Attributes(FirstAttribute, perInstance, 4, 4, 4, 4, 4);

    public static Instance At(in Matrix4x4 world, Colour tint, Vector4 style)
    {
        var columns = Matrix4x4.Transpose(world);
        return new(columns.X, columns.Y, columns.Z, tint, style);
    }
}
