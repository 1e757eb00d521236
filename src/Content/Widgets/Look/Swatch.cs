using SkiaSharp;

namespace Content;

/// <summary>A two-colour fill: light above, deep below.</summary>
public readonly record struct Swatch(Colour Top, Colour Bottom)
{
    static readonly Dictionary<Swatch, BakedGradient> gradients = [];

    public Swatch(uint top, uint bottom) : this(Colour.Hex(top), Colour.Hex(bottom)) { }

    /// <summary>Shadows lean towards violet, as they do in the world; plain darkening would make them muddy.</summary>
    public Colour Shade => Bottom * new Colour(0.8f, 0.68f, 0.8f);

    public Colour Light => Colour.Lerp(Top, Colour.White, 0.45f * (Top.R + Top.G + Top.B) / 2);

    internal SKPaint Over(SKRect area)
    {
        if (Top == Bottom) return new SKPaint { IsAntialias = true, Color = Top.ForSkia() };
        if (!gradients.TryGetValue(this, out var gradient))
            gradients[this] = gradient = BakedGradient.Vertical(Top.ForSkia(), Bottom.ForSkia());
        using var shader = gradient.Over(area);
        return new SKPaint { IsAntialias = true, Shader = shader };
    }
}
