namespace Benchmarks;

/// <summary>Records a game that is stepped without a window, with a real mixer for each clip: every kind of sound has its own tape.</summary>
/// <param name="folder">For the tapes and the whole mix; none keeps nothing.</param>
sealed class Studio(string? folder) : IAudioDevice, IDisposable
{
    public const int FrameLength = Audio.SampleRate / 60;

    readonly Dictionary<AudioClip, Tape> tapes = [];
    readonly Dictionary<long, Tape> playing = [];
    readonly List<Strike> unheard = [];
    readonly float[] mix = new float[2 * FrameLength], song = new float[2 * FrameLength];

    /// <summary>The end of the whole mix, in the middle of the head.</summary>
    readonly float[] recent = new float[Tape.Stretch];

    readonly WaveFile? file = folder is null ? null : new WaveFile(Path.Combine(folder, "all.wav"));
    int frame;

    /// <summary>Since the last <see cref="Rewind"/>.</summary>
    public Loudness Loudness { get; private set; } = new();

    /// <summary>How loud the song alone is, and the jingles for which it makes room.</summary>
    public Loudness Song { get; private set; } = new();

    /// <summary>While it is true, only the <see cref="Song"/> is judged.</summary>
    public bool IsOnPage { get; set; }

    /// <inheritdoc cref="Loudness"/>
    public float Peak { get; private set; }

    /// <inheritdoc cref="Loudness"/>
    public List<Strike> Strikes { get; } = [];

    /// <inheritdoc cref="Loudness"/>
    public List<Blast> Blasts { get; } = [];

    /// <summary>The last one.</summary>
    public Fanfare? Fanfare { get; private set; }

    /// <summary>How many enemies are there, as whoever plays says. None is for what can't be counted so, as a boss.</summary>
    public int? Crowd { get; set; }

    public void Rewind()
    {
        (Loudness, Song, Peak) = (new(), new(), 0);
        Strikes.Clear();
        Blasts.Clear();
        unheard.Clear();
    }

    public void Prepare(AudioClip clip) { }

    public void Start(long id, AudioClip clip, float pitch, bool loop, VoiceLevel level)
    {
        if (!tapes.TryGetValue(clip, out var tape)) tapes[clip] = tape = new Tape(clip, folder);
        playing[id] = tape;
        tape.Mixer.Start(id, clip, pitch, loop, level);
        if (clip.Bus != AudioBus.Music) unheard.Add(new Strike(tape, frame, pitch, Crowd));
        if (Fanfare.Is(clip)) Fanfare = new(tape);
        if (Blast.Is(clip)) Blasts.Add(new(tape, pitch));
    }

    public void Change(long id, VoiceLevel level) => playing.GetValueOrDefault(id)?.Mixer.Change(id, level);

    public void Stop(long id) => playing.GetValueOrDefault(id)?.Mixer.Stop(id);

    public void Hold(bool held)
    {
        foreach (var tape in tapes.Values) tape.Mixer.Hold(held);
    }

    /// <summary>After each frame of the game.</summary>
    public void Listen()
    {
        mix.AsSpan().Clear();
        song.AsSpan().Clear();
        foreach (var tape in tapes.Values)
        {
            tape.AddTo(mix);
            for (int i = 0; i < song.Length && IsMusic(tape.Clip); i++) song[i] += tape.Latest[i];
        }
        Song.Add(song);
        Tape.Append(mix, recent);
        if (!IsOnPage) Loudness.Add(mix);
        file?.Add(mix);
        Peak = MathF.Max(Peak, mix.Max(MathF.Abs));
        Fanfare?.Hear();
        foreach (var blast in Blasts) blast.Hear();
        frame++;

        Strikes.AddRange(unheard.Where(strike => strike.Hear(frame, recent)));
        unheard.RemoveAll(Strikes.Contains);
    }

    static bool IsMusic(AudioClip clip) => clip.Bus == AudioBus.Music || clip.DucksMusicTo < 1 || Fanfare.Is(clip);

    public void Dispose()
    {
        file?.Dispose();
        foreach (var tape in tapes.Values) tape.Dispose();
    }
}
