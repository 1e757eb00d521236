namespace Content;

/// <summary>How much a band gives: a few of its players, all at ease, or all with the hard lead on the tune.</summary>
enum Force { Thin, Steady, Driving }

/// <summary>
/// How the band accompanies: three figures (see <see cref="Harmony.Accompany"/>) and three drum parts, of one or two bars. Who has only a
/// rest, ".", stays silent.
/// </summary>
sealed record Groove(string Figure = Groove.Rest, string Bass = Groove.Rest, string Stabs = Groove.Rest,
    string Kick = Groove.Rest, string Snare = Groove.Rest, string Hats = Groove.Rest)
{
    public const string Rest = ".";

    public Force Force { get; init; } = Force.Thin;

    /// <summary>The pads' figure.</summary>
    public string Held { get; init; } = "c - - -";

    /// <summary>
    /// Chords through which the bass goes again and again, whatever the melody's are: it must bear them all. None follows the melody.
    /// </summary>
    public string? Ground { get; init; }

    /// <summary>The bars in which the band plays; in the others only the tune and the scenery are heard.</summary>
    public Range Bars { get; init; } = ..;

    /// <summary>What belongs to the place and not to the band: birds, wind, a bell.</summary>
    public Part[] Scenery { get; init; } = [];

    /// <summary>Only what the other leaves out; it has no figure.</summary>
    public Groove Without(Groove other)
    {
        return new(Bass: Only(Bass, other.Bass), Stabs: Only(Stabs, other.Stabs),
            Kick: Only(Kick, other.Kick), Snare: Only(Snare, other.Snare), Hats: Only(Hats, other.Hats));

        static string Only(string own, string others) => others == Rest ? own : Rest;
    }
}
