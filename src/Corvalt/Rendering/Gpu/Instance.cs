namespace Corvalt;

/// <summary>One drawn thing: the columns of its world matrix, its tint, and four numbers whose meaning the shader decides.</summary>
readonly record struct Instance(Vector4 X, Vector4 Y, Vector4 Z, Colour Tint, Vector4 Style)
{
    public Matrix4x4 World => Matrix4x4.Transpose(Matrix4x4.Create(X, Y, Z, Vector4.UnitW));

    public static Instance At(in Matrix4x4 world, Colour tint, Vector4 style)
    {
        var columns = Matrix4x4.Transpose(world);
        return new(columns.X, columns.Y, columns.Z, tint, style);
    }
}
