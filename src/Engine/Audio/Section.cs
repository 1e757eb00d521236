namespace Engine;

/// <summary>What is rendered in one go: a whole effect, or a few bars of a song.</summary>
public sealed class Section
{
    /// <summary>Set by the thread that renders for a <see cref="Mixer"/>; one array for each layer.</summary>
    internal volatile short[][]? Samples;

    int asked;

    /// <param name="frames">Until the next section begins. Longer layers ring on into it.</param>
    /// <param name="layers">The first is always heard, the others while <see cref="Voice.Intensity"/> is high enough.</param>
    public Section(int frames, params ISound[] layers)
    {
        if (frames == 0 || layers.Length == 0 || layers.Any(layer => layer.Frames < frames))
        {
            string found = string.Join(", ", layers.Select(layer => layer.Frames));
            throw new ContentException($"Clip: expected layers of {frames} frames, and more than none, found [{found}].");
        }
        (Frames, Layers, Beginning) = (frames, layers, this);
    }

    public int Frames { get; }
    public IReadOnlyList<ISound> Layers { get; }

    /// <summary>Frames after which a phrase is over. Only there, and at the section's own end, layers come and go.</summary>
    public int[] PhraseEnds { get; init; } = [];

    /// <summary>None after the last.</summary>
    public Section? Next { get; internal set; }

    /// <summary>The first of its song; an effect is its own.</summary>
    public Section Beginning { get; internal set; }

    internal int PhraseEndAfter(double frame)
    {
        foreach (int end in PhraseEnds)
            if (end > frame) return end;
        return Frames;
    }

    /// <summary>True for the one caller who is to render it.</summary>
    internal bool Claim() => Interlocked.Exchange(ref asked, 1) == 0;

    /// <summary>Lets the samples go; they are rendered anew when next asked for.</summary>
    internal void Release()
    {
        if (Interlocked.Exchange(ref Samples, null) is not null) Volatile.Write(ref asked, 0);
    }
}
