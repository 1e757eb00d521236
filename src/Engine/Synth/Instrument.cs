namespace Engine;

/// <summary>Tones that sound together at each note.</summary>
public sealed class Instrument(params Tone[] tones)
{
    /// <summary>The shares by which a take's tones stray at most: in their filters' cut-offs, in length and in level.</summary>
    const float ColourStray = 0.15f, LengthStray = 0.15f, LevelStray = 0.2f;

    /// <summary>
    /// The share by which another player's instrument is out of tune with this one: too little to hear, enough to sound beside it.
    /// </summary>
    const float Detuning = 0.003f;

    /// <summary>Another number gives other noise.</summary>
    internal int Seed { get; init; }

    /// <summary>False for what is struck or plucked: such a note lasts as long however long it is held.</summary>
    internal bool IsSustained => tones.Any(tone => tone.IsSustained);

    /// <summary>
    /// The same instrument in other hands. One on either side is wide, where twice the same one would stand in the middle.
    /// </summary>
    public Instrument Second() => new([.. tones.Select(tone => tone.Scaled(1 + Detuning, 1, 1, 1))]) { Seed = Seed + 1 };

    /// <summary>No two strokes are quite alike. Take 0 is the instrument itself.</summary>
    /// <param name="pitchStray">None for what has to be in tune.</param>
    internal Instrument Take(int number, float pitchStray = 0)
    {
        if (number == 0) return this;

        var random = new Random(number);
        float pitch = random.Stray(pitchStray);
        return new([.. tones.Select(
            tone => tone.Scaled(pitch, random.Stray(ColourStray), random.Stray(LengthStray), random.Stray(LevelStray)))])
        {
            Seed = Seed + number,
        };
    }

    /// <summary>Seconds until a note held for that long is silent.</summary>
    internal float Length(float held) => tones.Max(tone => tone.End(held));

    /// <summary>One note, for one ear, into silence of its <see cref="Length"/>. The same note always gives the same samples.</summary>
    internal void Play(float hertz, float held, Span<float> note)
    {
        float[] scratch = Track.Buffers.Rent(note.Length);
        var random = new Random((int)hertz + Seed);
        foreach (var tone in tones)
        {
            int start = Track.FramesOf(tone.Delay);
            var samples = scratch.AsSpan(0, Track.FramesOf(tone.End(held)) - start);
            Oscillator.Fill(samples, tone, hertz, random);
            if (tone.Gain > 0)
                foreach (ref float sample in samples) sample = MathF.Tanh(sample * tone.Gain);
            tone.Filter?.Apply(samples);
            AddEnveloped(samples, tone, held, note[start..]);
        }
        Track.Buffers.Return(scratch);
    }

    static void AddEnveloped(Span<float> samples, Tone tone, float held, Span<float> note)
    {
        float attack = tone.Attack * Audio.SampleRate, decay = tone.Decay * Audio.SampleRate;
        float decayStart = tone.DecayStart(held) * Audio.SampleRate;
        for (int i = 0; i < samples.Length; i++)
        {
            // A cube falls much as a struck thing does, but really reaches silence.
            float left = Math.Clamp(1 - (i - decayStart) / decay, 0, 1);
            note[i] += samples[i] * tone.Level * (i < attack ? i / attack : left * left * left);
        }
    }
}
