using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Corvalt;

/// <summary>
/// Draws the solid meshes three times: as the sun sees them, lit, and as outlines. Each crowd takes a call, all the rest one more.
/// </summary>
sealed class OpaquePasses(Device device, MeshBatches batches, ToonLight light) : IDisposable
{
    /// <summary>The height of the picture that outline widths are given for.</summary>
    const float AuthoredHeight = 960;

    /// <summary>Pixels below which a line would break up.</summary>
    const float ThinnestLine = 1.3f;

    /// <summary>A halo is this many ink lines wide, and stands this many units behind its figure, so that it crosses none of it.</summary>
    const float HaloWidth = 2.3f, HaloSetBack = 1.1f;

    /// <summary>Units towards the eye, so that the ground under a figure's feet does not count as covering it.</summary>
    const float SilhouetteLead = 0.5f;

    /// <summary>The share of all depth, before the rest of the picture, in which a figure is drawn that covers blasts.</summary>
    const float BeforeBlasts = 0.25f;

    /// <summary>The shapes of a mesh that have an outline, those that have none, or both.</summary>
    enum HullPart { Inked, Bare, Whole }

    static readonly Colour Ink = Colour.Hex(0x161A2E);

    readonly GL gl = device.Gl;
    readonly Shader shadow = new(device.Gl, "Shadow"), outline = new(device.Gl, "Outline");
    readonly Medley<MeshVertex> surfaces = new(device, Geometry.SurfaceCorner);
    readonly Medley<HullVertex> hulls = new(device, Geometry.HullCorner);
    readonly List<Halo> haloes = [];

    /// <summary>Those that are drawn next.</summary>
    readonly List<Halo> drawn = [];

    public static Instance InstanceOf(MeshView view)
    {
        var material = view.ShownMaterial;
        ref readonly var world = ref view.Transform.LocalToWorld;
        float dusk = material.Recedes ? Protagonist.DuskAt(world.Translation) : 0;
        return Instance.At(world, material.Tint, new(material.Flash, material.Glow - dusk, material.Bands, material.BandOffset));
    }

    public void Gather(Sighting sighting)
    {
        haloes.Clear();
        foreach (var view in sighting.Casters) batches.For(view.Mesh!, view.Transform.LocalToWorld).Casting.Add(InstanceOf(view));
        foreach (var view in sighting.Opaque)
        {
            var (batch, instance) = (batches.For(view.Mesh!, view.Transform.LocalToWorld), InstanceOf(view));
            if (view.ShownMaterial.Halo is { } halo)
            {
                batch.Halo = halo;
                batch.Haloed.Add(instance);
                if (!haloes.Contains(halo)) haloes.Add(halo);
                continue;
            }
            batch.Lit.Add(instance);
            if (view.ShownMaterial.Outline) batch.Outlined.Add(instance);
        }

        // Floors come last, so that no pixel of them is lit only to be covered.
        batches.Used.Sort(static (a, b) => a.Mesh.Bounds.Size.X.CompareTo(b.Mesh.Bounds.Size.X));
    }

    // Only the sides turned from the sun cast, which are dark anyway: a lit face can never shadow itself.
    public void DrawShadows(in View view)
    {
        light.Shadows.Bind();
        gl.Clear(ClearBufferMask.DepthBufferBit);
        gl.CullFace(TriangleFace.Front);
        shadow.Use();
        shadow.Set("toClip", light.ToShadow(view));
        shadow.Set("origin", view.Origin);
        foreach (var batch in batches.Used) AddHull(batch, batch.Casting, 0, batch.Mesh.HullIndices.Length);
        hulls.Draw();
    }

    public void DrawLit(in View view, List<Light> lights)
    {
        gl.CullFace(TriangleFace.Back);
        light.UseForOpaque(view, lights);
        foreach (var batch in batches.Used) AddSurface(batch, batch.Lit);
        surfaces.Draw();
    }

    public void DrawOutlines(in View view, int height)
    {
        if (view.Air.OutlineWidth <= 0) return;
        gl.CullFace(TriangleFace.Front);
        UseOutline(view);
        UseLine(Ink, LineWidth(view, height), setBack: 0);
        foreach (var batch in batches.Used) AddHull(batch, batch.Outlined, 0, batch.OutlinedIndexCount);
        hulls.Draw();
    }

    /// <summary>
    /// After all else but particles: what covers the figures is cut away or bears their silhouettes, then those of the least precedence
    /// are drawn.
    /// </summary>
    public void DrawHaloed(in View view, List<Light> lights, int height)
    {
        if (haloes.Count == 0) return;
        float width = LineWidth(view, height);
        UseOutline(view);
        gl.CullFace(TriangleFace.Front);
        CutOut(HaloWidth * width, Precedence.Things);
        gl.CullFace(TriangleFace.Back);
        DrawSilhouettes(HaloWidth * width);
        DrawFigures(view, lights, width, Precedence.Things);
    }

    /// <summary>Those that nothing else may cover, not even the edge of a warning.</summary>
    public void DrawForemost(in View view, List<Light> lights, int height)
    {
        float width = LineWidth(view, height);
        for (var over = Precedence.Figures; over <= Precedence.Blasts; over++)
        {
            if (!Has(over)) continue;
            UseOutline(view);
            gl.Enable(EnableCap.StencilTest);
            gl.StencilFunc(StencilFunction.Always, (int)Area.Edgeless, (uint)Area.All);
            gl.StencilOp(StencilOp.Keep, StencilOp.Keep, StencilOp.Replace);
            CutOut(HaloWidth * width, over);
            gl.Disable(EnableCap.StencilTest);
            gl.DepthRange(0, over == Precedence.Blasts ? BeforeBlasts : 1);
            DrawFigures(view, lights, width, over);
            gl.DepthRange(0, 1);
        }
    }

    /// <summary>After the particles: a figure that must be found shines through those that cover it.</summary>
    public void DrawThroughParticles(in View view, List<Light> lights, int height)
    {
        if (haloes.Count == 0) return;
        gl.Enable(EnableCap.Blend);
        gl.BlendFunc(BlendingFactor.ConstantAlpha, BlendingFactor.OneMinusConstantAlpha);
        gl.DepthMask(false);

        // Only where the figure itself is what is seen there.
        gl.DepthFunc(DepthFunction.Equal);
        float width = LineWidth(view, height), last = 0;
        while (NextClarity(last) is { } clarity)
        {
            gl.BlendColor(0, 0, 0, clarity);
            drawn.Clear();
            foreach (var halo in haloes)
                if (halo.ThroughParticles == clarity) drawn.Add(halo);
            DrawInked(view, lights, width);
            last = clarity;
        }

        gl.DepthFunc(DepthFunction.Lequal);
        gl.DepthMask(true);
        gl.Disable(EnableCap.Blend);
    }

    public void Dispose()
    {
        foreach (var owned in (IDisposable[])[shadow, outline, surfaces, hulls]) owned.Dispose();
    }

    /// <summary>The least <see cref="Halo.ThroughParticles"/> above that one.</summary>
    float? NextClarity(float last)
    {
        float? next = null;
        foreach (var halo in haloes)
            if (halo.ThroughParticles > last && !(halo.ThroughParticles >= next)) next = halo.ThroughParticles;
        return next;
    }

    bool Has(Precedence over)
    {
        foreach (var halo in haloes)
            if (halo.Over == over) return true;
        return false;
    }

    void DrawFigures(in View view, List<Light> lights, float width, Precedence over)
    {
        drawn.Clear();
        foreach (var halo in haloes)
            if (halo.Over == over) drawn.Add(halo);
        DrawInked(view, lights, width);
        foreach (var halo in drawn) DrawHaloed(halo, halo.Rim, HaloWidth * width, HaloSetBack);
    }

    /// <summary>The figures of the chosen haloes, with their ink lines.</summary>
    void DrawInked(in View view, List<Light> lights, float width)
    {
        gl.CullFace(TriangleFace.Back);
        light.UseForOpaque(view, lights, shadowed: false);
        foreach (var batch in batches.Used)
            if (batch.Haloed.Count > 0 && drawn.Contains(batch.Halo)) AddSurface(batch, batch.Haloed);
        surfaces.Draw();

        gl.CullFace(TriangleFace.Front);
        UseOutline(view);
        UseLine(Ink, width, setBack: 0);
        foreach (var halo in drawn) AddHaloed(halo);
        hulls.Draw();
    }

    static float LineWidth(in View view, int height) =>
        2 * view.Camera.Spread.Y * MathF.Max(view.Air.OutlineWidth / AuthoredHeight, ThinnestLine / height);

    /// <summary>
    /// Pushes all that is where a figure and its rim will be to the farthest depth, so that they are drawn whole. What is under
    /// the ground stays hidden.
    /// </summary>
    /// <param name="from">The least precedence of the figures.</param>
    void CutOut(float rim, Precedence from)
    {
        gl.Enable(EnableCap.ClipDistance0);
        outline.Set("clips", 1);
        gl.ColorMask(false, false, false, false);
        gl.DepthFunc(DepthFunction.Always);
        gl.DepthRange(1, 1);
        foreach (var halo in haloes)
            if (halo.Silhouette is null && halo.Over >= from) DrawHaloed(halo, halo.Rim, rim, HaloSetBack, HullPart.Whole);
        gl.DepthRange(0, 1);
        gl.DepthFunc(DepthFunction.Lequal);
        gl.ColorMask(true, true, true, true);
        outline.Set("clips", 0);
        gl.Disable(EnableCap.ClipDistance0);
    }

    void DrawSilhouettes(float rim)
    {
        gl.DepthFunc(DepthFunction.Greater);
        gl.DepthMask(false);
        foreach (var halo in haloes)
        {
            if (halo.Silhouette is not { } silhouette) continue;
            if (silhouette.A == 0)
            {
                DrawContour(halo, rim);
                continue;
            }
            DrawHaloed(halo, halo.Rim, rim, -SilhouetteLead);
            DrawHaloed(halo, silhouette, width: 0, -SilhouetteLead);
            if (halo.Sign is { } sign) DrawHaloed(halo, sign, width: 0, -SilhouetteLead, HullPart.Bare);
        }
        gl.DepthMask(true);
        gl.DepthFunc(DepthFunction.Lequal);
    }

    /// <summary>The rim alone: what covers the figure stays whole within it.</summary>
    void DrawContour(Halo halo, float rim)
    {
        gl.Enable(EnableCap.StencilTest);
        gl.StencilMask((uint)Area.Figure);
        gl.StencilFunc(StencilFunction.Always, (int)Area.Figure, (uint)Area.Figure);
        gl.StencilOp(StencilOp.Keep, StencilOp.Keep, StencilOp.Replace);
        gl.ColorMask(false, false, false, false);
        DrawHaloed(halo, halo.Rim, width: 0, -SilhouetteLead, HullPart.Whole);
        gl.ColorMask(true, true, true, true);
        gl.StencilFunc(StencilFunction.Notequal, (int)Area.Figure, (uint)Area.Figure);
        gl.StencilOp(StencilOp.Keep, StencilOp.Keep, StencilOp.Keep);
        DrawHaloed(halo, halo.Rim, rim, -SilhouetteLead);
        gl.StencilMask((uint)Area.All);
        gl.Disable(EnableCap.StencilTest);
    }

    void DrawHaloed(Halo halo, Colour colour, float width, float setBack, HullPart part = HullPart.Inked)
    {
        UseLine(colour, width * halo.Width, setBack);
        AddHaloed(halo, part);
        hulls.Draw();
    }

    void AddHaloed(Halo halo, HullPart part = HullPart.Inked)
    {
        foreach (var batch in batches.Used)
        {
            if (batch.Haloed.Count == 0 || batch.Halo != halo) continue;
            int from = part == HullPart.Bare ? batch.Mesh.OutlinedIndexCount : 0;
            AddHull(batch, batch.Haloed, from, part == HullPart.Inked ? batch.OutlinedIndexCount : batch.Mesh.HullIndices.Length);
        }
    }

    void UseOutline(in View view)
    {
        view.Use(outline);
        outline.Set("paintHeight", view.Air.PaintHeight);
    }

    void UseLine(Colour colour, float width, float setBack)
    {
        outline.Set("inkColour", colour);
        outline.Set("widthAtOne", width);
        outline.Set("setBack", setBack);
    }

    void AddSurface(MeshBatch batch, List<Instance> instances)
    {
        var members = CollectionsMarshal.AsSpan(instances);
        if (surfaces.TryAdd(batch.Mesh.Vertices.Span, batch.Mesh.Indices.Span, members, batch.Mirrored)) return;
        Face(batch);
        device.Draw(batch.Surface, batch.Surface.IndexCount, members);
    }

    /// <param name="from">The first of the hull's indices that are drawn.</param>
    void AddHull(MeshBatch batch, List<Instance> instances, int from, int to)
    {
        var members = CollectionsMarshal.AsSpan(instances);
        if (hulls.TryAdd(batch.Mesh.Hull.Span, batch.Mesh.HullIndices.Span[from..to], members, batch.Mirrored)) return;
        Face(batch);
        device.Draw(batch.Hull, to - from, members, from);
    }

    void Face(MeshBatch batch) => gl.FrontFace(batch.Mirrored ? FrontFaceDirection.Ccw : FrontFaceDirection.CW);
}
