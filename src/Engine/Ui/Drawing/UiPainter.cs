using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Keeps a picture of all canvases, as large as the <see cref="Screen"/> and clear where there is no UI.
/// A host calls <see cref="Refresh"/> once a frame, uploads what changed, and lays the picture over its own.
/// </summary>
public static class UiPainter
{
    /// <summary>Frames in a row for which the picture may stand still.</summary>
    internal const int MostFramesHeld = 12;

    /// <summary>Milliseconds into a frame after which there is no time for drawing another sprite or letter for the first time.</summary>
    const double Patience = 15;

    /// <summary>Milliseconds that a picture which was held gets in every frame, however late that is: it must come some time.</summary>
    const double LeastPatience = 5;

    const float FaintestAlpha = 1f / 512;

    /// <summary>Particle effects that wait for their sorting order.</summary>
    static readonly List<ParticleEffect> lifted = [];

    static Sheet sheet = new(0, 0);
    static int framesHeld;
    static Scene? scene;

    /// <summary>Bytes R, G, B, A, premultiplied; the top row first, <see cref="Width"/> pixels a row.</summary>
    public static ReadOnlySpan<uint> Pixels => sheet.Pixels.AsSpan(0, Width * Height);

    public static int Width => sheet.Width;
    public static int Height => sheet.Height;

    /// <summary>When a host that begins to paint now runs out of time for first drawings, in milliseconds of its own clock.</summary>
    public static double Deadline(double frameStart, double now) =>
        Math.Max(frameStart + Patience, framesHeld > 0 ? now + LeastPatience : now);

    /// <summary>Brings the picture up to date.</summary>
    /// <param name="isOutOfTime">
    /// A new popup brings hundreds of sprites and letters. Once this says so the rest wait for the next frame, and the old picture stays
    /// until the new one is whole and there is time to print it. The popup comes later, and the world and the pointer do not stall.
    /// </param>
    /// <returns>The areas that changed since the last call, origin top left: none if nothing did, all after a resize.</returns>
    public static ReadOnlySpan<SKRectI> Refresh(Func<bool>? isOutOfTime = null)
    {
        bool isResized = (Width, Height) != (Screen.Width, Screen.Height);
        if (isResized) sheet = new(Screen.Width, Screen.Height);

        // The world behind changes at once with its scene, and would show through the old one's pages.
        bool isWhole = isResized || scene != Scenes.Active || framesHeld >= MostFramesHeld;
        scene = Scenes.Active;
        Rasters.BeginPicture(isWhole ? null : isOutOfTime);

        var canvases = Canvas.InDrawingOrder;
        for (int i = 0; i < canvases.Count; i++)
        {
            var top = canvases[i].Object;
            Paint(top, new Brush(sheet, canvases[i].Scale), UiGroup.AlphaOf(top.Parent), isTop: true);
            if (lifted.Count > 0) PaintLifted(below: i + 1 < canvases.Count ? canvases[i + 1].Order : null);
        }

        framesHeld = Rasters.EndPicture() ? 0 : framesHeld + 1;
        if (framesHeld == 0) return sheet.Print();
        sheet.Discard();
        return [];
    }

    /// <summary>Refreshes the picture and lays all of it over a canvas in window pixels. Uploading only what changed is cheaper.</summary>
    public static void Paint(SKCanvas canvas)
    {
        Refresh();
        using var image = SKImage.FromPixelCopy(Raster.Format(Width, Height), MemoryMarshal.AsBytes(Pixels));
        canvas.DrawImage(image, 0, 0, SKSamplingOptions.Default);
    }

    internal static void Reset()
    {
        sheet = new(0, 0);
        Rasters.Clear();
    }

    static void Paint(SceneObject node, Brush brush, float alpha, bool isTop = false)
    {
        IClipsChildren? clip = null;
        StaggeredEntry? entry = null;
        foreach (var component in node.ComponentList)
        {
            if (component is Canvas { LeavesOuter: true } && !isTop) return;
            if (component is UiGroup { Enabled: true } group) alpha *= group.Alpha;
            else if (component is IClipsChildren { Enabled: true } clips) clip = clips;
            else if (component is StaggeredEntry { IsPlaying: true } staggered) entry = staggered;
        }
        if (brush.IsDry || alpha < FaintestAlpha) return;

        if (alpha < 1) sheet.BeginFade(alpha);
        foreach (var component in node.ComponentList)
        {
            if (!component.IsRunning) continue;
            if (component is Graphic graphic && node.Transform is UiRect && clip is not Mask { ShowsImage: false }) graphic.Paint(brush);
            else if (component is UiParticles rewards) rewards.Paint(brush);
            else if (component is ParticleEffect { IsOnCanvas: true, Count: > 0 } effect)
            {
                if (effect.SortingLayer == SortingLayers.Ui) lifted.Add(effect);
                else ParticleSprites.Paint(effect, brush);
            }
        }

        if (clip is not null && node.Transform is UiRect rect) brush = clip is Mask mask ? mask.Confine(brush) : brush.Within(rect);
        PaintChildren(node, brush, entry);
        if (alpha < 1) sheet.EndFade();
    }

    /// <param name="below">The order of the next canvas; none after the last.</param>
    static void PaintLifted(int? below)
    {
        lifted.Sort(static (a, b) => (a.SortingOrder, a.Serial).CompareTo((b.SortingOrder, b.Serial)));
        for (; lifted is [var effect, ..] && !(effect.SortingOrder >= below); lifted.RemoveAt(0))
        {
            float alpha = UiGroup.AlphaOf(effect.Object);
            if (alpha < 1) sheet.BeginFade(alpha);
            ParticleSprites.Paint(effect, new Brush(sheet, effect.Object.InParents<Canvas>()!.Scale));
            if (alpha < 1) sheet.EndFade();
        }
    }

    static void PaintChildren(SceneObject node, in Brush brush, StaggeredEntry? entry)
    {
        var (row, level) = (-1, float.NaN);
        foreach (var child in node.ChildList)
        {
            if (!child.ActiveInScene) continue;
            if (entry is not null && child.Transform.LocalPosition.Y != level) (row, level) = (row + 1, child.Transform.LocalPosition.Y);
            var (own, alpha) = entry?.ForRow(row, brush) ?? (brush, 1);
            Paint(child, own, alpha);
        }
    }
}
