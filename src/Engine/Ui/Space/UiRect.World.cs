namespace Engine;

// Between the rectangle's own space, the canvas and the screen.
public sealed partial class UiRect
{
    /// <summary>The nearest canvas at or above it.</summary>
    public Canvas? Canvas => Object.InParents<Canvas>();

    public Vector3 WorldCentre => new(ToWorld(Area.Centre), 0);

    /// <summary>Its middle in pixels.</summary>
    public Vector2 ScreenCentre => ToScreen(Area.Centre);

    /// <summary>Own space to the canvas with the depth dropped, so that a turn about x or y shows as foreshortening.</summary>
    public Matrix3x2 LocalToCanvas
    {
        get
        {
            ref readonly var world = ref LocalToWorld;
            return new(world.M11, world.M12, world.M21, world.M22, world.M41, world.M42);
        }
    }

    /// <summary>The smallest upright area of the canvas that holds it.</summary>
    public Rect WorldArea
    {
        get
        {
            var matrix = LocalToCanvas;
            var extent = Vector2.Abs(matrix.X * size.X) + Vector2.Abs(matrix.Y * size.Y);
            return new(ToWorld(Area.Centre) - extent / 2, extent);
        }
    }

    float PixelsPerUnit => Canvas?.Scale ?? 1;

    /// <summary>Bottom left first, then clockwise.</summary>
    public Vector3[] WorldCorners()
    {
        var (min, max) = (Area.Min, Area.Max);
        return [new(ToWorld(min), 0), new(ToWorld(new(min.X, max.Y)), 0), new(ToWorld(max), 0), new(ToWorld(new(max.X, min.Y)), 0)];
    }

    public Vector2 ToWorld(Vector2 local) => Vector2.Transform(local, LocalToCanvas);

    /// <summary>A rectangle that is scaled to nothing gives zero.</summary>
    public Vector2 ToLocal(Vector2 world) => Matrix3x2.Invert(LocalToCanvas, out var inverse) ? Vector2.Transform(world, inverse) : default;

    public Vector2 ToScreen(Vector2 local) => ToWorld(local) * PixelsPerUnit + Screen.Size / 2;

    /// <summary>From pixels to its own space.</summary>
    public Vector2 FromScreen(Vector2 point) => ToLocal((point - Screen.Size / 2) / PixelsPerUnit);

    public bool ContainsWorld(Vector2 point) =>
        Matrix3x2.Invert(LocalToCanvas, out var inverse) && Area.Contains(Vector2.Transform(point, inverse));

    public bool ContainsScreen(Vector2 point) => ContainsWorld((point - Screen.Size / 2) / PixelsPerUnit);
}
