using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Corvalt;

/// <summary>Draws the solid meshes three times, one call for each mesh: as the sun sees them, lit, and as outlines.</summary>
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

    static readonly Colour Ink = Colour.Hex(0x161A2E);

    readonly GL gl = device.Gl;
    readonly Shader shadow = new(device.Gl, "Shadow"), outline = new(device.Gl, "Outline");

    public static Instance InstanceOf(MeshView view)
    {
        var material = view.ShownMaterial;
        var style = new Vector4(material.Flash, material.Glow, material.Bands, material.BandOffset);
        return Instance.At(view.Transform.LocalToWorld, material.Tint, style);
    }

    public void Gather(Sighting sighting)
    {
        foreach (var view in sighting.Casters) batches.For(view.Mesh!, view.Transform.LocalToWorld).Casting.Add(InstanceOf(view));
        foreach (var view in sighting.Opaque)
        {
            var (batch, instance) = (batches.For(view.Mesh!, view.Transform.LocalToWorld), InstanceOf(view));
            if (view.ShownMaterial.Halo is { } halo)
            {
                batch.Halo = halo;
                batch.Haloed.Add(instance);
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
        foreach (var batch in batches.Used) Draw(batch, batch.Hull, batch.Hull.IndexCount, batch.Casting);
    }

    public void DrawLit(in View view, List<Light> lights)
    {
        gl.CullFace(TriangleFace.Back);
        light.UseForOpaque(view, lights);
        foreach (var batch in batches.Used) Draw(batch, batch.Surface, batch.Surface.IndexCount, batch.Lit);
    }

    public void DrawOutlines(in View view, int height)
    {
        if (view.Air.OutlineWidth <= 0) return;
        gl.CullFace(TriangleFace.Front);
        view.Use(outline);
        UseLine(Ink, LineWidth(view, height), setBack: 0);
        foreach (var batch in batches.Used) Draw(batch, batch.Hull, batch.OutlinedIndexCount, batch.Outlined);
    }

    /// <summary>After all else that is solid: first the silhouette wherever that covers the figure, then the figure itself.</summary>
    public void DrawHaloed(in View view, List<Light> lights, int height)
    {
        if (!batches.Used.Exists(static batch => batch.Haloed.Count > 0)) return;
        float width = LineWidth(view, height);
        view.Use(outline);
        gl.CullFace(TriangleFace.Back);
        gl.DepthFunc(DepthFunction.Greater);
        gl.DepthMask(false);
        DrawHaloedHulls(static halo => halo.Rim, HaloWidth * width, -SilhouetteLead);
        DrawHaloedHulls(static halo => halo.Silhouette, width: 0, -SilhouetteLead);
        DrawSigns();
        gl.DepthMask(true);
        gl.DepthFunc(DepthFunction.Lequal);

        light.UseForOpaque(view, lights);
        foreach (var batch in batches.Used)
            if (batch.Haloed.Count > 0) Draw(batch, batch.Surface, batch.Surface.IndexCount, batch.Haloed);

        gl.CullFace(TriangleFace.Front);
        view.Use(outline);
        DrawHaloedHulls(static _ => Ink, width, setBack: 0);
        DrawHaloedHulls(static halo => halo.Rim, HaloWidth * width, HaloSetBack);
    }

    public void Dispose()
    {
        shadow.Dispose();
        outline.Dispose();
    }

    static float LineWidth(in View view, int height) =>
        2 * view.Camera.Spread.Y * MathF.Max(view.Air.OutlineWidth / AuthoredHeight, ThinnestLine / height);

    void DrawHaloedHulls(Func<Halo, Colour> colour, float width, float setBack)
    {
        foreach (var batch in batches.Used)
        {
            if (batch.Haloed.Count == 0) continue;
            UseLine(colour(batch.Halo), width, setBack);
            Draw(batch, batch.Hull, batch.OutlinedIndexCount, batch.Haloed);
        }
    }

    void DrawSigns()
    {
        foreach (var batch in batches.Used)
        {
            if (batch.Haloed.Count == 0 || batch.Halo.Sign is not { } colour) continue;
            UseLine(colour, width: 0, -SilhouetteLead);
            int inked = batch.Mesh.OutlinedIndexCount;
            Draw(batch, batch.Hull, batch.Hull.IndexCount - inked, batch.Haloed, inked);
        }
    }

    void UseLine(Colour colour, float width, float setBack)
    {
        outline.Set("inkColour", colour);
        outline.Set("widthAtOne", width);
        outline.Set("setBack", setBack);
    }

    void Draw(MeshBatch batch, Geometry geometry, int indexCount, List<Instance> instances, int firstIndex = 0)
    {
        gl.FrontFace(batch.Mirrored ? FrontFaceDirection.Ccw : FrontFaceDirection.CW);
        device.Draw(geometry, indexCount, CollectionsMarshal.AsSpan(instances), firstIndex);
    }
}
