namespace Engine;

/// <summary>
/// The box in which the sun sees the shadows of one picture. It moves in whole texels and changes its size rarely,
/// so the edges of shadows stand still while the camera travels.
/// </summary>
public sealed class ShadowFit(int texels)
{
    /// <summary>Nothing above this height is worth spending texels on.</summary>
    const float HighestReceiver = 4;

    /// <summary>Room to grow into when a side is chosen anew.</summary>
    const float Spare = 1.12f;

    /// <summary>The part of a side below which it is chosen anew.</summary>
    const float Wasteful = 0.65f;

    /// <summary>Along the light, to either side of the middle.</summary>
    const float Depth = 60;

    /// <summary>World units kept empty all round: beyond the box its rim is repeated.</summary>
    const float Margin = 0.5f;

    Vector2 size;

    /// <summary>From the world to -1..1 on all axes.</summary>
    public Matrix4x4 ToClip { get; private set; }

    /// <summary>The longer side of a texel, in world units.</summary>
    public float TexelSize => MathF.Max(size.X, size.Y) / texels;

    public void Fit(Camera camera, Atmosphere air, Bounds casters)
    {
        var toSunSpace = Matrix4x4.CreateFromQuaternion(Quaternion.Conjugate(Quaternion.LookRotation(-air.ToSun, Vector3.Forward)));
        var (seen, casting) = (SeenBy(camera, air.ShadowDistance, toSunSpace), casters.Transformed(toSunSpace));
        var (min, max) = (Vector2.Max(seen.Min.XY, casting.Min.XY), Vector2.Min(seen.Max.XY, casting.Max.XY));

        var needed = Vector2.Max(max - min, Vector2.Zero) + new Vector2(2 * Margin);
        size = new(Settle(size.X, needed.X), Settle(size.Y, needed.Y));
        var texel = size / texels;
        var centre = new Vector3(Vector2.Round((min + max) / 2 / texel) * texel, seen.Centre.Z);
        ToClip = toSunSpace * Matrix4x4.CreateTranslation(-centre) * Matrix4x4.CreateScale(2 / size.X, 2 / size.Y, 1 / Depth);
    }

    static float Settle(float side, float needed) => needed > side || needed < side * Wasteful ? needed * Spare : side;

    // Each edge of the view counts from where it sinks to the highest receiver to where it meets the ground or the shadows end.
    static Bounds SeenBy(Camera camera, float distance, in Matrix4x4 toSunSpace)
    {
        var eye = camera.Transform.Position;
        var (min, max) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        for (int corner = 0; corner < 4; corner++)
        {
            var ray = camera.ViewportToWorld(new(corner & 1, corner >> 1, 1)) - eye;
            var near = eye + ray * (ray.Y < 0 ? Maths.Clamp((HighestReceiver - eye.Y) / ray.Y, 0, distance) : 0);
            var far = eye + ray * (ray.Y < 0 ? Maths.Clamp(-eye.Y / ray.Y, 0, distance) : distance);
            foreach (var point in (ReadOnlySpan<Vector3>)[near, far, far.Flat])
            {
                var inSun = Vector3.Transform(point, toSunSpace);
                (min, max) = (Vector3.Min(min, inSun), Vector3.Max(max, inSun));
            }
        }
        return Bounds.Between(min, max);
    }
}
