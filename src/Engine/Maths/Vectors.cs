namespace Engine;

/// <summary>Directions by name, and the safe forms of what can divide by zero.</summary>
public static class Vectors
{
    const float Shortest = 1e-5f;

    extension(Vector3 v)
    {
        public static Vector3 Right => Vector3.UnitX;
        public static Vector3 Up => Vector3.UnitY;
        public static Vector3 Down => -Vector3.UnitY;
        public static Vector3 Forward => Vector3.UnitZ;

        /// <summary>Yaw 0 faces +z, 90 faces +x.</summary>
        public static Vector3 FromYaw(float degrees)
        {
            var (sin, cos) = MathF.SinCos(degrees * Maths.ToRadians);
            return new(sin, 0, cos);
        }

        /// <summary>Unsigned, in degrees; 0 when either has no length.</summary>
        public static float Angle(Vector3 a, Vector3 b)
        {
            float lengths = MathF.Sqrt(a.LengthSquared() * b.LengthSquared());
            return lengths < 1e-15f ? 0 : MathF.Acos(Maths.Clamp(Vector3.Dot(a, b) / lengths, -1, 1)) * Maths.ToDegrees;
        }

        public static Vector3 MoveTowards(Vector3 from, Vector3 to, float most) =>
            Vector3.Distance(from, to) <= most ? to : from + (to - from).Normalized * most;

        /// <summary>Zero when it is too short to have a direction.</summary>
        public Vector3 Normalized => v.Length() is var length and > Shortest ? v / length : Vector3.Zero;

        public float Yaw => MathF.Atan2(v.X, v.Z) * Maths.ToDegrees;

        /// <summary>Without its height.</summary>
        public Vector3 Flat => new(v.X, 0, v.Z);

        public Vector2 XY => new(v.X, v.Y);
        public Vector2 XZ => new(v.X, v.Z);

        public Vector3 Limited(float length) => v.LengthSquared() > length * length ? v.Normalized * length : v;
    }

    extension(Vector2 v)
    {
        public static bool Approx(Vector2 a, Vector2 b) => Vector2.DistanceSquared(a, b) < 1e-10f;

        /// <summary>Zero when it is too short to have a direction.</summary>
        public Vector2 Normalized => v.Length() is var length and > Shortest ? v / length : Vector2.Zero;

        /// <summary>As x and z.</summary>
        public Vector3 OnGround => new(v.X, 0, v.Y);

        public Vector2 Limited(float length) => v.LengthSquared() > length * length ? v.Normalized * length : v;
    }
}
