namespace Engine;

/// <summary>A sound effect, as a rule of three tones: an attack, a body and a tail.</summary>
/// <param name="loudness">Decibels below full scale at its loudest moment; the tones' levels only weigh them against each other.</param>
public sealed class Recipe(float loudness, params Tone[] tones) : ISound
{
    /// <summary>The shares by which a take's tones stray at most: in pitch, in their filters' cut-offs, in length and in level.</summary>
    const float PitchStray = 0.09f, ColourStray = 0.3f, LengthStray = 0.2f, LevelStray = 0.3f;

    /// <summary>The part of that straying which its takes make use of: less for what is known by its colour.</summary>
    public float Variety { get; init; } = 1;

    Instrument Instrument { get; init; } = new(tones);

    public Echo? Echo { get; init; }

    public int Frames => Track.FramesOf(Instrument.Length(held: 0) + (Echo?.Seconds ?? 0));

    public float[] Render()
    {
        using var track = new Track(Frames);
        track.Play(Instrument, hertz: 1, held: 0);
        return track.Finish(Echo, loudness);
    }

    /// <summary>Renders the event once more, as loud but never quite alike. Take 0 is the recipe as written.</summary>
    internal Recipe Take(int number)
    {
        if (number == 0) return this;

        var random = new Random(number);
        Tone[] strayed = [.. tones.Select(tone =>
            tone.Scaled(Stray(PitchStray), Stray(ColourStray), Stray(LengthStray), Stray(LevelStray)))];
        return new Recipe(loudness, strayed) { Echo = Echo, Instrument = new(strayed) { Seed = number } };

        float Stray(float share) => random.Stray(Variety * share);
    }
}
