namespace Game;

/// <summary>Colours from packed numbers.</summary>
public static class ColorUtils
{
    /// <summary>From 0xRRGGBB, always opaque.</summary>
    public static Color32 NumberToRGB(uint number) => number.ToColor32().SetA(byte.MaxValue);

    /// <summary>From 0xAARRGGBB.</summary>
    public static Color32 NumberToRGBA(uint number) => number.ToColor32();
}
