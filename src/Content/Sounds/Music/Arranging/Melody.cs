namespace Content;

/// <summary>A tune, written between G4 and E6, and its chords, as a rule of eight bars.</summary>
sealed record Melody(string Chords, string Tune)
{
    const char BarLine = '|';

    /// <summary>A phrase ends where the tune rests for this share of a bar before the next bar line.</summary>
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
        var phrases = Enumerable.Range(1, Bars - 1).Where(bar => EndsPhrase(Tune.Split(BarLine)[bar - 1]));
        return new Section(span, passages) { PhraseEnds = [.. phrases.Select(bars => bars * span / Bars)] };
    }

    static bool EndsPhrase(string bar)
    {
        string[] steps = bar.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        return steps.Reverse().TakeWhile(step => step == ".").Count() >= Breath * steps.Length;
    }

    static string Cut(string text, Range bars) => string.Join(BarLine, text.Split(BarLine)[bars]);
}
