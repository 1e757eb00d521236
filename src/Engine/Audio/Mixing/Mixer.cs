namespace Engine;

/// <summary>Sums the voices into one stream. The game's thread says what plays; the sound card's calls <see cref="Mix"/>.</summary>
public sealed class Mixer : IAudioDevice
{
    readonly Lock gate = new();
    readonly RenderQueue renderer = new();
    readonly Limiter limiter = new();
    readonly Channel[] channels;
    bool isHeld;

    // Twice the voices: those just ended still ring out beside their successors.
    public Mixer() => channels = [.. Enumerable.Range(0, 2 * Audio.MostVoices).Select(_ => new Channel(renderer))];

    public void Prepare(AudioClip clip) => renderer.Add(clip);

    public void Start(long id, AudioClip clip, float pitch, bool loop, VoiceLevel level)
    {
        renderer.Add(clip);
        lock (gate)
        {
            var chosen = channels[0];
            foreach (var channel in channels)
                if (channel.Worth < chosen.Worth) chosen = channel;
            chosen.Start(id, clip, pitch, loop, level);
        }
    }

    public void Change(long id, VoiceLevel level)
    {
        lock (gate) Find(id)?.Level = level;
    }

    public void Stop(long id)
    {
        lock (gate) Find(id)?.Stop();
    }

    public void Hold(bool held)
    {
        lock (gate) isHeld = held;
    }

    /// <summary>After a time without a sound card: what began and ended meanwhile is not played now.</summary>
    public void SkipMissed()
    {
        lock (gate)
            foreach (var channel in channels) channel.SkipMissed();
    }

    /// <summary>Fills the buffer with what comes next, left and right in turn.</summary>
    public void Mix(Span<float> buffer)
    {
        buffer.Clear();
        lock (gate)
            foreach (var channel in channels) channel.AddTo(buffer, isHeld);
        limiter.Apply(buffer);
    }

    Channel? Find(long id)
    {
        foreach (var channel in channels)
            if (channel.Id == id) return channel;
        return null;
    }
}
