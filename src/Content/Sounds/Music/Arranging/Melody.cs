namespace Content;

/// <summary>Eight bars of a tune, written between G4 and E6, and their chords.</summary>
sealed record Melody(string Chords, string Tune)
{
    public const int Bars = 8;

    /// <summary>The tune's second voice.</summary>
    public string Under => new Harmony(Chords).Under(Tune);

    /// <inheritdoc cref="Harmony.Accompany"/>
    public string Accompany(string figure, string lowest) => new Harmony(Chords).Accompany(figure, lowest);

    /// <summary>One section, of the parts of each layer.</summary>
    public static Section Record(Pace pace, Echo echo, params Part[][] layers)
    {
        Passage[] passages = [.. layers.Select(parts => new Passage(pace, Bars, echo, parts))];
        return new Section(passages[0].Span, passages);
    }
}
