using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Corvalt;

/// <summary>Blends ground marks and translucent meshes over the solid world, in order; neighbours of one kind share a call.</summary>
sealed class TranslucentPass(Device device, MeshBatches batches, ToonLight light) : IDisposable
{
    readonly GL gl = device.Gl;
    readonly Shader marks = new(device.Gl, "Mark");
    readonly Geometry square = Geometry.Square(device);
    readonly List<Instance> waiting = [];
    readonly List<GroundMark> warnings = [];

    /// <summary>The mesh of those waiting; none for ground marks.</summary>
    MeshBatch? waitingMesh;

    public void Draw(in View view, Sighting sighting)
    {
        warnings.Clear();
        foreach (var (visual, _) in sighting.Translucent)
            if (visual is GroundMark { Warns: true, ShownMaterial.Tint.A: > 0 } mark) warnings.Add(mark);
        warnings.Sort(static (a, b) => (-a.ShownMaterial.Fill, a.Serial).CompareTo((-b.ShownMaterial.Fill, b.Serial)));

        DrawCovered(view, sighting);
        if (device.IsRehearsing && batches.Used is [var any, ..])
        {
            Add(view, null, default);
            Add(view, any, default);
        }
        foreach (var (visual, _) in sighting.Translucent)
        {
            if (visual is GroundMark { Warns: false } mark) Add(view, null, InstanceOf(mark));
            else if (visual is MeshView { Mesh: { } mesh } shown)
                Add(view, batches.For(mesh, shown.Transform.LocalToWorld), OpaquePasses.InstanceOf(shown));
        }
        Flush(view);
        DrawWarnings(view);
    }

    /// <summary>The edges of the warnings across all that stands on them, even the large enemies that they announce.</summary>
    public void DrawCoveredEdges(in View view)
    {
        gl.Enable(EnableCap.StencilTest);
        gl.DepthFunc(DepthFunction.Greater);
        DrawWarnings(view, MarkPart.Edge, covered: true);
        gl.DepthFunc(DepthFunction.Lequal);
        gl.Disable(EnableCap.StencilTest);
    }

    public void Dispose()
    {
        marks.Dispose();
        square.Dispose();
    }

    /// <summary>
    /// Those that overlap are one area with one edge, or a crowd's would be a tangle. Where several lie, the one whose blow is nearest
    /// shows.
    /// </summary>
    void DrawWarnings(in View view)
    {
        gl.Enable(EnableCap.StencilTest);

        // Their depth keeps out of them what is drawn later and lies as low: the rings and lights of the player's weapons.
        gl.DepthMask(true);
        gl.StencilOp(StencilOp.Keep, StencilOp.Replace, StencilOp.Replace);
        DrawWarnings(view, MarkPart.Inside);
        gl.StencilOp(StencilOp.Keep, StencilOp.Keep, StencilOp.Keep);
        DrawWarnings(view, MarkPart.Edge);
        gl.DepthMask(false);
        gl.Disable(EnableCap.StencilTest);
    }

    void DrawWarnings(in View view, MarkPart part, bool covered = false)
    {
        const int Area = 2;
        gl.StencilFunc(StencilFunction.Notequal, Area, Area);
        foreach (var mark in warnings)
            if (!covered || mark.ShowsThrough) Add(view, null, InstanceOf(mark, covered));
        if (device.IsRehearsing) Add(view, null, default);
        Flush(view, part);
    }

    /// <summary>What shows through, wherever something solid covers it; of a warning only the tint, for its edge comes last.</summary>
    void DrawCovered(in View view, Sighting sighting)
    {
        gl.DepthFunc(DepthFunction.Greater);
        foreach (var (visual, _) in sighting.Translucent)
            if (visual is GroundMark { ShowsThrough: true, Warns: false } mark) Add(view, null, InstanceOf(mark, covered: true));
        if (device.IsRehearsing) Add(view, null, default);
        Flush(view);
        foreach (var mark in warnings)
            if (mark.ShowsThrough) Add(view, null, InstanceOf(mark, covered: true));
        Flush(view, MarkPart.Inside);
        gl.DepthFunc(DepthFunction.Lequal);
    }

    static Instance InstanceOf(GroundMark mark, bool covered = false)
    {
        float opening = mark.Shape switch { MarkShape.Strip => -1, MarkShape.Arc => mark.Angle / 2 * Maths.ToRadians, _ => MathF.PI };
        var style = new Vector4(opening, mark.ShownMaterial.Fill, mark.Inside, (covered ? 1 : 0) + (mark.Warns ? 2 : 0));
        return Instance.At(mark.Placement, mark.ShownMaterial.Tint, style);
    }

    void Add(in View view, MeshBatch? mesh, Instance instance)
    {
        if (mesh != waitingMesh) Flush(view);
        waitingMesh = mesh;
        waiting.Add(instance);
    }

    void Flush(in View view, MarkPart part = MarkPart.Whole)
    {
        if (waiting.Count == 0) return;
        if (waitingMesh is null)
        {
            view.Use(marks);
            marks.Set("part", (int)part);
            var ground = view.Air.WarnedGround ?? new(view.Origin, new(1e6f));
            marks.Set("groundFrom", (ground.Min - view.Origin).XZ);
            marks.Set("groundTo", (ground.Max - view.Origin).XZ);
            var hero = Protagonist.Place;
            marks.Set("hero", ((hero ?? view.Origin) - view.Origin) with { Y = hero is null ? 0 : 1 });
        }
        else light.UseForTranslucent(view);
        gl.FrontFace(waitingMesh is { Mirrored: true } ? FrontFaceDirection.Ccw : FrontFaceDirection.CW);

        var geometry = waitingMesh?.Surface ?? square;
        device.Draw(geometry, geometry.IndexCount, CollectionsMarshal.AsSpan(waiting));
        waiting.Clear();
    }

    /// <summary>As the shader counts them.</summary>
    enum MarkPart { Whole, Inside, Edge }
}
