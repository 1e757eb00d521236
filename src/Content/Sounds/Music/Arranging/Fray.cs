namespace Content;

/// <summary>
/// What joins a song in the thick of a fight. One knows the land by it, so no two share any of it; the bosses' song, which is heard in all,
/// borrows from that of each (see <see cref="BossMusic.In"/>).
/// </summary>
sealed record Fray
{
    /// <summary>The hard lead, which doubles the tune. It sounds an octave below what is written, so as not to shriek.</summary>
    public required Musician Lead { get; init; }

    /// <summary>Short chords that push the band on.</summary>
    public required Musician Stabs { get; init; }

    public required Kit Kit { get; init; }

    /// <summary>The driving band's stabs, kick, snare and hats.</summary>
    public required Groove Beat { get; init; }

    /// <summary>The place itself, above all instruments.</summary>
    public required Part Call { get; init; }
}
