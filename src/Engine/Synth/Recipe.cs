namespace Engine;

/// <summary>A sound effect, as a rule of three tones: an attack, a body and a tail.</summary>
/// <param name="loudness">Decibels below full scale at its loudest moment; the tones' levels only weigh them against each other.</param>
public sealed class Recipe(float loudness, params Tone[] tones) : ISound
{
    readonly Instrument instrument = new(tones);

    public Echo? Echo { get; init; }

    public int Frames => Track.FramesOf(instrument.Length(held: 0) + (Echo?.Seconds ?? 0));

    public float[] Render()
    {
        var track = new Track(Frames);
        track.Add(instrument.Play(hertz: 1, held: 0), start: 0);
        return track.Finish(Frames, Echo, loudness);
    }
}
