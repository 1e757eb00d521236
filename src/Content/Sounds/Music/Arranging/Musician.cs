namespace Content;

/// <summary>An instrument and its place in the mix.</summary>
/// <param name="Loudness">Of one note or chord, in decibels below full scale.</param>
/// <param name="Pan">-1 is left, 1 is right.</param>
/// <param name="Lowest">The note from which it builds an accompaniment upwards.</param>
sealed record Musician(Instrument Instrument, float Loudness, float Pan = 0, string Lowest = "G3")
{
    /// <summary>Decibels by which all music is turned down, to leave room for the effects.</summary>
    const float Headroom = 1.5f;

    /// <param name="louder">Decibels above its usual loudness.</param>
    public Part Plays(string bars, float louder = 0) => new(Instrument, bars, MathF.Pow(10, (Loudness + louder - Headroom) / 20), Pan);

    public Part Follows(Melody melody, string figure, float louder = 0) => Plays(melody.Accompany(figure, Lowest), louder);
}
