namespace Engine;

/// <summary>Looks along its own +z at the world; the main one is what the window shows.</summary>
public sealed class Camera : Component
{
    /// <summary>Width by height of the window that pictures are composed for.</summary>
    public const float Portrait = 9f / 16;

    static readonly List<Camera> running = [];

    /// <summary>Vertical, in degrees.</summary>
    public float FieldOfView = 46;

    /// <summary>The nearest and the farthest distance that is drawn.</summary>
    public float Near = 0.3f, Far = 200;

    /// <summary>The running camera that was activated last.</summary>
    public static Camera? Main => running.Count > 0 ? running[^1] : null;

    public static float Aspect => (float)Screen.Width / Screen.Height;

    /// <summary>Half the picture's width and height at distance 1. A window narrower than portrait keeps the width.</summary>
    public Vector2 Spread => SpreadOf(FieldOfView);

    /// <summary>Left-handed, with depth from -1 at the near plane to 1 at the far one.</summary>
    public Matrix4x4 Projection => new(
        1 / Spread.X, 0, 0, 0,
        0, 1 / Spread.Y, 0, 0,
        0, 0, (Far + Near) / (Far - Near), 1,
        0, 0, -2 * Far * Near / (Far - Near), 0);

    /// <summary>For places that are counted from a point of the world, which keeps them exact however far out that is.</summary>
    public Matrix4x4 ViewFrom(Vector3 origin) =>
        Matrix4x4.CreateTranslation(origin - Transform.Position) * Matrix4x4.CreateFromQuaternion(Quaternion.Conjugate(Transform.Rotation));

    /// <summary>0 to 1 across the screen from the bottom left, with the depth in z, which is negative behind the camera.</summary>
    public Vector3 WorldToViewport(Vector3 point)
    {
        var seen = Transform.DirectionToLocal(point - Transform.Position);
        return seen.Z == 0 ? Vector3.Zero : new((seen.XY / (Spread * seen.Z) + Vector2.One) / 2, seen.Z);
    }

    public Vector3 ViewportToWorld(Vector3 point) =>
        Transform.Position + Transform.DirectionToWorld(new Vector3((point.XY * 2 - Vector2.One) * Spread, 1) * point.Z);

    /// <summary>Pixels from the bottom left, with the depth in z.</summary>
    public Vector3 WorldToScreen(Vector3 point) => WorldToViewport(point) * new Vector3(Screen.Size, 1);

    public Vector3 ScreenToWorld(Vector3 point) => ViewportToWorld(point / new Vector3(Screen.Size, 1));

    /// <summary>Fills in left, right, bottom, top, near and far, each with its normal pointing inwards.</summary>
    public void Planes(Span<Plane> planes)
    {
        var (spread, position, rotation) = (Spread, Transform.Position, Transform.Rotation);
        planes[0] = Facing(new(1, 0, spread.X));
        planes[1] = Facing(new(-1, 0, spread.X));
        planes[2] = Facing(new(0, 1, spread.Y));
        planes[3] = Facing(new(0, -1, spread.Y));
        planes[4] = Facing(Vector3.Forward, -Near);
        planes[5] = Facing(-Vector3.Forward, Far);

        Plane Facing(Vector3 local, float shift = 0)
        {
            var normal = rotation * local.Normalized;
            return new(normal, shift - Vector3.Dot(normal, position));
        }
    }

    /// <summary>False only for a box that lies wholly outside one of the planes.</summary>
    public static bool Sees(ReadOnlySpan<Plane> planes, Bounds bounds)
    {
        foreach (var plane in planes)
            if (Plane.DotCoordinate(plane, bounds.Centre) + Vector3.Dot(Vector3.Abs(plane.Normal), bounds.Extents) < 0) return false;
        return true;
    }

    internal static Vector2 SpreadOf(float fieldOfView) =>
        new Vector2(Aspect, 1) * MathF.Tan(fieldOfView * Maths.ToRadians / 2) * MathF.Max(1, Portrait / Aspect);

    protected override void OnActivated() => running.Add(this);
    protected override void OnDeactivated() => running.Remove(this);
}
