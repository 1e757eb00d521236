using static Content.Band;

namespace Content;

/// <summary>
/// Four melodies and a small band, arranged into seven sections of one layer, for the time between battles. It is louder than a battle's
/// music: there it has to fill the room alone.
/// </summary>
sealed record GarageSong
{
    static readonly Musician bass = new(Bass, -25, Lowest: "B1"), pad = new(Pad, -32, -0.1f, Lowest: "E4");
    static readonly Musician kick = new(Kick, -30), rim = new(Block, -34, -0.2f), shaker = new(Shaker, -36, 0.4f);
    static readonly Musician brush = new(Snare, -32, 0.1f), ride = new(HiHat, -39, -0.4f);

    public required Pace Pace { get; init; }
    public required Echo Echo { get; init; }
    public required Melody Verse { get; init; }
    public required Melody Reply { get; init; }
    public required Melody Chorus { get; init; }
    public required Melody Lull { get; init; }
    public required Musician Lead { get; init; }
    public required Musician SecondLead { get; init; }
    public required Musician Accompanist { get; init; }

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
    ];

    static Part[] Lift(Melody melody) => [pad.Follows(melody, "c - - -"), brush.Plays(". x . x"), ride.Plays("x . x o x . x o")];

    Section Play(Melody melody, params Part[] above) => melody.Record(Pace, Echo,
    [
        .. above,
        Accompanist.Follows(melody, Figure),
        bass.Follows(melody, BassLine),
        kick.Plays("x . . o x . . . | x . . . x . . o"),
        rim.Plays(". . x . . . x . | . . x . . . x o"),
        shaker.Plays("x o x o x o x x"),
    ]);

    Section Break() => Lull.Record(Pace, Echo,
    [
        Lead.Plays(Lull.Tune, louder: -2),
        Accompanist.Follows(Lull, "1 2 3 4 . 3 2 ."),
        pad.Follows(Lull, "c - - -", louder: 2),
        bass.Follows(Lull, "b - - .", louder: -2),
    ]);
}
