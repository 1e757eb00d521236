/*
 * Turns a linear progress into a shaped one, for motion that speeds up, overshoots or bounces.
 * Callers use a curve directly or let Interpolate pick it by enum value, which is an index into
 * the table of curves. The methods keep no state. Many second halves and "out" curves are built
 * from the matching "in" curve, so a change to one of those changes its relatives too. Progress is
 * expected from 0 to 1, and only PunchParabola clamps it.
 */
using static OrvennaGames.PlexaCore.FastTrigonometry;

namespace OrvennaGames.PlexaCore;

/// <summary>The standard easing curves over a progress from 0 to 1, on the fast sine, and two that return to 0.</summary>
public static class Easings
{
    /// <summary>
    /// The class name is needed: a bare PIHalf here would mean this constant itself, which does not
    /// compile.
    /// </summary>
    public const float PIHalf = FastTrigonometry.PIHalf, PITwice = FastTrigonometry.PITwice;

    /// <summary>Radians that an elastic curve swings through: three and a quarter turns.</summary>
    const float Swing = 20.420353f;

    /// <summary>In the order of <see cref="Functions"/>.</summary>
    static readonly Func<float, float>[] Curves =
    [
        Linear,
        QuadIn, QuadOut, QuadInOut, CubicIn, CubicOut, CubicInOut,
        QuartIn, QuartOut, QuartInOut, QuintIn, QuintOut, QuintInOut,
        SineIn, SineOut, SineInOut, CircIn, CircOut, CircInOut,
        ExpIn, ExpOut, ExpInOut, ElasticIn, ElasticEaseOut, ElasticInOut,
        BackIn, BackOut, BackInOut, BounceIn, BounceOut, BounceInOut,
        ShakeSin,
    ];

    /// <summary>
    /// Each value is the position of its curve in the table, from Linear at 0 to ShakeSin at 31, so
    /// a new curve must go in at the same place in both lists.
    /// </summary>
    public enum Functions
    {
        Linear,
        QuadraticEaseIn, QuadraticEaseOut, QuadraticEaseInOut, CubicEaseIn, CubicEaseOut, CubicEaseInOut,
        QuarticEaseIn, QuarticEaseOut, QuarticEaseInOut, QuinticEaseIn, QuinticEaseOut, QuinticEaseInOut,
        SineEaseIn, SineEaseOut, SineEaseInOut, CircularEaseIn, CircularEaseOut, CircularEaseInOut,
        ExponentialEaseIn, ExponentialEaseOut, ExponentialEaseInOut, ElasticEaseIn, ElasticEaseOut, ElasticEaseInOut,
        BackEaseIn, BackEaseOut, BackEaseInOut, BounceEaseIn, BounceEaseOut, BounceEaseInOut,
        ShakeSin,
    }

    /// <summary>An unknown curve is linear.</summary>
    public static float Interpolate(float p, Functions function) =>
        (uint)function < Curves.Length ? Curves[(int)function](p) : p;

    public static float Linear(float p) => p;

    public static float QuadIn(float p) => p * p;
    public static float QuadOut(float p) => -(p * (p - 2));
    /// <summary>
    /// Both pieces give 0.5 at the middle: 2 * 0.25, and -0.5 + 2 - 1.
    /// </summary>
    public static float QuadInOut(float p) => p < 0.5f ? 2 * p * p : -2 * p * p + 4 * p - 1;

    public static float CubicIn(float p) => p * p * p;
    public static float CubicOut(float p) => CubicIn(p - 1) + 1;
    /// <summary>
    /// The second half shifts p to the range -1 to 0, where the cube is negative: 0.75 gives 0.5 *
    /// -0.125 + 1 = 0.9375.
    /// </summary>
    public static float CubicInOut(float p) => p < 0.5f ? 4 * CubicIn(p) : 0.5f * CubicIn(2 * p - 2) + 1;

    public static float QuartIn(float p) => p * p * p * p;
    /// <summary>
    /// A fourth power loses the sign of p - 1, so it is subtracted from 1, where the odd powers are
    /// added.
    /// </summary>
    public static float QuartOut(float p) => 1 - QuartIn(p - 1);
    public static float QuartInOut(float p) => p < 0.5f ? 8 * QuartIn(p) : -8 * QuartIn(p - 1) + 1;

    public static float QuintIn(float p) => p * p * p * p * p;
    public static float QuintOut(float p) => QuintIn(p - 1) + 1;
    public static float QuintInOut(float p) => p < 0.5f ? 16 * QuintIn(p) : 0.5f * QuintIn(2 * p - 2) + 1;

    public static float SineIn(float p) => Sin((p - 1) * PIHalf) + 1;
    public static float SineOut(float p) => Sin(p * PIHalf);
    public static float SineInOut(float p) => 0.5f * (1 - Cos(p * Pi));

    /// <summary>
    /// Beyond 1 the root is taken of a negative number and the result is NaN.
    /// </summary>
    public static float CircIn(float p) => 1 - MathF.Sqrt(1 - p * p);
    public static float CircOut(float p) => MathF.Sqrt((2 - p) * p);

    public static float CircInOut(float p) =>
        p < 0.5f ? 0.5f * CircIn(2 * p) : 0.5f * (MathF.Sqrt(-(2 * p - 3) * (2 * p - 1)) + 1);

    /// <summary>
    /// The power alone would start at 2^-10, about 0.001, so 0 is returned as it is.
    /// </summary>
    public static float ExpIn(float p) => p == 0 ? p : float.Exp2(10 * (p - 1));
    public static float ExpOut(float p) => IsNearlyOne(p) ? p : 1 - float.Exp2(-10 * p);

    /// <summary>
    /// Both ends are returned as they are, because the powers only come within about 0.0005 of 0
    /// and 1.
    /// </summary>
    public static float ExpInOut(float p) =>
        p == 0 || IsNearlyOne(p) ? p
        : p < 0.5f ? 0.5f * float.Exp2(20 * p - 10)
        : 1 - 0.5f * float.Exp2(10 - 20 * p);

    /// <summary>The one curve on the exact sine.</summary>
    public static float ElasticIn(float p) => MathF.Sin(Swing * p) * float.Exp2(10 * (p - 1));

    /// <summary>
    /// The added quarter turn in Swing makes the sine -1 at the start, so the curve begins at 0. It
    /// overshoots on the way, to about 1.34 near p = 0.15.
    /// </summary>
    public static float ElasticEaseOut(float p) => Sin(-Swing * (p + 1)) * float.Exp2(-10 * p) + 1;

    public static float ElasticInOut(float p) => p < 0.5f
        ? 0.5f * Sin(Swing * 2 * p) * float.Exp2(10 * (2 * p - 1))
        : 0.5f * (Sin(-Swing * 2 * p) * float.Exp2(-10 * (2 * p - 1)) + 2);

    /// <summary>
    /// Dips below 0 before it rises: at 0.5 it is 0.125 - 0.5 = -0.375. BackOut mirrors this and
    /// reaches 1.375 there.
    /// </summary>
    public static float BackIn(float p) => CubicIn(p) - p * Sin(p * Pi);
    public static float BackOut(float p) => 1 - BackIn(1 - p);
    public static float BackInOut(float p) => p < 0.5f ? 0.5f * BackIn(2 * p) : 0.5f * BackOut(2 * p - 1) + 0.5f;

    public static float BounceIn(float p) => 1 - BounceOut(1 - p);

    /// <summary>
    /// Four parabolas that meet at a height of 1, where the bounces touch. The arms are tried in
    /// order, so each needs only its upper bound; between 4/11 and 8/11 the curve sinks to 0.7 and
    /// returns.
    /// </summary>
    public static float BounceOut(float p) => p switch
    {
        < 4f / 11 => 121f / 16 * p * p,
        < 8f / 11 => 363f / 40 * p * p - 99f / 10 * p + 17f / 5,
        < 9f / 10 => 4356f / 361 * p * p - 35442f / 1805 * p + 16061f / 1805,
        _ => 54f / 5 * p * p - 513f / 25 * p + 268f / 25,
    };

    public static float BounceInOut(float p) => p < 0.5f ? 0.5f * BounceIn(2 * p) : 0.5f * BounceOut(2 * p - 1) + 0.5f;

    /// <summary>One whole wave.</summary>
    public static float ShakeSin(float p) => Sin(PITwice * p);

    /// <summary>From 0 through 1 in the middle back to 0.</summary>
    public static float PunchParabola(float p) => 1 - QuadIn(2 * Math.Clamp(p, 0, 1) - 1);

    /// <summary>
    /// Allows for rounding in a summed progress: 0.9999999 counts as 1. Above 1 the tolerance grows
    /// with p.
    /// </summary>
    static bool IsNearlyOne(float p) => MathF.Abs(1 - p) < 1e-6f * MathF.Max(MathF.Abs(p), 1);
}
