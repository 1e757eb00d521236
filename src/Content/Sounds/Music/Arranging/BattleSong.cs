using static Content.Band;

namespace Content;

/// <summary>How the band accompanies: three figures (see <see cref="Harmony.Accompany"/>) and three drum parts, of one or two bars.</summary>
sealed record Groove(string Figure, string Bass, string Stabs, string Kick, string Snare, string Hats);

/// <summary>
/// Five melodies and a band, arranged into ten sections of three layers. The first layer is figure, bass and a light pulse; the second
/// adds the tune and the beat; the third, for the thick of the fight, the hard lead, stabs and cymbals.
/// </summary>
sealed record BattleSong
{
    const string Held = "c - - -";

    public required Pace Pace { get; init; }
    public required Echo Echo { get; init; }

    /// <summary>Asks; it ends open.</summary>
    public required Melody Verse { get; init; }

    /// <summary>Begins as the verse does, and comes home.</summary>
    public required Melody Reply { get; init; }

    public required Melody Chorus { get; init; }
    public required Melody Bridge { get; init; }

    /// <summary>Played in the break, with few notes.</summary>
    public required Melody Lull { get; init; }

    public required Groove Steady { get; init; }
    public required Groove Driving { get; init; }

    /// <summary>The figure that the hard lead plays while the tune rests.</summary>
    public required string Riff { get; init; }

    /// <summary>The light percussion that never stops.</summary>
    public required Part Pulse { get; init; }

    public required Kit Kit { get; init; }
    public required Musician Lead { get; init; }
    public required Musician SecondLead { get; init; }
    public required Musician Figure { get; init; }
    public Musician HardLead { get; init; } = new(Buzz, -31, -0.15f, Lowest: "E5");
    public Musician Bassist { get; init; } = new(Bass, -31, Lowest: "B1");
    public Musician Stabs { get; init; } = new(Chop, -35, 0.5f, Lowest: "C4");

    /// <summary>There are two, one on either side.</summary>
    public Musician Chords { get; init; } = new(Pad, -37);

    public Section[] Sections() =>
    [
        Play(Verse, Steady, [Lead.Plays(Verse.Tune)]),
        Play(Reply, Steady, [Lead.Plays(Reply.Tune)], HardLead.Plays(Reply.Under, louder: -2)),
        Play(Chorus, Driving, [Lead.Plays(Chorus.Tune)], HardLead.Plays(Chorus.Tune)),
        Play(Verse, Driving, [], HardLead.Follows(Verse, Riff, louder: -1)),
        Play(Verse, Steady, [SecondLead.Plays(Verse.Tune)], HardLead.Plays(Verse.Under, louder: -2)),
        Play(Bridge, Driving, [SecondLead.Plays(Bridge.Tune)], HardLead.Plays(Bridge.Tune)),
        Break(),
        Play(Reply, Driving, [SecondLead.Plays(Reply.Tune)], HardLead.Plays(Reply.Tune)),
        Play(Chorus, Driving, [SecondLead.Plays(Chorus.Tune), Lead.Plays(Chorus.Under, louder: -4)], HardLead.Plays(Chorus.Tune)),
        Play(Bridge, Steady, [], HardLead.Follows(Bridge, Riff, louder: -3)),
    ];

    Section Play(Melody melody, Groove groove, Part[] tune, params Part[] hard) => Melody.Record(Pace, Echo,
        [
            Figure.Follows(melody, groove.Figure, louder: tune.Length == 0 ? 2 : 0),
            Bassist.Follows(melody, groove.Bass),
            .. Chords.OnBothSides(melody, Held, louder: groove == Driving ? 1 : -2),
            Pulse,
        ],
        [.. tune, .. Kit.Beat(groove, softer: groove == Driving ? 0 : 2), Kit.Turn],
        [.. hard, Stabs.Follows(melody, groove.Stabs), Kit.Drive(groove), Kit.Opening]);

    Section Break() => Melody.Record(Pace, Echo,
        [.. Chords.OnBothSides(Lull, Held, louder: 4), Bassist.Follows(Lull, "b - - .", louder: -2), Figure.Follows(Lull, "1 2 3 2", louder: -2)],
        [Lead.Plays(Lull.Tune, louder: -1), Kit.Roll],
        [Kit.Low.Plays(". | . | . | . | x . x . | x . x . | x x x x | x x x x"), Kit.High.Plays(". x . x"), Kit.Opening]);
}
