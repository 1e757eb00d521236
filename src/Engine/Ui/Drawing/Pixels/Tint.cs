namespace Engine;

/// <summary>What each channel of a premultiplied pixel is multiplied by, in 256ths, two channels to a number.</summary>
readonly record struct Tint(uint RedBlue, uint GreenAlpha)
{
    public bool IsOpaque => GreenAlpha >> 16 == 256;

    /// <param name="additive">Adds its light and hides nothing.</param>
    public static Tint Of(Colour colour, bool additive = false)
    {
        float alpha = Maths.Clamp01(colour.A);
        uint Share(float channel) => (uint)(Maths.Clamp01(channel) * alpha * 256 + 0.5f);
        return new(Share(colour.R) | Share(colour.B) << 16, Share(colour.G) | (additive ? 0 : Share(1)) << 16);
    }
}
