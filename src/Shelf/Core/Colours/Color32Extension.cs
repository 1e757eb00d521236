/*
 * Packs byte colours into numbers and text, unpacks them, and makes changed copies. Brightness,
 * saturation, hue and Shift are worked out by casting to Colour; only Shift casts its result back
 * to bytes.
 */
namespace Game;

/// <summary>Changed copies of byte colours, and their packing as 0xAARRGGBB.</summary>
public static class Color32Extension
{
    public static Color32 RandomColor() => new(RandomByte(), RandomByte(), RandomByte());

    public static Color32 ToColor32(this uint argb) => new((byte)(argb >> 16), (byte)(argb >> 8), (byte)argb, (byte)(argb >> 24));

    extension(Color32 c)
    {
        public Color32 Set(byte r, byte g, byte b, byte a) => c with { R = r, G = g, B = b, A = a };
        public Color32 SetR(byte r) => c with { R = r };
        public Color32 SetG(byte g) => c with { G = g };
        public Color32 SetB(byte b) => c with { B = b };
        public Color32 SetA(byte a) => c with { A = a };

        // Alpha fills the top eight bits, sign bit included, so an alpha of 128 or more gives a
        // negative number; ToUInt reads the same bits as unsigned.
        public int ToInt() => c.A << 24 | c.R << 16 | c.G << 8 | c.B;
        public uint ToUInt() => (uint)c.ToInt();

        /// <summary>As "#RRGGBBAA".</summary>
        public string ToHex() => $"#{c.R:X2}{c.G:X2}{c.B:X2}{c.A:X2}";

        public float GetBrightness() => ((Colour)c).GetBrightness();
        public float GetSaturation() => ((Colour)c).GetSaturation();
        public float GetHue() => ((Colour)c).GetHue();
        public Color32 Shift(byte amount) => (Color32)((Colour)c).Shift(amount / (float)byte.MaxValue);
    }

    /// <summary>
    /// Range leaves out its upper end, so the + 1 lets 255 be drawn.
    /// </summary>
    static byte RandomByte() => (byte)Rand.Range(0, byte.MaxValue + 1);
}
