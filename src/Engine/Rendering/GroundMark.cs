namespace Engine;

public enum MarkShape { Circle, Arc, Strip }

/// <summary>
/// A flat translucent shape on the ground below its object, pointing where that faces. Its material gives the colour and how much
/// is filled. It is drawn straight from these fields, so a change shows at once.
/// </summary>
public sealed class GroundMark : MaterialVisual
{
    /// <summary>The height of a mark, above whatever is painted on the ground.</summary>
    const float Height = 0.04f;

    /// <summary>Circles and arcs fill from the centre, strips from their near end.</summary>
    public MarkShape Shape;
    /// <summary>The radius of a circle or arc.</summary>
    public float Radius = 1;
    /// <summary>Degrees that an arc opens.</summary>
    public float Angle = 90;
    /// <summary>The size of a strip, across and along.</summary>
    public float Width = 1, Length = 1;
    /// <summary>How far up and down a strip's bounds reach.</summary>
    public float Depth = 1;
    /// <summary>From the object to a strip's middle: across and along.</summary>
    public Vector2 Pivot;
    /// <summary>From 0 for a bare border to 1: how strongly the unfilled inside is tinted.</summary>
    public float Inside = 0.22f;
    /// <summary>Its border is also drawn across whatever stands on it, so that a crowd cannot hide it.</summary>
    public bool ShowsThrough;
    /// <summary>It is hatched, and its edge stands out from any crowd, the more the fuller it is.</summary>
    public bool Warns;

    /// <summary>Half a strip's length. Setting it keeps the proportion.</summary>
    public float HalfSize
    {
        get => Length / 2;
        set
        {
            float length = MathF.Max(2 * value, 0.001f);
            (Width, Length) = (Length > 0 ? Width * length / Length : Width, length);
        }
    }

    /// <summary>Takes the square from -1 to 1 in x and z to the place of the mark, level however its object is tilted.</summary>
    public Matrix4x4 Placement
    {
        get
        {
            var scale = Vector3.Abs(Transform.WorldScale);
            var (half, middle) = Shape == MarkShape.Strip
                ? (new Vector3(Width, Depth, Length) / 2, Pivot.OnGround)
                : (new(Radius), default);
            var heading = Transform.Forward.Flat.Normalized is var flat && flat != Vector3.Zero ? flat : Transform.Up;
            var turn = Quaternion.FromYaw(heading.Yaw);
            var centre = (Transform.Position + turn * (middle * scale)) with { Y = Height };
            return (Matrix4x4.CreateScale(half * scale) * Matrix4x4.CreateFromQuaternion(turn)) with { Translation = centre };
        }
    }

    public override Bounds Bounds => new Bounds(default, new(2)).Transformed(Placement);
}
