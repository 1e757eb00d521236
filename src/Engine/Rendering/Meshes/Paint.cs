namespace Engine;

/// <summary>What a shape is painted with. A plain 0xRRGGBB or a colour will do.</summary>
public readonly record struct Paint(Colour Colour, float Glow = 0, bool Outlined = true)
{
    public static implicit operator Paint(uint rgb) => new(Colour.Hex(rgb));
    public static implicit operator Paint(Colour colour) => new(colour);

    /// <summary>Shines by itself and has no outline.</summary>
    public static Paint Glowing(uint rgb, float glow = 1) => new(Colour.Hex(rgb), glow, Outlined: false);

    /// <summary>Without an outline: for stripes, tiles and other things that lie on a surface.</summary>
    public static Paint Plain(uint rgb) => new(Colour.Hex(rgb), Outlined: false);
}
