/*
 * Draws the map's helicopter, cloud and road in code. Each is a static property with an
 * initialiser, so it is made once and shared by its users. The cloud and the road are painted by
 * callbacks that fit their shapes to the size they are given.
 */
using SkiaSharp;
using static Content.IconArt;
using static Content.Theme;

namespace Screens;

/// <summary>What the map shows beside its lands.</summary>
static class MapArt
{
    const float StoneSpacing = 62;

    /// <summary>Facing right, without its rotor.</summary>
    public static Sprite Helicopter { get; } = new IconArt()
        .Rod("M21 40.5h17q3 0 4.5-2.5M26 35v5M35 35v5", 2.2f, Steel).Rod("M29 12v6", 3, Steel)
        .Part("M4 15h4l3 7 10 1v8L6 27z", Orange, 1).Part(Block(17, 16, 27, 20), Yellow, 10)
        .Part("M31 19h5q6 2 6.5 9H31z", Cyan, 1.5f).Patch(Circle(24.5f, 27, 2.4f), Red.Bottom).ToSprite();

    public static Sprite Cloud { get; } = new(new(400, 160), (canvas, size) =>
    {
        // The outline below lies in a space of 100 by 40, so a canvas of 400 by 160 scales it by 4
        // both ways.
        canvas.Scale(size.X / 100, size.Y / 40);
        using var outline = SKPath.ParseSvgPathData(
            "M12 39a11 11 0 0 1 2-22 13 13 0 0 1 19-5 19 19 0 0 1 35 3 11 11 0 0 1 16 6 9 9 0 0 1 6 18z");
        canvas.Fill(outline, Paper);
    });

    /// <summary>Stepping stones from the lower left corner to the upper right one.</summary>
    public static Sprite Road { get; } = new(new(440, 330), (canvas, size) =>
    {
        const float Radius = 15, Margin = Radius + Border;
        // A culture with decimal commas would garble the path's numbers, hence the invariant
        // format.
        using var way = SKPath.ParseSvgPathData(FormattableString.Invariant(
            $"M{Margin} {size.Y - Margin}C{size.X * 0.2f} {size.Y * 0.05f} {size.X * 0.85f} {size.Y * 0.8f} {size.X - Margin} {Margin}"));
        using var measure = new SKPathMeasure(way);
        // At least two stones, so the division by stones - 1 is never by zero. A length of 500
        // gives 8 gaps and 9 stones, 62.5 apart.
        int stones = 1 + Math.Max(1, (int)(measure.Length / StoneSpacing));
        for (int stone = 0; stone < stones; stone++)
        {
            var centre = measure.GetPosition(measure.Length * stone / (stones - 1));
            var area = SKRect.Create(centre.X - Margin, centre.Y - Margin, 2 * Margin, 2 * Margin);
            canvas.Box(area, Margin, Ink);
            canvas.Box(area.Inset(Border), Radius, Paper);
        }
    });
}
