namespace Content;

/// <summary>The paints that all weapons share. Each has its own colour besides: see <see cref="WeaponStyle"/>.</summary>
static class Livery
{
    public const uint Ivory = 0xF2F4FA, Brass = 0xF2C230, Steel = 0xC8D3F0, Slate = 0x3E4866;

    /// <summary>Only what has evolved wears it.</summary>
    public const uint Gold = 0xFFD54A;

    /// <summary>
    /// For what waits on the ground or goes round with the robot. Six weapons fill the picture with it, and without an ink line it stands
    /// back behind the enemies.
    /// </summary>
    public static Material Modest { get; } = new() { Outline = false, CastsShadow = false };

    /// <summary>For small parts, whose shadow nobody would see.</summary>
    public static Material Trim { get; } = new() { CastsShadow = false };

    /// <summary>As <see cref="Modest"/>, for bands of light, through which the crowd and its warnings show.</summary>
    public static Material Sheer(float alpha) => new() { Outline = false, CastsShadow = false, Tint = Colour.White.WithAlpha(alpha) };
}
