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

    /// <summary>All, and of these such as no riper one overlaps, and the others.</summary>
    readonly List<Warning> warnings = [], foremost = [], others = [];

    /// <summary>The mesh of those waiting; none for ground marks.</summary>
    MeshBatch? waitingMesh;

    public void Draw(in View view, Sighting sighting)
    {
        SortWarnings(sighting);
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

    /// <summary>
    /// After all else, so that neither fire nor the large enemies that they announce hide the edges of the warnings. Only the robot and
    /// what flies at it cover them.
    /// </summary>
    public void DrawEdges(in View view)
    {
        gl.Enable(EnableCap.StencilTest);
        gl.StencilOp(StencilOp.Keep, StencilOp.Keep, StencilOp.Replace);
        DrawEdges(view, foremost, Area.Foremost);
        gl.StencilOp(StencilOp.Keep, StencilOp.Keep, StencilOp.Keep);
        DrawEdges(view, others, Area.Any);
        gl.Disable(EnableCap.StencilTest);
    }

    public void Dispose()
    {
        marks.Dispose();
        square.Dispose();
    }

    void SortWarnings(Sighting sighting)
    {
        warnings.Clear();
        foremost.Clear();
        others.Clear();
        foreach (var (visual, _) in sighting.Translucent)
            if (visual is GroundMark { Warns: true, ShownMaterial.Tint.A: > 0 } mark) warnings.Add(new(mark, mark.Placement));
        warnings.Sort(static (a, b) => (-a.Ripeness, -a.Size, a.Mark.Serial).CompareTo((-b.Ripeness, -b.Size, b.Mark.Serial)));
        foreach (var one in warnings) (IsBehind(one) ? others : foremost).Add(one);
        foremost.Sort(Warning.Order);
        others.Sort(Warning.Order);
    }

    bool IsBehind(Warning one)
    {
        // Blows that fall so nearly together are one to the player: the arms of a star, or the volley of a crowd.
        const float Together = 0.08f;
        foreach (var riper in foremost)
            if (riper.Ripeness - one.Ripeness > Together && riper.Overlaps(one)) return true;

        // The head of an arrow stays with its shaft.
        foreach (var other in others)
            if (other.Ripeness == one.Ripeness && other.Overlaps(one)) return true;
        return false;
    }

    /// <summary>
    /// What lies within their edges. Those that overlap are one area, or a crowd's would be a tangle. But the ones whose blow is nearest
    /// lie whole on top.
    /// </summary>
    void DrawWarnings(in View view)
    {
        gl.Enable(EnableCap.StencilTest);

        // Their depth keeps out of them what is drawn later and lies as low: the rings and lights of the player's weapons.
        gl.DepthMask(true);
        gl.StencilOp(StencilOp.Keep, StencilOp.Replace, StencilOp.Replace);
        DrawWarnings(view, foremost, MarkPart.Inside, Area.Any, fills: Area.Edgeless);
        DrawWarnings(view, others, MarkPart.Inside, Area.Any);
        gl.StencilOp(StencilOp.Keep, StencilOp.Keep, StencilOp.Keep);
        gl.DepthMask(false);
        gl.Disable(EnableCap.StencilTest);
    }

    void DrawEdges(in View view, List<Warning> marks, Area beside)
    {
        DrawWarnings(view, marks, MarkPart.Edge, beside, fills: Area.Edgeless);
        gl.DepthFunc(DepthFunction.Greater);
        DrawWarnings(view, marks, MarkPart.Edge, beside, fills: Area.Edgeless, covered: true);
        gl.DepthFunc(DepthFunction.Lequal);
    }

    /// <param name="beside">Only where that is not yet.</param>
    /// <param name="fills">What is there then; the same, unless it is given.</param>
    void DrawWarnings(in View view, List<Warning> marks, MarkPart part, Area beside, Area? fills = null, bool covered = false)
    {
        gl.StencilFunc(StencilFunction.Notequal, (int)(fills ?? beside), (uint)beside);
        foreach (var (mark, _) in marks)
            if (!covered || mark.ShowsThrough) Add(view, null, InstanceOf(mark, covered));
        if (device.IsRehearsing) Add(view, null, default);
        Flush(view, part);
    }

    /// <summary>What shows through, wherever something solid covers it; of the warnings one even tint, for their edges come last.</summary>
    void DrawCovered(in View view, Sighting sighting)
    {
        gl.DepthFunc(DepthFunction.Greater);
        foreach (var (visual, _) in sighting.Translucent)
            if (visual is GroundMark { ShowsThrough: true, Warns: false } mark) Add(view, null, InstanceOf(mark, covered: true));
        if (device.IsRehearsing) Add(view, null, default);
        Flush(view);
        gl.Enable(EnableCap.StencilTest);
        gl.StencilOp(StencilOp.Keep, StencilOp.Keep, StencilOp.Replace);
        DrawWarnings(view, warnings, MarkPart.Inside, Area.Tinted, covered: true);
        gl.StencilOp(StencilOp.Keep, StencilOp.Keep, StencilOp.Keep);
        gl.Disable(EnableCap.StencilTest);
        gl.DepthFunc(DepthFunction.Lequal);
    }

    static Instance InstanceOf(GroundMark mark, bool covered = false)
    {
        float opening = mark.Shape switch { MarkShape.Strip => -1, MarkShape.Arc => mark.Angle / 2 * Maths.ToRadians, _ => MathF.PI };
        int traits = (covered ? 1 : 0) + (mark.IsFaint ? 4 : 0) + (!mark.Warns ? 0 : 2 + (mark.Ripeness < 1 ? 8 : 0));
        return Instance.At(mark.Placement, mark.ShownMaterial.Tint, new(opening, mark.ShownMaterial.Fill, mark.Inside, traits));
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

    readonly record struct Warning(GroundMark Mark, Matrix4x4 Place)
    {
        public float Ripeness { get; } = Mark.Ripeness;

        public float Size { get; } = MathF.Abs(Place.GetDeterminant());

        /// <summary>The ripest first, and what fills a mark before that itself.</summary>
        public static int Order(Warning a, Warning b) => (-a.Ripeness, -a.Mark.ShownMaterial.Fill, a.Mark.Serial)
            .CompareTo((-b.Ripeness, -b.Mark.ShownMaterial.Fill, b.Mark.Serial));

        /// <summary>Reckoned with the rectangles round both.</summary>
        public bool Overlaps(Warning other) => !IsApart(Place, other.Place) && !IsApart(other.Place, Place);

        /// <summary>Whether the whole of the second lies beyond one of the first one's sides.</summary>
        static bool IsApart(in Matrix4x4 one, in Matrix4x4 other) =>
            IsBeyond(new(one.M11, one.M13), one, other) || IsBeyond(new(one.M31, one.M33), one, other);

        static bool IsBeyond(Vector2 half, in Matrix4x4 one, in Matrix4x4 other)
        {
            var way = new Vector2(other.M41 - one.M41, other.M43 - one.M43);
            return MathF.Abs(Vector2.Dot(half, way)) >= half.LengthSquared()
                + MathF.Abs(Vector2.Dot(half, new(other.M11, other.M13))) + MathF.Abs(Vector2.Dot(half, new(other.M31, other.M33)));
        }
    }

    /// <summary>As the shader counts them.</summary>
    enum MarkPart { Whole, Inside, Edge }
}
