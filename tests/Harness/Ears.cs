namespace Harness;

/// <summary>Stands in for the speakers: notes what would be heard, and follows the music.</summary>
public sealed class Ears : IAudioDevice
{
    readonly Dictionary<long, (AudioClip Clip, VoiceLevel Level)> loops = [];

    /// <summary>The addresses of the single sounds that began above silence.</summary>
    public List<string> Heard { get; } = [];

    /// <summary>The addresses of the loops that can be heard just now.</summary>
    public IEnumerable<string> Loops => loops.Values.Where(loop => loop.Level.Left > 0).Select(loop => loop.Clip.Address);

    /// <summary>How intense the only loop is.</summary>
    public float Intensity => loops.Values.Single().Level.Intensity;

    public void Start(long id, AudioClip clip, float pitch, bool loop, VoiceLevel level)
    {
        if (loop) loops[id] = (clip, level);
        else if (level.Left > 0) Heard.Add(clip.Address);
    }

    public void Change(long id, VoiceLevel level)
    {
        if (loops.TryGetValue(id, out var loop)) loops[id] = (loop.Clip, level);
    }

    public void Stop(long id) => loops.Remove(id);
    public void Prepare(AudioClip clip) { }
    public void Hold(bool held) { }
}
