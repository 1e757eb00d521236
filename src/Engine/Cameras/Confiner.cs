namespace Engine;

/// <summary>
/// Holds the <see cref="VirtualCamera"/> beside it in, so that an area of the ground fills the picture; one too small for that stands
/// in its middle. For a camera with a <see cref="Framing"/> that looks down along z.
/// </summary>
public sealed class Confiner : Component
{
    /// <summary>Without one the camera is free.</summary>
    public Bounds? Area;

    /// <summary>The shares of the picture that may show what lies beyond the area.</summary>
    public float Sides, Top, Bottom;

    /// <param name="offset">From the followed point to the camera.</param>
    internal Vector3 Hold(Vector3 wanted, Vector3 offset, Quaternion rotation, Vector2 spread)
    {
        if (Area is not { } area) return wanted;
        float z = Within(wanted.Z, area.Min.Z - GroundAt(2 * Bottom - 1), area.Max.Z - GroundAt(1 - 2 * Top));

        // The picture narrows towards the camera: its width counts where the target stands.
        float depth = Vector3.Dot(Vector3.Forward * (wanted.Z - z) - offset, rotation * Vector3.Forward);
        float reach = spread.X * depth * (1 - 2 * Sides);
        return new(Within(wanted.X, area.Min.X + reach, area.Max.X - reach), wanted.Y, z);

        float GroundAt(float upThePicture)
        {
            var ray = rotation * new Vector3(0, upThePicture * spread.Y, 1);
            return offset.Z - ray.Z * offset.Y / ray.Y;
        }
    }

    static float Within(float value, float least, float most) => least < most ? Maths.Clamp(value, least, most) : (least + most) / 2;
}
