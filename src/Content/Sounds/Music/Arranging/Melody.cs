namespace Content;

/// <summary>A tune, written between G4 and E6, and its chords, as a rule of eight bars.</summary>
sealed record Melody(string Chords, string Tune)
{
    const char BarLine = '|';

    /// <summary>A phrase is over once the tune has rested for this share of a bar.</summary>
    const float Breath = 0.25f;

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
        int span = passages[0].Span;
        var phraseEnds = Tune.Split(BarLine)
            .SelectMany((bar, before) => PhraseEnds(bar).Select(end => (int)((before + end) * span / Bars)));
        return new Section(span, passages) { PhraseEnds = [.. phraseEnds.Where(end => end < span)] };
    }

    /// <summary>The next one begins at the bar line, or before it with a pick-up.</summary>
    /// <returns>Shares of the bar.</returns>
    static IEnumerable<double> PhraseEnds(string bar)
    {
        string[] steps = bar.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
        for (int rest = 0, next = 0; next <= steps.Length; next++)
        {
            if (next < steps.Length && steps[next] == ".") continue;
            if (next - rest >= Breath * steps.Length && (rest > 0 || next == steps.Length)) yield return (double)next / steps.Length;
            rest = next + 1;
        }
    }

    static string Cut(string text, Range bars) => string.Join(BarLine, text.Split(BarLine)[bars]);
}
