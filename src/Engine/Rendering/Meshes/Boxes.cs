namespace Engine;

/// <summary>Boxes about their centre, whose top may be narrower or wider than their bottom.</summary>
static class Boxes
{
    /// <summary>The largest bevel, as a part of the shortest side.</summary>
    const float WidestBevel = 0.45f;

    static readonly int[] Signs = [-1, 1];

    public static Shape Of(Vector3 size, float bevel, float taper, bool faceted)
    {
        var shape = new Shape();
        bevel = MathF.Min(bevel, WidestBevel * MathF.Min(size.X, MathF.Min(size.Y, size.Z)));

        for (int axis = 0; axis < 3; axis++)
        {
            int u = (axis + 1) % 3, v = (axis + 2) % 3;
            foreach (int s in Signs) shape.OuterFace(At(axis, s, -1, -1), At(axis, s, 1, -1), At(axis, s, 1, 1), At(axis, s, -1, 1));
            foreach (int su in Signs)
                foreach (int sv in Signs) shape.OuterFace(At(u, -1, su, sv), At(u, 1, su, sv), At(v, 1, su, sv), At(v, -1, su, sv));

            Corner At(int face, int along, int su, int sv) => CornerOf(face, new Vector3 { [axis] = along, [u] = su, [v] = sv });
        }
        for (int i = 0; i < 8; i++)
        {
            var signs = new Vector3(Signs[i & 1], Signs[i >> 1 & 1], Signs[i >> 2]);
            shape.OuterFace(CornerOf(0, signs), CornerOf(1, signs), CornerOf(2, signs));
        }
        return shape;

        // A bevel's corners carry the normals of the faces they touch, so the light rolls round the edge.
        Corner CornerOf(int face, Vector3 signs)
        {
            var point = signs * (size / 2 - new Vector3(bevel) { [face] = 0 });
            float width = float.Lerp(1, taper, point.Y / size.Y + 0.5f);
            var normal = new Vector3 { [face] = signs[face] };
            if (face != 1) normal.Y = (1 - taper) * size[face] / 2 / size.Y;
            return new(point * new Vector3(width, 1, width), faceted ? default : normal.Normalized);
        }
    }
}
