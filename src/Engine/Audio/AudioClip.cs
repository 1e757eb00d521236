namespace Engine;

/// <summary>A sound and the rules by which it is played.</summary>
public sealed class AudioClip : Asset
{
    /// <param name="layers">Equally long. The first is always heard; the others come in as <see cref="Voice.Intensity"/> rises.</param>
    public AudioClip(params ISound[] layers)
    {
        if (layers.Length == 0 || layers.Any(layer => layer.Frames != layers[0].Frames || layer.Frames == 0))
            throw new ContentException($"Clip: expected layers of one length, found [{string.Join(", ", layers.Select(l => l.Frames))}].");
        Layers = layers;
        Length = (float)layers[0].Frames / Audio.SampleRate;
    }

    public IReadOnlyList<ISound> Layers { get; }

    /// <summary>Seconds.</summary>
    public float Length { get; }

    /// <summary>Where it plays unless the caller names a bus.</summary>
    public AudioBus Bus { get; init; } = AudioBus.Effects;

    /// <summary>Each play is up to this share higher or lower. 0 for whatever must stay in tune.</summary>
    public float PitchSpread { get; init; } = 0.04f;

    /// <summary>One more than this ends the oldest.</summary>
    public int MostAtOnce { get; init; } = 4;

    /// <summary>Seconds. A play that follows one still sounding sooner than this is left out.</summary>
    public float LeastPause { get; init; }

    /// <summary>Semitones for plays in quick succession; the last step repeats.</summary>
    public IReadOnlyList<int> Climb { get; init; } = [];

    /// <summary>After this many seconds without a play the climb starts from the bottom.</summary>
    public float ClimbPause { get; init; } = 0.6f;

    /// <summary>What is left of the music's volume while this plays.</summary>
    public float DucksMusicTo { get; init; } = 1;

    /// <summary>What is left of the other effects' volume while this plays.</summary>
    public float DucksEffectsTo { get; init; } = 1;

    /// <summary>Seconds over which it comes in.</summary>
    public float FadeIn { get; init; }

    /// <summary>Seconds over which it dies away when it is stopped.</summary>
    public float FadeOut { get; init; }

    /// <summary>Set once, by the thread that renders for a <see cref="Mixer"/>.</summary>
    internal volatile short[][]? Samples;
}
