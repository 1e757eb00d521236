namespace Engine;

/// <summary>The one shared source of chance. Whoever needs repeatable draws makes a generator of their own.</summary>
public static class Rand
{
    const int Steps = 1 << 24;

    static Random generator = new();

    /// <summary>0 to 1, both included.</summary>
    public static float Value => generator.Next(Steps + 1) / (float)Steps;

    public static Vector2 InCircle
    {
        get
        {
            var (sin, cos) = MathF.SinCos(Value * MathF.Tau);
            return new Vector2(cos, sin) * MathF.Sqrt(Value);
        }
    }

    public static Vector3 InSphere
    {
        get
        {
            Vector3 point;
            do point = new(Range(-1f, 1f), Range(-1f, 1f), Range(-1f, 1f));
            while (point.LengthSquared() > 1);
            return point;
        }
    }

    /// <summary>Without <paramref name="end"/>; an empty range gives <paramref name="first"/>.</summary>
    public static int Range(int first, int end) => end <= first ? first : generator.Next(first, end);

    /// <summary>With both ends.</summary>
    public static float Range(float from, float to) => from + (to - from) * Value;

    public static T Pick<T>(IReadOnlyList<T> items) => items[Range(0, items.Count)];

    internal static void Seed(int? seed) => generator = seed is { } known ? new Random(known) : new Random();
}
