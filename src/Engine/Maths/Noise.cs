namespace Engine;

/// <summary>Chance without jumps: near places give near values, and the same in every run.</summary>
public static class Noise
{
    /// <summary>0 to 1, and 0.5 wherever both coordinates are whole.</summary>
    public static float Perlin(float x, float y)
    {
        int column = Maths.FloorToInt(x), row = Maths.FloorToInt(y);
        x -= column;
        y -= row;
        float below = float.Lerp(Slope(column, row, x, y), Slope(column + 1, row, x - 1, y), Fade(x));
        float above = float.Lerp(Slope(column, row + 1, x, y - 1), Slope(column + 1, row + 1, x - 1, y - 1), Fade(x));
        return Maths.Clamp01(0.5f + float.Lerp(below, above, Fade(y)) / MathF.Sqrt(2));
    }

    static float Fade(float t) => t * t * t * (t * (6 * t - 15) + 10);

    static float Slope(int column, int row, float x, float y)
    {
        uint hash = (uint)column * 0x9E3779B1 ^ (uint)row * 0x85EBCA77;
        hash = (hash ^ hash >> 15) * 0x2C1B3C6D;
        var (sin, cos) = MathF.SinCos((hash >> 16) * (MathF.Tau / (1 << 16)));
        return x * cos + y * sin;
    }
}
