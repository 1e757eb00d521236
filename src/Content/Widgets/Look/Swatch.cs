using SkiaSharp;

namespace Content;

/// <summary>A two-colour fill: light above, deep below.</summary>
public readonly record struct Swatch(Colour Top, Colour Bottom)
{
    public Swatch(uint top, uint bottom) : this(Colour.Hex(top), Colour.Hex(bottom)) { }

    /// <summary>Shadows lean towards violet, as they do in the world; plain darkening would make them muddy.</summary>
    public Colour Shade => Bottom * new Colour(0.8f, 0.68f, 0.8f);

    public Colour Light => Colour.Lerp(Top, Colour.White, 0.45f * (Top.R + Top.G + Top.B) / 2);

    internal SKShader Between(float top, float bottom) =>
        SKShader.CreateLinearGradient(new(0, top), new(0, bottom), [Top.ForSkia(), Bottom.ForSkia()], SKShaderTileMode.Clamp);
}
