namespace Engine;

/// <summary>How a motion speeds up and slows down. Data files store the numbers; each family goes in, out, in-out.</summary>
public enum Ease
{
    Linear,
    InSine, OutSine, InOutSine,
    InQuad, OutQuad, InOutQuad,
    InCubic, OutCubic, InOutCubic,
    InQuart, OutQuart, InOutQuart,
    InCirc, OutCirc, InOutCirc,
    InBack, OutBack, InOutBack,
    InElastic, OutElastic, InOutElastic,
    InBounce, OutBounce, InOutBounce,
}

public static class Eases
{
    /// <summary>One swing of an elastic ease, as a share of the whole motion.</summary>
    public const float UsualPeriod = 0.3f;

    /// <summary>Makes a back ease go a tenth beyond its goal.</summary>
    const float Overshoot = 1.70158f;

    const int KindsPerFamily = 3;

    /// <summary>The share of the way at a share of the time, exact at both ends. Amplitude and period shape elastic eases.</summary>
    public static float At(this Ease ease, float t, float amplitude = 1, float period = UsualPeriod)
    {
        if (t is <= 0 or >= 1 || ease == Ease.Linear) return Maths.Clamp01(t);

        int kind = (ease - Ease.InSine) % KindsPerFamily;
        var family = ease - kind;
        return kind switch
        {
            0 => In(t),
            1 => 1 - In(1 - t),
            _ => t < 0.5f ? In(2 * t) / 2 : 1 - In(2 - 2 * t) / 2,
        };

        float In(float x) => family switch
        {
            Ease.InSine => 1 - MathF.Cos(x * MathF.PI / 2),
            Ease.InQuad => x * x,
            Ease.InCubic => x * x * x,
            Ease.InQuart => x * x * x * x,
            Ease.InCirc => 1 - MathF.Sqrt(1 - x * x),
            Ease.InBack => x * x * ((Overshoot + 1) * x - Overshoot),
            Ease.InElastic => 1 - OutElastic(1 - x, MathF.Max(1, amplitude), period),
            Ease.InBounce => 1 - OutBounce(1 - x),
            _ => throw new ArgumentOutOfRangeException(nameof(ease), ease, "Expected one of the named eases."),
        };
    }

    static float OutElastic(float t, float amplitude, float period) =>
        amplitude * MathF.Pow(2, -10 * t) * MathF.Sin(MathF.Tau * t / period - MathF.Asin(1 / amplitude)) + 1;

    // A fall that takes one unit of time, then three hops, each half as long and a quarter as high as the one before.
    static float OutBounce(float t)
    {
        const float Whole = 2.75f;
        t *= Whole;
        var (peakTime, height) = t switch { < 1 => (0, 1), < 2 => (1.5f, 1f / 4), < 2.5f => (2.25f, 1f / 16), _ => (2.625f, 1f / 64) };
        return 1 - height + (t - peakTime) * (t - peakTime);
    }
}
