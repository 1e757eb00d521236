namespace Content;

/// <summary>The colours that one land's enemies wear. Each must stand out from that land's ground and props.</summary>
/// <param name="Spider">The back of a spider; its brothers are a little lighter and darker.</param>
/// <param name="Marking">On that back.</param>
/// <param name="Royal">Of champions and the boss.</param>
/// <param name="Stone">Of golems.</param>
/// <param name="Robe">Of fire mages.</param>
/// <param name="Jewel">In crowns.</param>
[Shared]
public sealed record Coat(uint Spider, uint Marking, uint Royal, uint Stone, uint Robe, uint Jewel)
{
    public static Coat Forest { get; } = new(0xE8434B, Marking: 0xFFE9D0, Royal: 0xA548E0, Stone: 0x86607A, Robe: 0x8A34B0, 0x3FD56B);

    /// <summary>By the id of the location.</summary>
    public static IReadOnlyDictionary<string, Coat> ByLand { get; } = new Dictionary<string, Coat>
    {
        ["forest"] = Forest,
        ["desert"] = new(0xB044C8, Marking: 0xFFC98A, Royal: 0xB82858, Stone: 0x6A5684, Robe: 0xC82846, 0x4FB89A),
        ["graveyard"] = new(0xFF9448, Marking: 0x3A2440, Royal: 0xE0409A, Stone: 0xC8A888, Robe: 0xC8306A, 0xB9A4FF),
        ["arctic"] = new(0xB0305C, Marking: 0xFFB070, Royal: 0xE8502E, Stone: 0x6A4E48, Robe: 0xD8362E, 0x5FB4F0),
        ["inferno"] = new(0xE0B8A0, Marking: 0xD02838, Royal: 0xC060E8, Stone: 0xA894A8, Robe: 0xB050E0, 0xFF7A2E),
        ["city"] = new(0xF0468E, Marking: 0xFFF0D0, Royal: 0xF07A28, Stone: 0xB0603E, Robe: 0x7A2CB0, 0xFF5CC8),
        ["forest-2"] = new(0xFF8C48, Marking: 0x48243A, Royal: 0xE03A70, Stone: 0x8A5450, Robe: 0xC82858, 0xFFC27A),
        ["desert-2"] = new(0xA82440, Marking: 0xFFE9D0, Royal: 0x8A44D8, Stone: 0x484058, Robe: 0x6E30A8, 0xF2E0B8),
        ["graveyard-2"] = new(0xFF60C0, Marking: 0xFFF0D0, Royal: 0xF06038, Stone: 0xE0907C, Robe: 0xFF5048, 0xC8F08A),
        ["inferno-2"] = new(0xB868E8, Marking: 0xFFF0D0, Royal: 0xF04880, Stone: 0xC8B4A0, Robe: 0xE8D0B8, 0xFFF2D0),
    };

    /// <summary>Lighter for a share above 0, darker below.</summary>
    public static Colour Shade(uint colour, float share) =>
        Colour.Lerp(Colour.Hex(colour), Colour.Hex(share > 0 ? 0xFFE9D0u : 0x2A1838u), MathF.Abs(share));
}
