namespace Engine;

/// <summary>How much of a movement shows as a clip goes from 0 to 1. An ease or a curve serves as one.</summary>
public sealed class Beat(Func<float, float> shape)
{
    /// <summary>The share of a kick that it takes to get out.</summary>
    const float KickOut = 0.15f;

    /// <summary>All of it, all the time: a pose.</summary>
    public static Beat Hold { get; } = new(_ => 1);

    /// <summary>Evenly from nothing to all: a wheel.</summary>
    public static Beat Roll { get; } = new(t => t);

    /// <summary>To one side, to the other, and back: a leg.</summary>
    public static Beat Sway { get; } = new(t => MathF.Sin(t * MathF.Tau));

    /// <summary>Softly out and back: a breath.</summary>
    public static Beat Swell { get; } = new(t => (1 - MathF.Cos(t * MathF.Tau)) / 2);

    /// <summary>Up and down like a thrown ball.</summary>
    public static Beat Hop { get; } = new(t => 4 * t * (1 - t));

    /// <summary>Out at once, and back a little too far: a recoil.</summary>
    public static Beat Kick { get; } =
        new(t => t < KickOut ? Ease.OutQuad.At(t / KickOut) : 1 - Ease.OutBack.At((t - KickOut) / (1 - KickOut)));

    /// <summary>Slowly back, quickly all the way forwards at 0.6, and home: a blow.</summary>
    public static Beat Strike { get; } = Keys((0, 0), (0.45f, -0.5f), (0.6f, 1), (0.9f, -0.05f), (1, 0));

    public static implicit operator Beat(Ease ease) => new(t => ease.At(t));
    public static implicit operator Beat(Curve curve) => new(curve.Evaluate);

    /// <summary>Smoothly through the keys.</summary>
    public static Beat Keys(params ReadOnlySpan<(float Time, float Value)> keys) => Curve.Smooth(keys);

    public float At(float t) => shape(t);

    /// <summary>Repeats the movement that many times in one run of the clip.</summary>
    public Beat Times(int count) => new(t => At(t >= 1 ? 1 : t * count % 1));

    /// <summary>Later by a share of the loop; what falls off the end comes first.</summary>
    public Beat Late(float share) => new(t => At(Maths.Repeat(t - share, 1)));

    /// <summary>Squeezed into a part of the clip; before and after it stands at its ends.</summary>
    public Beat During(float from, float to) => new(t => At(Maths.InverseLerp(from, to, t)));

    /// <summary>Dying down to nothing: <c>Sway.Times(4).Fading()</c> is a wobble.</summary>
    public Beat Fading() => new(t => At(t) * (1 - t));
}
