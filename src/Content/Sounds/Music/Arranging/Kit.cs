namespace Content;

/// <summary>A land's drums. One knows the land by them, so no two share a sound, nor the fill that leads into the next section.</summary>
sealed record Kit
{
    /// <summary>Plays a groove's kick, and its snare and its hats, whatever they are here.</summary>
    public required Musician Low { get; init; }

    /// <inheritdoc cref="Low"/>
    public required Musician Back { get; init; }

    /// <inheritdoc cref="Low"/>
    public required Musician High { get; init; }

    /// <summary>Swells at the end of the break.</summary>
    public required Musician Roller { get; init; }

    /// <summary>Who plays the fill, and its one bar.</summary>
    public required Musician Filler { get; init; }

    /// <inheritdoc cref="Filler"/>
    public required string Fill { get; init; }

    public Part Turn => Filler.Plays(Fill).During(^1..);
    public Part[] Roll => [Roller.Plays("o o o o o o o o").During(^2..^1), Roller.Plays("o o o o o o o o x o x o x x x x").During(^1..)];

    public Part[] Beat(Groove groove, float louder = 0) => [.. Low.MayPlay(groove.Kick, louder), .. Back.MayPlay(groove.Snare, louder)];

    public Part[] Drive(Groove groove) => High.MayPlay(groove.Hats);
}
