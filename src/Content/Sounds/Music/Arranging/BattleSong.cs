using static Content.Band;

namespace Content;

/// <summary>
/// Five melodies and a band, arranged into sections of three layers. The first layer is figure, bass and a light pulse; the second adds the
/// tune and the beat; the third, for the thick of the fight, the hard lead, stabs and cymbals.
/// </summary>
sealed record BattleSong
{
    /// <summary>The song's sections, by which one knows the land: their order and length, where it breaks, and who plays.</summary>
    public required Func<BattleSong, Section[]> Form { get; init; }

    /// <summary>The section with which every other play begins.</summary>
    public required int Reprise { get; init; }

    /// <summary>It has an entrance, where others fade in.</summary>
    public bool BeginsAtOnce { get; init; }

    /// <summary>
    /// Semitones by which it is raised: all songs are written on the white keys. The garage and the boss stay there, and each land goes
    /// elsewhere than the land before it.
    /// </summary>
    public int Key { get; init; }

    public required Pace Pace { get; init; }
    public required Echo Echo { get; init; }

    /// <summary>Asks; it ends open.</summary>
    public required Melody Verse { get; init; }

    /// <summary>Begins as the verse does, and comes home.</summary>
    public required Melody Reply { get; init; }

    public required Melody Chorus { get; init; }
    public required Melody Bridge { get; init; }

    /// <summary>For the breaks, with few notes.</summary>
    public required Melody Lull { get; init; }

    public required Groove Steady { get; init => field = value with { Force = Force.Steady }; }
    public required Groove Driving { get; init => field = value with { Force = Force.Driving }; }

    /// <summary>The figure that the hard lead plays while the tune rests.</summary>
    public required string Riff { get; init; }

    /// <summary>The light percussion that stops only in a break.</summary>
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

    public Section[] Sections() => Form(this);

    /// <param name="leads">The first has the tune, the next its second voice. Without any the hard lead has a riff.</param>
    public Section Play(Melody melody, Groove groove, params Musician[] leads)
    {
        var (players, pads, drums) = groove.Force switch { Force.Thin => (-2f, 4f, -2f), Force.Steady => (0, -2, -2), _ => (0, 1, 0) };
        var harmony = new Harmony(melody.Chords);
        var ground = groove.Ground is { } chords ? new Harmony(chords) : harmony;

        Part[] accompaniment =
        [
            .. Figure.MayPlay(harmony.Accompany(groove.Figure, Figure.Lowest), players + (leads is [] ? 2 : 0)),
            .. Bassist.MayPlay(ground.Accompany(groove.Bass, Bassist.Lowest), players),
            .. Chords.OnBothSides(melody, groove.Held, pads),
        ];
        Part[] tune = [.. leads.Select((lead, voice) => voice == 0 ? lead.Plays(melody.Tune) : lead.Plays(melody.Under, louder: -4))];
        Part[] hard = groove.Force switch
        {
            Force.Thin => [],
            _ when leads is [] => [HardLead.Follows(melody, Riff, louder: -1)],
            Force.Steady => [HardLead.Plays(melody.Under, louder: -2)],
            _ => [HardLead.Plays(melody.Tune)],
        };
        Part[] stabs = Stabs.MayPlay(harmony.Accompany(groove.Stabs, Stabs.Lowest));

        bool isBreak = groove.Force == Force.Thin;
        return melody.Record(Pace, Echo,
            InKey([.. InTime(isBreak ? accompaniment : [.. accompaniment, Pulse]), .. groove.Scenery]),
            InKey([.. tune, .. InTime(Kit.Beat(groove, drums)), isBreak ? Kit.Roll : Kit.Turn]),
            InKey([.. InTime([.. hard, .. stabs, .. Kit.Drive(groove)]), Kit.Opening]));

        IEnumerable<Part> InTime(Part[] parts) => parts.Select(part => part.During(groove.Bars));
        Part[] InKey(Part[] parts) => [.. parts.Select(part => part.Raised(Key))];
    }
}
