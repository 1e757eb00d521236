/*
 * Adds arithmetic, clamping, mirroring and tolerant comparison to Vector2 and Vector3, and
 * distance and rotation in the plane. Vectors are values, so the methods return a new one and the
 * caller must use the result. Mixed calls cross dimensions through ToVector3, which sets z to 0,
 * or through XY, which drops z.
 */
namespace Game;

/// <summary>Changed copies of vectors. A flat vector stands for x and y, not for the ground.</summary>
public static class VectorExtension
{
    /// <summary>
    /// CompareTo in this block answers yes or no and gives no sort order. Its comparison is strict,
    /// so an epsilon of 0 fails even for equal vectors, and a difference of exactly epsilon fails
    /// too.
    /// </summary>
    extension(Vector3 v)
    {
        public Vector2 ToVector2() => v.XY;
        // The flat vector is widened with z = 0, so v keeps its own z.
        public Vector3 Add(Vector2 other) => v + other.ToVector3();
        public Vector3 Sub(Vector2 other) => v - other.ToVector3();
        public Vector3 Translate(float dx, float dy, float dz) => v + new Vector3(dx, dy, dz);
        public Vector3 Translate(Vector3 offset) => v + offset;
        public Vector3 Translate(Vector2 offset) => v.Add(offset);
        public Vector3 SetX(float x) => v with { X = x };
        public Vector3 SetY(float y) => v with { Y = y };
        public Vector3 SetZ(float z) => v with { Z = z };
        public Vector3 FlipX() => v with { X = -v.X };
        public Vector3 FlipY() => v with { Y = -v.Y };
        public Vector3 FlipZ() => v with { Z = -v.Z };
        // One pair of bounds serves all three components: clamping (-2, 0.5, 7) to 0 and 1 gives
        // (0, 0.5, 1).
        public Vector3 Clamp(float min, float max) => Vector3.Clamp(v, new(min), new(max));

        /// <summary>Whether each component differs by less than <paramref name="epsilon"/>.</summary>
        public bool CompareTo(Vector3 other, float epsilon) => Vector3.LessThanAll(Vector3.Abs(v - other), new(epsilon));
    }

    extension(Vector2 v)
    {
        public Vector3 ToVector3() => new(v, 0);
        // The result stays flat, so the z of the other vector is lost.
        public Vector2 Add(Vector3 other) => v + other.XY;
        public Vector2 Sub(Vector3 other) => v - other.XY;
        public Vector2 Translate(float dx, float dy) => v + new Vector2(dx, dy);
        public Vector2 Translate(Vector2 offset) => v + offset;
        // Three offsets lift the vector to three dimensions, starting at z = 0, so the result's z
        // is dz.
        public Vector3 Translate(float dx, float dy, float dz) => v.ToVector3().Translate(dx, dy, dz);
        public Vector2 SetX(float x) => v with { X = x };
        public Vector2 SetY(float y) => v with { Y = y };
        public Vector2 FlipX() => v with { X = -v.X };
        public Vector2 FlipY() => v with { Y = -v.Y };
        public Vector2 Clamp(float min, float max) => Vector2.Clamp(v, new(min), new(max));

        /// <summary>Whether each component differs by less than <paramref name="epsilon"/>.</summary>
        public bool CompareTo(Vector2 other, float epsilon) => Vector2.LessThanAll(Vector2.Abs(v - other), new(epsilon));
    }
}

/// <summary>Distance and turning in the plane.</summary>
public static class VectorExtensions
{
    /// <summary>
    /// This is the squared distance, which spares the root: (0, 0) and (3, 4) give 25. Compare it
    /// with a squared range.
    /// </summary>
    public static float QuadDistance(this Vector2 a, Vector2 b) => Vector2.DistanceSquared(a, b);

    /// <summary>Counter-clockwise.</summary>
    public static Vector2 Rotate2D(this Vector2 v, float degrees) =>
        Vector2.Transform(v, Matrix3x2.CreateRotation(degrees * Maths.ToRadians));
}
