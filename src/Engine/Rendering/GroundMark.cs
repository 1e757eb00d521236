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

    const float Shortest = 0.01f;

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

    /// <summary>A warning is thinner and paler than others. The border of a round mark that warns of nothing is dashed.</summary>
    public bool IsFaint;

    /// <summary>How near its blow is, from 0 to 1. Unless whoever fills it says so, as much as it is filled.</summary>
    public float Ripeness { get => ripeness ?? ShownMaterial.Fill; set => ripeness = value; }

    float? ripeness;

    float reach = float.PositiveInfinity;

    /// <summary>The part of a strip's length that is shown, from its near end.</summary>
    public float ShownLength => MathF.Min(Length, reach);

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
            var (scale, turn) = (Vector3.Abs(Transform.WorldScale), Turn);
            var (half, middle) = Shape == MarkShape.Strip
                ? (new Vector3(Width, Depth, ShownLength) / 2, Pivot.OnGround + Vector3.Forward * ((ShownLength - Length) / 2))
                : (new(MathF.Min(Radius, reach)), default);
            var centre = (Transform.Position + turn * (middle * scale)) with { Y = Height };
            return (Matrix4x4.CreateScale(half * scale) * Matrix4x4.CreateFromQuaternion(turn)) with { Translation = centre };
        }
    }

    public override Bounds Bounds => new Bounds(default, new(2)).Transformed(Placement);

    Quaternion Turn
    {
        get
        {
            var heading = Transform.Forward.Flat.Normalized is var flat && flat != Vector3.Zero ? flat : Transform.Up;
            return Quaternion.FromYaw(heading.Yaw);
        }
    }

    /// <summary>
    /// Shows no more than what warns somebody on that ground: a strip ends at its edge, and a round mark that reaches nobody is hidden.
    /// It is reckoned from where the mark lies now. Without a ground it is shown whole.
    /// </summary>
    /// <param name="body">The radius of whoever stands there.</param>
    public void KeepTo(Bounds? ground, float body)
    {
        reach = float.PositiveInfinity;
        if (ground is not { } whole) return;

        var (scale, turn, inner) = (Vector3.Abs(Transform.WorldScale), Turn, whole with { Size = whole.Size - new Vector3(2 * body) });
        if (Shape != MarkShape.Strip)
        {
            var away = (Transform.Position - inner.ClosestPoint(Transform.Position)).Flat;
            if (away.Length() >= Radius * scale.X) reach = Shortest;
            return;
        }
        var way = turn * Vector3.Forward;
        float farthest = MathF.Max(UpTo(whole, 0), MathF.Max(UpTo(inner, -1), UpTo(inner, 1)));
        reach = MathF.Max(farthest / scale.Z, Shortest);

        // Along one of its sides, or its middle.
        float UpTo(Bounds area, int side)
        {
            var from = Transform.Position + turn * (new Vector3(Pivot.X + side * Width / 2, 0, Pivot.Y - Length / 2) * scale);
            return MathF.Min(Exit(from.X, way.X, area.Min.X, area.Max.X), Exit(from.Z, way.Z, area.Min.Z, area.Max.Z));
        }

        static float Exit(float from, float step, float least, float most) =>
            step == 0 ? float.PositiveInfinity : ((step > 0 ? most : least) - from) / step;
    }
}
