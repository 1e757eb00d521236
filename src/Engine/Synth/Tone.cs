namespace Engine;

public enum Wave { Sine, Triangle, Saw, Square, Noise, Pluck }

/// <summary>One layer of a sound: a wave that rises, holds and dies. Times are seconds.</summary>
/// <param name="Pitch">Hertz in a recipe or drum; in an instrument, a multiple of the note played.</param>
/// <param name="Decay">From its full level to silence.</param>
public sealed record Tone(Wave Wave, float Pitch, float Decay, float Level)
{
    public static Tone Sine(float pitch, float decay, float level = 1) => new(Wave.Sine, pitch, decay, level);
    public static Tone Triangle(float pitch, float decay, float level = 1) => new(Wave.Triangle, pitch, decay, level);
    public static Tone Saw(float pitch, float decay, float level = 1) => new(Wave.Saw, pitch, decay, level);
    public static Tone Square(float pitch, float decay, float level = 1) => new(Wave.Square, pitch, decay, level);
    public static Tone Pluck(float pitch, float decay, float level = 1) => new(Wave.Pluck, pitch, decay, level);
    public static Tone Noise(float decay, float level = 1) => new(Wave.Noise, 1, decay, level);

    internal float Delay { get; private init; }
    internal float Attack { get; private init; } = 0.001f;
    internal float Hold { get; private init; }
    internal bool IsSustained { get; private init; }
    internal (float To, float Seconds)? Sweep { get; private init; }
    internal (float Ratio, float Depth, float Seconds)? Modulator { get; private init; }
    internal (float Hertz, float Share)? Wobble { get; private init; }
    internal float Gain { get; private init; }
    internal Filter? Filter { get; private init; }

    public Tone After(float seconds) => this with { Delay = seconds };

    public Tone Swell(float attack, float hold = 0) => this with { Attack = attack, Hold = hold };

    /// <summary>Holds for as long as the score's note does.</summary>
    public Tone Sustained() => this with { IsSustained = true };

    /// <summary>Glides evenly, as the ear hears it, and stays there.</summary>
    public Tone To(float pitch, float seconds) => this with { Sweep = (pitch, seconds) };

    /// <summary>Frequency modulation that dies away: whole ratios sound like wood and reeds, others like metal.</summary>
    public Tone Fm(float ratio, float depth, float seconds) => this with { Modulator = (ratio, depth, seconds) };

    public Tone Vibrato(float hertz, float share) => this with { Wobble = (hertz, share) };

    /// <summary>Saturates before the filter; 2 is warm, 6 is dirty.</summary>
    public Tone Drive(float gain) => this with { Gain = gain };

    public Tone LowPass(float hertz, float? to = null, float q = 0.7f) => this with { Filter = new(Pass.Low, hertz, to ?? hertz, q) };

    public Tone BandPass(float hertz, float? to = null, float q = 1.5f) => this with { Filter = new(Pass.Band, hertz, to ?? hertz, q) };

    public Tone HighPass(float hertz, float? to = null, float q = 0.7f) => this with { Filter = new(Pass.High, hertz, to ?? hertz, q) };

    internal Tone Scaled(float pitch, float colour, float length, float level) => this with
    {
        Pitch = Pitch * pitch,
        Sweep = Sweep is var (to, seconds) ? (to * pitch, seconds * length) : null,
        Filter = Filter is null ? null : Filter with { From = Filter.From * colour, To = Filter.To * colour },
        Decay = Decay * length,
        Level = Level * level,
    };

    /// <summary>When it falls silent, under a note held for that long.</summary>
    internal float End(float held) => Delay + DecayStart(held) + Decay;

    internal float DecayStart(float held) => MathF.Max(Attack + Hold, IsSustained ? held : 0);
}
