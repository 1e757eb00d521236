namespace Engine;

/// <summary>One voice in the mixer. Every change of level is a short glide, since a jump would click.</summary>
sealed class Channel(RenderQueue renderer)
{
    /// <summary>Level a frame: from full to silent in 8 ms.</summary>
    const float Glide = 1 / (0.008f * Audio.SampleRate);

    /// <summary>Frames before a phrase's end within which layers come and go: fewer than a sixteenth, so that no note is cut.</summary>
    const float Breath = 0.1f * Audio.SampleRate;

    /// <summary>Layers a frame, so that two of them can come or go in one breath.</summary>
    const float LayerGlide = 2 / Breath;

    /// <summary>A layer is heard in full as soon as this share of it is asked for.</summary>
    const float Enough = 0.35f;

    /// <summary>Frames that a single play of an effect waits for its samples; any later it would no longer belong to its cause.</summary>
    const int Patience = Audio.SampleRate / 4;

    /// <summary>
    /// The shares by which each frame counts for a song's level: it is judged over a third of a second, and without the deepest bass, of
    /// which the ear makes little.
    /// </summary>
    const float Hearing = 3f / Audio.SampleRate, Bass = MathF.Tau * 100 / Audio.SampleRate;

    /// <summary>How often its own volume a soft song is given at most: a rest must not become a roar.</summary>
    const float MostLift = 4;

    /// <summary>The usual level of a song, which counts until it has been heard.</summary>
    const float Usual = 0.035f;

    /// <summary>The share of a section that has played when the next is ordered.</summary>
    const float OrderAt = 0.4f;

    AudioClip? clip;
    Section opening = null!, section = null!;
    short[][]? samples;

    /// <summary>The section before, whose last notes ring on from that frame.</summary>
    (short[][] Samples, int From)? ringing;

    double position;
    int phraseEnd;
    float pitch, left, right, upperLayers, bass, energy;
    int waited;
    bool loops, stopped;

    public long Id { get; private set; }
    public VoiceLevel Level { get; set; }

    /// <summary>The least is taken for a new voice: a free one, a stopped one, then the oldest that does not loop.</summary>
    public long Worth => clip is null ? -1 : stopped ? 0 : loops ? long.MaxValue : Id;

    bool IsSilent => left == 0 && right == 0;

    /// <summary>The number of layers above the first that are asked for.</summary>
    float UpperLayers => MathF.Ceiling(Level.Intensity * (section.Layers.Count - 1) - Enough);

    /// <summary>It has several sections, and none of them keeps its samples: the channel holds them while they sound.</summary>
    bool IsSong => opening.Beginning.Next is not null;

    Section? Following => section.Next ?? (loops ? section.Beginning : null);

    public void Start(long id, AudioClip played, float speed, bool loop, VoiceLevel level)
    {
        End();
        Id = id;
        clip = played;
        pitch = speed;
        loops = loop;
        Level = level;
        position = 0;
        waited = 0;
        stopped = false;
        section = opening = played.NextTake();
        phraseEnd = section.PhraseEndAfter(0);
        upperLayers = UpperLayers;
        (bass, energy) = (0, Usual * Usual);
        (left, right) = (level.Left, level.Right);
    }

    public void Stop()
    {
        stopped = true;
        if (position == 0 && ringing is null) End();
    }

    public void SkipMissed()
    {
        if (clip is not null && (stopped || !loops)) End();
    }

    public void AddTo(Span<float> buffer, bool held)
    {
        if (clip is null) return;
        samples ??= Take(section);
        if (samples is null)
        {
            // Another play of the same song may have taken them.
            renderer.Add(section, clip);
            if (!loops && clip.Bus != AudioBus.Music && (waited += buffer.Length / 2) > Patience) End();
            return;
        }
        if (IsSong && Following is { } next && position > OrderAt * section.Frames) renderer.Add(next, clip);
        if (ringing is var (tail, since) && 2 * (since + position) >= tail[0].Length) ringing = null;

        bool closing = held || stopped;
        float lift = closing ? 0 : Lift();
        var wanted = Level with { Left = lift * Level.Left, Right = lift * Level.Right };
        for (int i = 0; i < buffer.Length && clip is not null && !(closing && IsSilent); i += 2)
        {
            left += Math.Clamp(wanted.Left - left, -Glide, Glide);
            right += Math.Clamp(wanted.Right - right, -Glide, Glide);
            if (position >= phraseEnd - Breath) upperLayers += Math.Clamp(UpperLayers - upperLayers, -LayerGlide, LayerGlide);

            var frame = Read(samples!, position);
            if (ringing is var (before, from)) frame += Read(before, from + position);
            Hear((frame.X + frame.Y) / 2);
            buffer[i] += frame.X * left;
            buffer[i + 1] += frame.Y * right;

            position += pitch;
            if (position >= section.Frames) GoOn(samples!);
            else if (position >= phraseEnd) phraseEnd = section.PhraseEndAfter(position);
        }
        if (stopped && IsSilent) End();
    }

    void Hear(float sample)
    {
        bass += (sample - bass) * Bass;
        energy += ((sample - bass) * (sample - bass) - energy) * Hearing;
    }

    /// <summary>What brings a soft song up to its least level.</summary>
    float Lift()
    {
        float heard = MathF.Sqrt(energy) * MathF.Max(Level.Left, Level.Right);
        return heard >= Level.Least ? 1 : MathF.Min(MostLift, Level.Least / heard);
    }

    void GoOn(short[][] played)
    {
        if (Following is not { } next)
        {
            End();
            return;
        }
        position %= section.Frames;
        ringing = (played, section.Frames);

        // A machine too busy to have the next bars ready plays these once more, which nobody takes for a fault.
        if (Take(next) is { } ready) (section, samples) = (next, ready);
        phraseEnd = section.PhraseEndAfter(position);
    }

    short[][]? Take(Section wanted)
    {
        var ready = wanted.Samples;
        if (IsSong && ready is not null) wanted.Release();
        return ready;
    }

    void End()
    {
        if (clip is not null && IsSong) Following?.Release();
        clip = null;
        samples = null;
        ringing = null;
        section = opening = null!;
    }

    Vector2 Read(short[][] layers, double frame)
    {
        int at = 2 * (int)frame;
        var sum = Vector2.Zero;
        for (int layer = 0; layer < layers.Length; layer++)
        {
            var values = layers[layer];
            if (at >= values.Length) continue;

            int next = Math.Min(at + 2, values.Length - 2);
            var value = Vector2.Lerp(new(values[at], values[at + 1]), new(values[next], values[next + 1]), (float)(frame - at / 2));
            sum += value * Math.Clamp(upperLayers - layer + 1, 0, 1);
        }
        return sum / short.MaxValue;
    }
}
