namespace Engine;

/// <summary>One voice in the mixer. Every change of level is a short glide, since a jump would click.</summary>
sealed class Channel
{
    /// <summary>Level a frame: from full to silent in 8 ms.</summary>
    const float Glide = 1 / (0.008f * Audio.SampleRate);

    /// <summary>Frames that a single play of an effect waits for its samples; any later it would no longer belong to its cause.</summary>
    const int Patience = Audio.SampleRate / 4;

    AudioClip? clip;
    double position;
    float pitch, left, right, intensity;
    int waited;
    bool loops, stopped;

    public long Id { get; private set; }
    public VoiceLevel Level { get; set; }

    /// <summary>The least is taken for a new voice: a free one, a stopped one, then the oldest that does not loop.</summary>
    public long Worth => clip is null ? -1 : stopped ? 0 : loops ? long.MaxValue : Id;

    bool IsSilent => left == 0 && right == 0;

    public void Start(long id, AudioClip played, float speed, bool loop, VoiceLevel level)
    {
        (Id, clip, pitch, loops, Level) = (id, played, speed, loop, level);
        (position, waited, stopped, intensity) = (0, 0, false, level.Intensity);
        // A loop starts amid the tail of its own end; anything else starts from silence and keeps its attack.
        (left, right) = loop ? (0, 0) : (level.Left, level.Right);
    }

    public void Stop()
    {
        stopped = true;
        if (position == 0) clip = null;
    }

    public void AddTo(Span<float> buffer, bool held)
    {
        if (clip is null) return;
        if (clip.Samples is not { } layers)
        {
            if (!loops && clip.Bus != AudioBus.Music && (waited += buffer.Length / 2) > Patience) clip = null;
            return;
        }

        bool closing = held || stopped;
        var wanted = closing ? Level with { Left = 0, Right = 0 } : Level;
        int frames = layers[0].Length / 2;
        for (int i = 0; i < buffer.Length && position < frames && !(closing && IsSilent); i += 2)
        {
            left += Math.Clamp(wanted.Left - left, -Glide, Glide);
            right += Math.Clamp(wanted.Right - right, -Glide, Glide);
            intensity += Math.Clamp(wanted.Intensity - intensity, -Glide, Glide);

            var frame = Read(layers, frames);
            buffer[i] += frame.X * left;
            buffer[i + 1] += frame.Y * right;

            position += pitch;
            if (loops && position >= frames) position %= frames;
        }
        if (position >= frames || (stopped && IsSilent)) clip = null;
    }

    Vector2 Read(short[][] layers, int frames)
    {
        int at = (int)position, next = at + 1 < frames ? at + 1 : 0;
        var sum = Vector2.Zero;
        for (int layer = 0; layer < layers.Length; layer++)
        {
            var samples = layers[layer];
            Vector2 before = new(samples[2 * at], samples[2 * at + 1]), after = new(samples[2 * next], samples[2 * next + 1]);
            sum += Vector2.Lerp(before, after, (float)(position - at)) * Math.Clamp(intensity * (layers.Length - 1) - layer + 1, 0, 1);
        }
        return sum / short.MaxValue;
    }
}
