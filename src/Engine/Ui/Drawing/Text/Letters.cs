using System.Text;

namespace Engine;

/// <summary>One character of a text. Its colour is none where no tag gives one.</summary>
record struct Letter(int CodePoint, Glyph Glyph, Colour? Colour)
{
    public readonly bool IsSpace => CodePoint == ' ';
    public readonly bool EndsLine => CodePoint == '\n';
    public readonly bool IsDash => CodePoint is '—' or '–';

    /// <summary>
    /// A line may end after it. Chinese and Japanese have no spaces, so that is true of all their signs; the space without a width is made
    /// for that.
    /// </summary>
    public readonly bool MayEndLine => CodePoint is >= 0x3000 and <= 0x9FFF or '\u200B';
}

/// <summary>Reads a text with its colour tags. A tag that it does not know stays text.</summary>
static class Letters
{
    const string Opening = "<color=", Closing = "</color>";

    static readonly Stack<Colour> open = [];

    public static void Read(ReadOnlySpan<char> text, List<Letter> letters)
    {
        letters.Clear();
        open.Clear();
        while (!text.IsEmpty)
        {
            if (text[0] == '<' && TakeTag(ref text)) continue;

            Rune.DecodeFromUtf16(text, out var rune, out int length);
            text = text[length..];
            if (rune.Value == '\r') continue;
            var glyph = Fonts.GlyphOf(Rune.IsControl(rune) ? ' ' : rune.Value);
            letters.Add(new(rune.Value, glyph, open.TryPeek(out var colour) ? colour : null));
        }
    }

    static bool TakeTag(ref ReadOnlySpan<char> text)
    {
        int end = text.IndexOf('>');
        if (text.StartsWith(Closing, StringComparison.OrdinalIgnoreCase)) open.TryPop(out _);
        else if (end > 0 && text.StartsWith(Opening, StringComparison.OrdinalIgnoreCase) && Named(text[Opening.Length..end]) is { } colour)
            open.Push(colour);
        else return false;

        text = text[(end + 1)..];
        return true;
    }

    static Colour? Named(ReadOnlySpan<char> name) => name.Trim('"') switch
    {
        "white" => Colour.White,
        "green" => Colour.Hex(0x8CF05A),
        "yellow" => Colour.Hex(0xFFDE60),
        "red" => Colour.Hex(0xFF6A5C),
        var other => Colour.Parse(other),
    };
}
