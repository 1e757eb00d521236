using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Letters broken into lines. Lengths are shares of the font size, so one block serves any size.</summary>
sealed class TextBlock
{
    public const float LineHeight = 1.22f;

    /// <summary>From the top of a line; it puts capitals and digits in the middle of their box.</summary>
    public const float Baseline = 0.96f;

    /// <summary>A box made exactly as large as its text must hold it, whatever the rounding.</summary>
    const float Tolerance = 0.01f;

    const float SpacingsPerSpace = 4;

    /// <summary>A last line below this share of the widest looks lost.</summary>
    const float LostShare = 0.5f;

    readonly List<Letter> letters = [];
    readonly List<Line> lines = [];

    public readonly record struct Line(int Start, int End, float Width);

    public ReadOnlySpan<Letter> Letters => CollectionsMarshal.AsSpan(letters);
    public ReadOnlySpan<Line> Lines => CollectionsMarshal.AsSpan(lines);

    /// <summary>Added to the advance of each letter.</summary>
    public float Spacing { get; set; }

    public float Width { get; private set; }
    public float Height => lines.Count * LineHeight;

    public void Read(ReadOnlySpan<char> text) => Engine.Letters.Read(text, letters);

    /// <summary>Ink reaches into a space from both sides, so a space gets more of the spacing than a letter.</summary>
    public float AdvanceOf(in Letter letter) => letter.Glyph.Advance + (letter.IsSpace ? SpacingsPerSpace : 1) * Spacing;

    public bool Fits(Vector2 room) => Width <= room.X + Tolerance && Height <= room.Y + Tolerance;

    /// <summary>Never breaks inside a word: one that is too long makes the block wider than asked.</summary>
    public void Break(float mostWidth)
    {
        lines.Clear();
        for (int start = 0; start < letters.Count;) start = BreakEvenly(start, mostWidth);
        Width = WidestFrom(0);
    }

    /// <summary>Where the last line would hold but a word or two, the lines above hand some down.</summary>
    int BreakEvenly(int start, float mostWidth)
    {
        int first = lines.Count, next = BreakParagraph(start, mostWidth), count = lines.Count - first;
        bool isLost = count > 1 && EndsLost(first);
        if (!isLost) return next;
        while (true)
        {
            float widest = WidestFrom(first), narrower = widest - 2 * Tolerance;
            lines.RemoveRange(first, lines.Count - first);
            BreakParagraph(start, narrower);
            float reached = WidestFrom(first);
            if (lines.Count - first > count || reached >= widest || !isLost && lines[^1].Width >= reached) break;
            (mostWidth, isLost) = (narrower, EndsLost(first));
        }
        lines.RemoveRange(first, lines.Count - first);
        return BreakParagraph(start, mostWidth);
    }

    int BreakParagraph(int start, float mostWidth)
    {
        while (start < letters.Count)
        {
            var line = LineFrom(start, mostWidth + Tolerance);
            lines.Add(line);
            start = line.End;
            while (start < letters.Count && letters[start].IsSpace) start++;
            if (start < letters.Count && letters[start].EndsLine) return start + 1;
        }
        return start;
    }

    bool EndsLost(int first) => lines[^1].Width < WidestFrom(first) * LostShare;

    float WidestFrom(int first)
    {
        float widest = 0;
        foreach (var line in Lines[first..]) widest = MathF.Max(widest, line.Width);
        return widest;
    }

    Line LineFrom(int start, float mostWidth)
    {
        Line? fitting = null;
        float width = 0;
        int at = start;
        for (; at < letters.Count && !letters[at].EndsLine; at++)
        {
            var letter = letters[at];
            if (at > start && EndsWord(at)) fitting = new(start, at, width);
            width += AdvanceOf(letter);
            if (width > mostWidth && !letter.IsSpace && fitting is { } line) return line;
            if (letter.MayEndLine) fitting = new(start, at + 1, width);
        }
        return new(start, at, width);
    }

    // A dash belongs to the word before it: at the beginning of a line it looks like speech.
    bool EndsWord(int at) =>
        letters[at].IsSpace && !letters[at - 1].IsSpace && !(at + 1 < letters.Count && letters[at + 1].IsDash);
}
