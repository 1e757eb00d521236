using SkiaSharp;

namespace Engine;

/// <summary>The shapes of letters: Inter's, and the system's for the scripts that Inter lacks. Nothing loads before it is needed.</summary>
public static class Fonts
{
    static readonly Dictionary<int, Glyph> glyphs = [];
    static readonly List<SKFont> fonts = [];

    /// <summary>For whoever draws text without the engine. The caller disposes it.</summary>
    public static SKTypeface LoadInter()
    {
        using var stream = typeof(Fonts).Assembly.GetManifestResourceStream("Inter.ttf")!;
        using var data = SKData.Create(stream);
        return SKTypeface.FromData(data);
    }

    internal static Glyph GlyphOf(int codePoint)
    {
        if (!glyphs.TryGetValue(codePoint, out var glyph)) glyphs[codePoint] = glyph = new Glyph(FontWith(codePoint), codePoint);
        return glyph;
    }

    static SKFont FontWith(int codePoint)
    {
        if (fonts.Count == 0) fonts.Add(Sized(LoadInter()));
        if (fonts.Find(font => font.ContainsGlyph(codePoint)) is { } known) return known;
        if (SystemFontWith(codePoint) is not { } found) return fonts[0];
        fonts.Add(found);
        return found;
    }

    static SKFont? SystemFontWith(int codePoint)
    {
        var system = SKFontManager.Default;
        if (system.MatchCharacter(null, SKFontStyle.Bold, null, codePoint) is { } match) return Sized(match);

        // Skia's build for Linux lists the installed fonts but cannot search them.
        foreach (string family in system.FontFamilies)
        {
            if (system.MatchFamily(family, SKFontStyle.Bold) is not { } face) continue;
            var font = Sized(face);
            if (font.ContainsGlyph(codePoint)) return font;
            font.Dispose();
        }
        return null;
    }

    static SKFont Sized(SKTypeface face) =>
        new(face, Glyph.OutlineSize) { Hinting = SKFontHinting.None, LinearMetrics = true, Subpixel = true };
}
