namespace Benchmarks;

/// <summary>One clip's track of a <see cref="Studio"/>. Its samples wait for the mixer, so that no recording depends on the machine.</summary>
sealed class Tape : IDisposable
{
    /// <summary>Frames of its end that it keeps: about a tenth of a second.</summary>
    public const int Stretch = 4096;

    readonly Dictionary<Section, short[][]> rendered = [];
    readonly float[] buffer = new float[2 * Studio.FrameLength];
    readonly WaveFile? file;

    public Tape(AudioClip clip, string? folder)
    {
        Clip = clip;
        file = folder is null ? null : new WaveFile(Path.Combine(folder, $"{clip.Address}.wav"));
        foreach (var take in clip.Takes)
            for (var section = take.Beginning; section is not null; section = section.Next) rendered[section] = [];
        Parallel.ForEach(rendered.Keys.ToList(), section =>
        {
            short[][] layers = [.. section.Layers.Select(layer => layer.RenderPacked())];
            lock (rendered) rendered[section] = layers;
        });
        HandOut();
    }

    public AudioClip Clip { get; }
    public Mixer Mixer { get; } = new();

    /// <summary>The last frame of the game, left and right in turn.</summary>
    public ReadOnlySpan<float> Latest => buffer;

    /// <summary>In the middle of the head.</summary>
    public float[] Recent { get; } = new float[Stretch];

    public void AddTo(float[] mix)
    {
        Mixer.Mix(buffer);
        HandOut();
        file?.Add(buffer);
        Append(buffer, Recent);
        for (int i = 0; i < mix.Length; i++) mix[i] += buffer[i];
    }

    public static void Append(float[] samples, float[] recent)
    {
        int length = samples.Length / 2, start = recent.Length - length;
        Array.Copy(recent, length, recent, 0, start);
        for (int i = 0; i < length; i++) recent[start + i] = (samples[2 * i] + samples[2 * i + 1]) / 2;
    }

    public void Dispose() => file?.Dispose();

    /// <summary>A mixer lets a song's sections go once they have played.</summary>
    void HandOut()
    {
        foreach (var (section, layers) in rendered)
            if (section.Claim()) section.Samples = layers;
    }
}
