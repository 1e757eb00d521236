namespace Content;

/// <summary>A land's drums. One knows the land by them alone, so no two lands share a sound, nor the fill that leads into the next section.</summary>
sealed record Kit
{
    const string FirstBeat = "x | . | . | . | . | . | . | .", SevenBars = ". | . | . | . | . | . | . | ";
    const string Swelling = ". | . | . | . | . | . | o o o o o o o o | o o o o o o o o x o x o x x x x";

    /// <summary>Plays a groove's kick, and its snare and its hats, whatever they are here.</summary>
    public required Musician Low { get; init; }

    /// <inheritdoc cref="Low"/>
    public required Musician Back { get; init; }

    /// <inheritdoc cref="Low"/>
    public required Musician High { get; init; }

    /// <summary>Marks a section's first beat.</summary>
    public Musician Crash { get; init; } = new(Band.Cymbal, -36, 0.35f);

    /// <summary>Swells at the end of the break.</summary>
    public required Musician Roller { get; init; }

    /// <summary>Who plays the fill, and its one bar.</summary>
    public required Musician Filler { get; init; }

    /// <inheritdoc cref="Filler"/>
    public required string Fill { get; init; }

    public Part Turn => Filler.Plays(SevenBars + Fill);
    public Part Roll => Roller.Plays(Swelling);
    public Part Opening => Crash.Plays(FirstBeat);

    public Part[] Beat(Groove groove, float softer = 0) => [Low.Plays(groove.Kick), Back.Plays(groove.Snare, louder: -softer)];

    public Part Drive(Groove groove) => High.Plays(groove.Hats);
}
