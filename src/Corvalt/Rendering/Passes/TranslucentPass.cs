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

    /// <summary>The mesh of those waiting; none for ground marks.</summary>
    MeshBatch? waitingMesh;

    public void Draw(in View view, Sighting sighting)
    {
        if (device.IsRehearsing && batches.Used is [var any, ..])
        {
            Add(view, null, default);
            Add(view, any, default);
        }
        foreach (var (visual, _) in sighting.Translucent)
        {
            if (visual is GroundMark mark) Add(view, null, InstanceOf(mark));
            else if (visual is MeshView { Mesh: { } mesh } shown)
                Add(view, batches.For(mesh, shown.Transform.LocalToWorld), OpaquePasses.InstanceOf(shown));
        }
        Flush(view);
    }

    /// <summary>The borders of the marks that show through, wherever something solid covers them.</summary>
    public void DrawCoveredMarks(in View view, Sighting sighting)
    {
        foreach (var (visual, _) in sighting.Translucent)
            if (visual is GroundMark { ShowsThrough: true } mark) Add(view, null, InstanceOf(mark, covered: true));
        if (device.IsRehearsing) Add(view, null, default);
        gl.DepthFunc(DepthFunction.Greater);
        Flush(view);
        gl.DepthFunc(DepthFunction.Lequal);
    }

    /// <summary>Keeps out of the warnings what is drawn later and lies as low: the rings and lights of the player's weapons.</summary>
    public void ShieldWarnings(in View view, Sighting sighting)
    {
        foreach (var (visual, _) in sighting.Translucent)
            if (visual is GroundMark { Warns: true } mark) Add(view, null, InstanceOf(mark));
        gl.ColorMask(false, false, false, false);
        gl.DepthMask(true);
        Flush(view);
        gl.DepthMask(false);
        gl.ColorMask(true, true, true, true);
    }

    public void Dispose()
    {
        marks.Dispose();
        square.Dispose();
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

    void Flush(in View view)
    {
        if (waiting.Count == 0) return;
        if (waitingMesh is null)
        {
            view.Use(marks);
            var ground = view.Air.WarnedGround ?? new(view.Origin, new(1e6f));
            marks.Set("groundFrom", (ground.Min - view.Origin).XZ);
            marks.Set("groundTo", (ground.Max - view.Origin).XZ);
        }
        else light.UseForTranslucent(view);
        gl.FrontFace(waitingMesh is { Mirrored: true } ? FrontFaceDirection.Ccw : FrontFaceDirection.CW);

        var geometry = waitingMesh?.Surface ?? square;
        device.Draw(geometry, geometry.IndexCount, CollectionsMarshal.AsSpan(waiting));
        waiting.Clear();
    }
}
