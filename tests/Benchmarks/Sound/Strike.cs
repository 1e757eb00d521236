namespace Benchmarks;

/// <summary>One play of a sound in a recorded battle.</summary>
/// <param name="frame">When it began.</param>
/// <param name="crowd">See <see cref="Studio.Crowd"/>.</param>
sealed class Strike(Tape tape, int frame, float pitch, int? crowd)
{
    /// <summary>Frames of the game that fit whole into a <see cref="Tape.Stretch"/>, so that it has the very beginning too.</summary>
    const int Moment = Tape.Stretch / Studio.FrameLength;

    /// <summary>Warnings swell, so theirs is the clearest of so many moments.</summary>
    const int MomentsOfWarning = 8;

    public AudioClip Clip => tape.Clip;
    public int Frame => frame;
    public float Pitch => pitch;
    public int? Crowd => crowd;
    public bool IsWarning => Clip.DucksEffectsTo < 1;

    /// <summary>The energy of its first tenth of a second in each band of a <see cref="Spectrum"/>, and that of all else meanwhile.</summary>
    public List<(double[] Own, double[] Others)> Moments { get; } = [];

    /// <summary>True once it has heard enough.</summary>
    public bool Hear(int now, float[] mix)
    {
        if ((now - frame) % Moment != 0) return false;
        Moments.Add((Spectrum.Of(tape.Recent), Spectrum.Of([.. mix.Zip(tape.Recent, (all, own) => all - own)])));
        return Moments.Count == (IsWarning ? MomentsOfWarning : 1);
    }
}
