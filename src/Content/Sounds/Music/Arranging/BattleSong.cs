using static Content.Band;

namespace Content;

/// <summary>
/// Five melodies and a band, arranged into sections of three layers. The first layer is figure, bass and a light pulse; the second adds the
/// tune and the beat; the third is the <see cref="Fray"/>, which also plays on wherever the band rests.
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

    /// <summary>A few of its notes lean: on the first or third beat they are foreign to the chord, and step into it.</summary>
    public required Melody Chorus { get; init; }

    public required Melody Bridge { get; init; }

    /// <summary>For the breaks, with few notes.</summary>
    public required Melody Lull { get; init; }

    public required Groove Steady { get; init => field = value with { Force = Force.Steady }; }

    /// <summary>Its figure and its bass; the rest is the fray's beat.</summary>
    public required Groove Driving
    {
        get => Fray.Beat with { Figure = field.Figure, Bass = field.Bass, Force = Force.Driving };
        init;
    }

    /// <summary>The figure that the hard lead plays while the tune rests.</summary>
    public required string Riff { get; init; }

    /// <summary>The light percussion that stops only in a break.</summary>
    public required Part Pulse { get; init; }

    public required Fray Fray { get; init; }
    public required Musician Lead { get; init; }
    public required Musician SecondLead { get; init; }
    public required Musician Figure { get; init; }
    public Musician Bassist { get; init; } = new(Bass, -31, Lowest: "B1");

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
        Part[] tune = [.. leads.Select((lead, voice) => voice == 0 ? lead.Sings(melody.Tune) : lead.Sings(melody.Under, louder: -4))];
        var hard = (leads, groove.Force) switch
        {
            ([], _) => Fray.Lead.Follows(melody, Riff, louder: -1),
            (_, Force.Steady) => Fray.Lead.Sings(melody.Under, louder: -2),
            (_, Force.Driving) => Fray.Lead.Sings(melody.Tune),
            _ => Fray.Lead.Sings(melody.Tune, louder: -3),
        };

        bool isBreak = groove.Force == Force.Thin;
        var kit = Fray.Kit;
        return melody.Record(Pace, Echo,
            InKey([.. InTime(isBreak ? accompaniment : [.. accompaniment, Pulse]), .. groove.Scenery]),
            InKey([.. tune, .. InTime(kit.Beat(groove, drums)), .. isBreak ? kit.Roll : [kit.Turn]]),
            InKey([hard, .. InTime(Push(groove)), .. PlayOn(), Fray.Call]));

        IEnumerable<Part> InTime(Part[] parts) => parts.Select(part => part.During(groove.Bars));
        Part[] InKey(Part[] parts) => [.. parts.Select(part => part.Raised(Key))];
        Part[] Push(Groove groove) => [.. Fray.Stabs.MayPlay(harmony.Accompany(groove.Stabs, Fray.Stabs.Lowest)), .. kit.Drive(groove)];

        // The thick of a fight knows no break.
        IEnumerable<Part> PlayOn()
        {
            if (!isBreak && groove.Bars.Equals(..)) return [];

            var missing = isBreak ? Driving.Without(groove) : Driving;
            Part[] parts = [.. Bassist.MayPlay(ground.Accompany(missing.Bass, Bassist.Lowest)), .. kit.Beat(missing), .. Push(missing)];
            return parts.Select(part => part.During(isBreak ? .. : groove.Bars.End..));
        }
    }
}
