using static Content.Band;

namespace Content;

/// <summary>
/// Four melodies and a small band, arranged into seven sections of one layer and an end, for the time between battles. It is louder than a
/// battle's music: there it has to fill the room alone.
/// </summary>
sealed record GarageSong
{
    /// <summary>The number of its sections, and the one in which the second lead takes over.</summary>
    public const int Length = 8, SecondHalf = 4;

    static readonly Musician bass = new(Bass, -25, Lowest: "B1"), pad = new(Pad, -32, -0.1f, Lowest: "E4");

    /// <summary>Two bars in which all let the last chord ring, before the next song begins.</summary>
    static readonly Melody end = new("C | C", "C5 - - - | .");

    public required Pace Pace { get; init; }
    public required Echo Echo { get; init; }
    public required Melody Verse { get; init; }
    public required Melody Reply { get; init; }
    public required Melody Chorus { get; init; }
    public required Melody Lull { get; init; }
    public required Musician Lead { get; init; }
    public required Musician SecondLead { get; init; }
    public required Musician Accompanist { get; init; }

    /// <summary>The drums, which only the break does without, and those that join them where the song lifts.</summary>
    public required Part[] Drums { get; init; }

    /// <inheritdoc cref="Drums"/>
    public required Part[] LiftingDrums { get; init; }

    /// <summary>The accompanist's figure and the bass's (see <see cref="Harmony.Accompany"/>).</summary>
    public required string Figure { get; init; }

    public required string BassLine { get; init; }

    public Section[] Sections() =>
    [
        Play(Verse, Lead.Plays(Verse.Tune)),
        Play(Reply, Lead.Plays(Reply.Tune), SecondLead.Plays(Reply.Under, louder: -7)),
        Play(Chorus, [Lead.Plays(Chorus.Tune), .. Lift(Chorus)]),
        Play(Verse, Lift(Verse)),
        Play(Reply, SecondLead.Plays(Reply.Tune)),
        Break(),
        Play(Chorus, [SecondLead.Plays(Chorus.Tune), Lead.Plays(Chorus.Under, louder: -6), .. Lift(Chorus)]),
        End(),
    ];

    Part[] Lift(Melody melody) => [pad.Follows(melody, "c - - -"), .. LiftingDrums];

    Section Play(Melody melody, params Part[] above) => melody.Record(Pace, Echo,
    [
        .. above,
        Accompanist.Follows(melody, Figure),
        bass.Follows(melody, BassLine),
        .. Drums,
    ]);

    Section Break() => Lull.Record(Pace, Echo,
    [
        Lead.Plays(Lull.Tune, louder: -2),
        Accompanist.Follows(Lull, "1 2 3 4 . 3 2 ."),
        pad.Follows(Lull, "c - - -", louder: 2),
        bass.Follows(Lull, "b - - .", louder: -2),
    ]);

    Section End() => end.Record(Pace, Echo,
    [
        Lead.Plays(end.Tune),
        Accompanist.Follows(end, "1+3 - - - | ."),
        pad.Follows(end, "c - - - | -"),
        bass.Follows(end, "b - - - | ."),
    ]);
}
