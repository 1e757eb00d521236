/*
 * Paints the picture behind the loading screen's title from back to front, each layer over the one
 * before: sky and sun, three rows of firs, the hill, and the spiders. Landscape moves the origin
 * to the middle of the canvas and passes on the visible area in those coordinates, where y grows
 * downwards. Firs and ground are laid out to the edges of that area, so a wider canvas shows more
 * trees, not broader ones.
 */
using SkiaSharp;

namespace Screens;

/// <summary>A forest at sundown, with eyes in it. It is drawn outwards from its middle, so it fills a window of any shape.</summary>
static class DuskArt
{
    /// <summary>Downwards from the middle: where the sky ends, and the top of the hill in front.</summary>
    const float Horizon = 200, Hilltop = 330;

    const float SunRadius = 400;
    const int RayCount = 14, StarCount = 90;

    static readonly Colour Sunlight = Colour.Hex(0xFFE9A8), Eyes = Colour.Hex(0xFF5A4A);

    public static Sprite Landscape { get; } = new(new(1080, 1920), (canvas, size) =>
    {
        canvas.Translate(size / 2);
        var area = SKRect.Create(-size.X / 2, -size.Y / 2, size.X, size.Y);
        Sky(canvas, area);
        Forest(canvas, area, foot: Horizon - 20, height: 190, Colour.Hex(0xB0568E));
        Forest(canvas, area, foot: Horizon + 70, height: 270, Colour.Hex(0x643C86));
        Forest(canvas, area, foot: Horizon + 190, height: 330, Colour.Hex(0x322A62));
        Hill(canvas, area);
        // On a canvas 1080 wide the edges lie at -540 and 540, so only the first two spiders show.
        // The other three appear on wider ones.
        foreach (var (x, y, scale) in new[] { (-410, 400, 1f), (425, 420, 1.15f), (-800, 470, 1.3f), (860, 480, 1f), (-1250, 560, 1.1f) })
            Spider(canvas, x, y, scale);
    });

    static void Sky(SKCanvas canvas, SKRect area)
    {
        var sunset = BakedGradient.Vertical(new(0xFF1B1F4E), new(0xFF4A3590), new(0xFFD8608C), new(0xFFFFB05A));
        using var shader = sunset.Over(new(area.Left, -960, area.Right, Horizon));
        using var paint = new SKPaint { Shader = shader };
        canvas.DrawRect(area, paint);

        // The fixed seed gives the same stars at each drawing. One more or one fewer number taken
        // in the loop would move the stars that follow.
        var scatter = new Random(1);
        for (int star = 0; star < StarCount; star++)
        {
            var at = new Vector2((scatter.NextSingle() - 0.5f) * 3400, -420 - scatter.NextSingle() * 800);
            canvas.Disc(at, 3 + 3 * scatter.NextSingle(), Colour.White.WithAlpha(0.3f + 0.5f * scatter.NextSingle()));
        }

        using var rays = new SKPaint { IsAntialias = true, Color = Sunlight.WithAlpha(0.07f).ForSkia() };
        float reach = area.Width + area.Height;
        // A step is 360 / 14, about 25.7 degrees, and a ray fills half of it. Starting a quarter
        // step in centres ray 3 at 3.5 steps, exactly 90 degrees, so the left and right halves
        // mirror each other.
        for (int ray = 0; ray < RayCount; ray++)
            canvas.DrawArc(new(-reach, -reach, reach, reach), (ray + 0.25f) * 360 / RayCount, 180f / RayCount, useCenter: true, rays);
        canvas.Disc(new(0, -40), SunRadius + 60, Sunlight.WithAlpha(0.16f));
        canvas.Box(SKRect.Create(-SunRadius, -40 - SunRadius, 2 * SunRadius, 2 * SunRadius), SunRadius, new Swatch(0xFFF0B8, 0xFFAE52));
    }

    /// <summary>Firs that grow taller towards the sides, which frames whoever stands in the middle.</summary>
    static void Forest(SKCanvas canvas, SKRect area, float foot, float height, Colour colour)
    {
        float gap = height * 0.36f;
        // The cast rounds towards zero, so one more tree is needed to cover the left edge. With
        // that edge at -540 and a gap of 68.4, -7.9 becomes -7 and the loop starts at -8, where x
        // is about -547.
        for (int tree = (int)(area.Left / gap) - 1; tree * gap < area.Right + gap; tree++)
        {
            // The sine of the index varies the trees without chance. The last term stops growing
            // 630 units from the middle.
            float x = tree * gap, tall = height * (0.55f + 0.2f * MathF.Sin(tree * 2.4f) + MathF.Min(0.7f, MathF.Abs(x) / 900));
            canvas.Save();
            // One unit below the top of the ground, so that no seam shows between them.
            canvas.Translate(x, foot + 1);
            canvas.Scale(tall / 100);
            using var fir = SKPath.ParseSvgPathData("M0-100l17 34h-8l18 33h-9l20 33h-76l20-33h-9l18-33h-8z");
            canvas.Fill(fir, new(colour, colour));
            canvas.Restore();
        }
        canvas.Box(new(area.Left, foot, area.Right, area.Bottom), 0, colour);
    }

    static void Hill(SKCanvas canvas, SKRect area)
    {
        // Path data needs a decimal point in any culture, hence Invariant. T mirrors the control
        // point of Q, so both slopes match.
        using var hill = SKPath.ParseSvgPathData(FormattableString.Invariant(
            $"M-9000 760H-2000Q-900 {Hilltop} 0 {Hilltop}T2000 760H9000V{area.Bottom + 20}H-9000z"));
        canvas.Outline(hill, Theme.Ink, 10);
        canvas.Fill(hill, new(0x3C4486, 0x161A36));
        using var shadow = new SKPaint { IsAntialias = true, Color = Theme.Ink.WithAlpha(0.55f).ForSkia() };
        canvas.DrawOval(0, Hilltop + 85, 280, 42, shadow);
    }

    static void Spider(SKCanvas canvas, float x, float y, float scale)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(scale);
        using var legs = SKPath.ParseSvgPathData("M-92 44l22-78 70 34 70-34 22 78M-62 56l8-58 54 6 54-6 8 58");
        canvas.Outline(legs, Theme.Ink, 6);
        canvas.Disc(new(0, -22), 40, Theme.Ink);
        canvas.Disc(new(0, 8), 32, Theme.Ink);
        using var eyes = SKPath.ParseSvgPathData("M-23-2l19 9q-5 12-14 7t-5-16zM23-2l-19 9q5 12 14 7t5-16z");
        canvas.Fill(eyes, new(Sunlight, Eyes));
        canvas.Restore();
    }

    /// <summary>
    /// A box whose corners are rounded by half its side is a circle.
    /// </summary>
    static void Disc(this SKCanvas canvas, Vector2 centre, float radius, Colour colour) =>
        canvas.Box(SKRect.Create(centre.X - radius, centre.Y - radius, 2 * radius, 2 * radius), radius, colour);
}
