namespace Content;

/// <summary>An instrument and its place in the mix.</summary>
/// <param name="Loudness">Of one note or chord, in decibels below full scale.</param>
/// <param name="Pan">-1 is left, 1 is right.</param>
/// <param name="Lowest">The note from which it builds an accompaniment upwards.</param>
sealed record Musician(Instrument Instrument, float Loudness, float Pan = 0, string Lowest = "G3")
{
    /// <summary>Decibels by which all music is turned down, to leave room for the effects.</summary>
    const float Headroom = 2.5f;

    /// <summary>How far to the sides a pair stands.</summary>
    const float Width = 0.8f;

    /// <summary>The decibels by which each of a pair is softer than one alone.</summary>
    const float Share = 3;

    /// <param name="louder">Decibels above its usual loudness.</param>
    public Part Plays(string bars, float louder = 0) => new(Instrument, bars, MathF.Pow(10, (Loudness + louder - Headroom) / 20), Pan);

    /// <summary>As <see cref="Plays"/>, but a tune, with all its ups and downs.</summary>
    public Part Sings(string tune, float louder = 0) => Plays(tune, louder).Sung();

    /// <summary>Nothing, where the bars have only rests.</summary>
    public Part[] MayPlay(string bars, float louder = 0) => bars.All(sign => sign is '.' or '|' or ' ') ? [] : [Plays(bars, louder)];

    public Part Follows(Melody melody, string figure, float louder = 0) => Plays(melody.Accompany(figure, Lowest), louder);

    /// <summary>Twice, by two players who never quite agree: that is what makes it wide.</summary>
    public Part[] OnBothSides(Melody melody, string figure, float louder = 0) =>
    [
        .. (this with { Pan = -Width }).MayPlay(melody.Accompany(figure, Lowest), louder - Share),
        .. (this with { Pan = Width, Instrument = Instrument.Second() }).MayPlay(melody.Accompany(figure, Lowest), louder - Share),
    ];
}
