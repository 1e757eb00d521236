namespace Content;

/// <summary>The shapes that all cactuses share. Each is about one unit wide and stands round the origin.</summary>
static class CactusShapes
{
    public const uint Spine = 0xFFF3D6;

    const uint Ink = 0x161A2E;

    extension(MeshBuilder m)
    {
        /// <summary>Two angular balls in two tones, one turned into the gaps of the other: ribs for few triangles.</summary>
        public MeshBuilder Ribbed(uint colour, Vector3 at, Vector3 size, int ribs, int rings = 4) => m
            .Ball(colour, at, size, segments: ribs, rings: rings)
            .Ball(EnemyPalette.Shade(colour, -0.3f), at, size * 0.97f, new(0, 180f / ribs, 0), ribs, rings);

        /// <summary>A spine that points away from the origin, that many degrees from upright.</summary>
        public MeshBuilder Prickle(float tilt, float yaw, float from, float length) =>
            m.In(Vector3.Zero, new(tilt, yaw, 0), () => m
                .Cone(Spine, new(0, from + length / 2, 0), new(0.42f * length, length, 0.42f * length), segments: 3));

        /// <summary>A flat star of five petals that faces up.</summary>
        public MeshBuilder Blossom(EnemyPalette palette, Vector3 at, float size, Vector3 turn = default) =>
            m.In(at, turn, size, () => m
                .Sheet(Paint.Plain(palette.Trim), Enumerable.Range(0, 11)
                    .Select(corner => Vector3.FromYaw(corner * 36).XZ * (corner % 2 == 0 ? 0.5f : 0.27f))
                    .Prepend(Vector2.Zero))
                .Quad(Paint.Plain(palette.Glow), new(0, 0.02f, 0), new(0.24f, 0.24f), new(0, 45, 0)));

        /// <summary>Two angry eyes, tilted that many degrees forwards from facing the sky.</summary>
        public MeshBuilder Scowl(Vector3 at, float tilt, float size) => m.In(at, new(tilt, 0, 0), size, () => m.Mirrored(() =>
            m.In(new(0.25f, 0, 0), new(0, 0, -14), () => m
                .Quad(Paint.Plain(0xFFFFFF), Vector3.Zero, new(0.38f, 0.36f))
                .Quad(Paint.Plain(Ink), new(-0.06f, 0.015f, 0.02f), new(0.18f, 0.22f))
                .Quad(Paint.Plain(Ink), new(0, 0.03f, -0.19f), new(0.52f, 0.15f), new(0, 20, 0)))));
    }
}
