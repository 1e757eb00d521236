namespace Engine;

/// <summary>What one camera sees in one frame, sorted for drawing. Its lists are kept, so looking again makes no garbage.</summary>
public sealed class Sighting
{
    /// <summary>The lowest sun, as the sine of its height, whose shadows are followed to their end.</summary>
    const float LowestSun = 0.2f;

    readonly Plane[] planes = new Plane[6];

    public List<MeshView> Opaque { get; } = [];

    /// <summary>Also those outside the picture whose shadow falls into it.</summary>
    public List<MeshView> Casters { get; } = [];

    /// <summary>Around all the casters.</summary>
    public Bounds CasterBounds { get; private set; }

    /// <summary>In drawing order: by sorting layer, then sorting order, ground marks first, then from far to near.</summary>
    public List<(Visual Visual, float Distance)> Translucent { get; } = [];

    /// <summary>The strongest first.</summary>
    public List<Light> Lights { get; } = [];

    public void Look(Camera camera, Vector3 toSun)
    {
        camera.Planes(planes);
        Opaque.Clear();
        Casters.Clear();
        Translucent.Clear();
        Lights.Clear();

        var eye = camera.Transform.Position;
        var shadowPerHeight = -toSun.Normalized / MathF.Max(toSun.Normalized.Y, LowestSun);
        for (int i = 0; i < Visual.All.Count; i++)
        {
            var visual = Visual.All[i];
            if (visual is MeshView { Mesh: null } or Light { Intensity: <= 0 }) continue;

            var bounds = visual.Bounds;
            bool seen = Camera.Sees(planes, bounds);
            if (visual is MeshView { ShownMaterial.IsOpaque: true } view) AddOpaque(view, bounds, seen, shadowPerHeight);
            else if (seen && visual is Light light) Lights.Add(light);
            else if (seen) Translucent.Add((visual, visual is GroundMark ? float.MaxValue : Vector3.Distance(eye, bounds.Centre)));
        }
        Translucent.Sort(static (a, b) => Rank(a).CompareTo(Rank(b)));
        Lights.Sort(static (a, b) => (b.Intensity * b.Range, a.Serial).CompareTo((a.Intensity * a.Range, b.Serial)));
    }

    static (bool, int, float, long) Rank((Visual Visual, float Distance) entry) =>
        (entry.Visual.SortingLayer == "UI", entry.Visual.SortingOrder, -entry.Distance, entry.Visual.Serial);

    void AddOpaque(MeshView view, Bounds bounds, bool seen, Vector3 shadowPerHeight)
    {
        if (seen) Opaque.Add(view);
        if (!view.ShownMaterial.CastsShadow || view.Mesh!.Hull.IsEmpty) return;

        var onGround = bounds with { Centre = bounds.Centre + shadowPerHeight * MathF.Max(0, bounds.Max.Y) };
        if (!seen && !Camera.Sees(planes, bounds.Including(onGround))) return;
        CasterBounds = Casters.Count == 0 ? bounds : CasterBounds.Including(bounds);
        Casters.Add(view);
    }
}
