namespace Content;

/// <summary>A tune, written between G4 and E6, and its chords, as a rule of eight bars.</summary>
sealed record Melody(string Chords, string Tune)
{
    const char BarLine = '|';

    public int Bars => Chords.Split(BarLine).Length;

    /// <summary>The tune's second voice.</summary>
    public string Under => new Harmony(Chords).Under(Tune);

    /// <summary>Some of its bars.</summary>
    public Melody this[Range bars] => new(Cut(Chords, bars), Cut(Tune, bars));

    /// <inheritdoc cref="Harmony.Accompany"/>
    public string Accompany(string figure, string lowest) => new Harmony(Chords).Accompany(figure, lowest);

    /// <summary>One section of its length, of the parts of each layer.</summary>
    public Section Record(Pace pace, Echo echo, params Part[][] layers)
    {
        Passage[] passages = [.. layers.Select(parts => new Passage(pace, Bars, echo, parts))];
        return new Section(passages[0].Span, passages);
    }

    static string Cut(string text, Range bars) => string.Join(BarLine, text.Split(BarLine)[bars]);
}
