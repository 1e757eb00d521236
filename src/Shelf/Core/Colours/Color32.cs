namespace Game;

/// <summary>A colour as four bytes; it serves wherever a <see cref="Colour"/> is asked for.</summary>
public readonly record struct Color32(byte R, byte G, byte B, byte A = byte.MaxValue)
{
    public static implicit operator Colour(Color32 c) => Colour.Hex(c.ToUInt(), c.A / (float)byte.MaxValue);

    public static explicit operator Color32(Colour colour)
    {
        var (r, g, b, a) = colour.ToBytes();
        return new(r, g, b, a);
    }
}
