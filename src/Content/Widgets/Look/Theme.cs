namespace Content;

/// <summary>The colours and measures that all screens share. Lengths are units of a 1080 x 1920 canvas.</summary>
public static class Theme
{
    /// <summary>The ink around every panel.</summary>
    public const float Border = 6;

    /// <summary>How much more ink lies beneath a raised panel, which is how far a button sinks.</summary>
    public const float Lift = 8;

    public const float Radius = 40, SmallRadius = 28;

    /// <summary>Between neighbours.</summary>
    public const float Gap = 24;

    /// <summary>Between content and the edge of its panel.</summary>
    public const float Margin = 40;

    public const float SmallText = 30, BodyText = 36, LabelText = 44, ButtonText = 52, TitleText = 68, HeadlineText = 104;

    /// <summary>The outline of lettering, as a share of its size.</summary>
    public const float TextInk = 0.115f, ThinInk = 0.07f;

    public const float PhoneWidth = 1080;

    /// <summary>What always fits on a canvas; and on a widescreen one, while the window is wide.</summary>
    public static readonly Vector2 TallCanvas = new(PhoneWidth, 1920), WideCanvas = new(2560, 1440);

    public static readonly Colour Ink = Colour.Hex(0x161A2E), Dimmer = Colour.Hex(0x0E1026, 0.74f);

    /// <summary>Lettering of explanations.</summary>
    public static readonly Colour Pale = Colour.Hex(0xD3DCF7);

    /// <summary>Lettering of what matters most.</summary>
    public static readonly Colour Gold = Colour.Hex(0xFFDE60);

    /// <summary>Lettering of levels and hints.</summary>
    public static readonly Colour Sky = Colour.Hex(0xA0E2FF);

    /// <summary>Lettering of gains and losses.</summary>
    public static readonly Colour Good = Colour.Hex(0x8CF05A), Bad = Colour.Hex(0xFF785A);

    /// <summary>For what can be pressed or won: yellow leads on or takes a price, green gives, red warns, purple is rare.</summary>
    public static readonly Swatch Yellow = new(0xFFDC54, 0xF9A020), Green = new(0x96EC5C, 0x3CB844), Blue = new(0x68CEFF, 0x2A88EE),
        Red = new(0xFF8A6E, 0xE8444A), Purple = new(0xCE8CFF, 0x8A50E6), Cyan = new(0xA8F6FF, 0x30BCF2), Orange = new(0xFFB04A, 0xF06A22);

    /// <summary>For what holds other things, from light to dark.</summary>
    public static readonly Swatch Paper = new(0xFFFFFF, 0xDCE4F8), Steel = new(0xC8D3F0, 0x8794C4), Slate = new(0x6272AA, 0x434F82),
        Night = new(0x3E4878, 0x2A3158), Deep = new(0x1D2240, 0x272D52);
}
