/*
 * Makes changed copies of float colours and measures them by hue, saturation and lightness. The
 * three measures rest on the strongest and weakest channels, and alpha plays no part in them.
 */
namespace Game;

/// <summary>Changed copies of colours, and their hue, saturation and lightness.</summary>
public static class ColorExtension
{
    const float FullCircle = 360, Sextant = FullCircle / 6;

    public static Colour RandomColor() => new(Rand.Value, Rand.Value, Rand.Value);

    extension(Colour c)
    {
        public Colour Set(float r, float g, float b, float a) => c with { R = r, G = g, B = b, A = a };
        public Colour SetR(float r) => c with { R = r };
        public Colour SetG(float g) => c with { G = g };
        public Colour SetB(float b) => c with { B = b };
        public Colour SetA(float a) => c.WithAlpha(a);

        /// <summary>Lighter by that much in each channel, or darker.</summary>
        public Colour Shift(float amount) =>
            new(Maths.Clamp01(c.R + amount), Maths.Clamp01(c.G + amount), Maths.Clamp01(c.B + amount), c.A);

        /// <summary>As "#RRGGBBAA".</summary>
        public string ToHex() => ((Color32)c).ToHex();

        public float GetBrightness() => (Strongest(c) + Weakest(c)) / 2;
        // Black and white would make the divisor 0, so greys leave first. For (1, 0.5, 0.5) the
        // lightness is 0.75, and 0.5 / (1 - 0.5) gives 1.
        public float GetSaturation() => IsGrey(c) ? 0 : (Strongest(c) - Weakest(c)) / (1 - MathF.Abs(2 * c.GetBrightness() - 1));

        /// <summary>In degrees; 0 for red and for grey.</summary>
        public float GetHue()
        {
            if (IsGrey(c)) return 0;

            float max = Strongest(c), spread = max - Weakest(c);
            // The strongest channel picks the base of 0, 2 or 4 sextants, and the other two move
            // it by at most one. For (1, 0, 0.5) that is -0.5, or -30 degrees, which Repeat wraps
            // to 330.
            float sextants = max == c.R ? (c.G - c.B) / spread : max == c.G ? (c.B - c.R) / spread + 2 : (c.R - c.G) / spread + 4;
            return Maths.Repeat(sextants * Sextant, FullCircle);
        }
    }

    static float Strongest(Colour c) => MathF.Max(c.R, MathF.Max(c.G, c.B));
    static float Weakest(Colour c) => MathF.Min(c.R, MathF.Min(c.G, c.B));
    static bool IsGrey(Colour c) => Maths.Approx(Strongest(c), Weakest(c));
}
