namespace Content;

/// <summary>The paints that all weapons share. Each has its own colour besides: see <see cref="WeaponStyle"/>.</summary>
static class Livery
{
    public const uint Ivory = 0xF2F4FA, Brass = 0xF2C230, Slate = 0x3E4866, Gold = 0xFFD54A;

    /// <summary>The edge of what the player's weapons do to the ground: warm edges are those of enemies and of danger.</summary>
    public const uint Edge = 0xB4F0FF;

    /// <summary>
    /// Round all that fights beside the robot, whatever its own colour. Thin and dark: a bright contour is the robot's alone.
    /// </summary>
    static readonly Halo allied = new(Rim: Colour.Hex(0x2F86E8), Width: 0.75f);

    public static Material Allied { get; } = new() { Halo = allied };

    /// <summary>
    /// For what waits on the ground or goes round with the robot. Six weapons fill the picture with it, and without an ink line it stands
    /// back behind the enemies.
    /// </summary>
    public static Material Modest { get; } = new() { Outline = false, CastsShadow = false };

    /// <summary>For small parts, whose shadow nobody would see.</summary>
    public static Material Trim { get; } = new() { CastsShadow = false };

    public static Material AlliedTrim { get; } = new() { Halo = allied, CastsShadow = false };

    /// <summary>As <see cref="Modest"/>, for bands of light, through which the crowd and its warnings show.</summary>
    public static Material Sheer(float alpha) => new() { Outline = false, CastsShadow = false, Tint = Colour.White.WithAlpha(alpha) };
}
