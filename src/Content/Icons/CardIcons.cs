/*
 * Draws the cards' pictures, one function for each name, run only when a picture is wanted. A base
 * card and its evolution often share a helper: Mine, Whirl, Fiery with Pilot, or a beast of
 * BeastIcons. Evolved goes first in the chain, so its star lies behind everything else. Flames
 * alone adds nothing to an art but returns the text of a path, which can be joined to other shapes
 * with a plus.
 */
using static Content.IconArt;
using static Content.Theme;

namespace Content;

/// <summary>The pictures of the cards, under "card-icons/...". A robot's own card shows its skill.</summary>
static class CardIcons
{
    /// <summary>
    /// The swatches below are initialised after this field, as static fields are set in the order
    /// of their text. That works because the functions read them only when called; a colour read
    /// while the dictionary is built would still have its default value. Names must match exactly
    /// and cannot be composed by one rule: most evolutions begin with "evo-", but the beam's is
    /// "orbital-beam-evo". In the evolved artillery strike the turn comes after Evolved, so the
    /// star stays upright while the shell leans.
    /// </summary>
    public static readonly Dictionary<string, Func<IconArt, IconArt>> All = new()
    {
        ["nano-frame"] = art => art
            .Part(Spokes(24, 24, 6, 21), Steel, 3).Part(Spokes(24, 24, 6, 15), Night, 2)
            .Part("M24 34C8 24 17 12 24 20c7-8 16 4 0 14z", Red),
        ["magnetic-field"] = art => art.Turned(35)
            .Part("M9 17v10a15 15 0 0 0 30 0V17H29v10a5 5 0 0 1-10 0V17z", Red)
            .Part(Block(9, 12, 10, 7) + Block(29, 12, 10, 7), Paper, 1).Part("M24 0l4 5-4 6-4-6z", Cyan),
        ["motion-accelerator"] = art => art
            .Part("M22 13L6 11l7 7-10 6 10 6-7 7 16-2z", Orange, 1).Part(Circle(29, 24, 15), Slate).Part(Circle(29, 24, 9.5f), Cyan)
            .Patch("M25 17.5h4.5L36 24l-6.5 6.5H25l6-6.5z", Ink),
        ["ancient-technologies"] = art => art
            .Part(Spokes(24, 24, 32, 21, 21, 16, 16), Yellow, 1).Part(Circle(24, 24, 12), Purple)
            .Line("M24 16.5V24l5.5 3.5", 3, Colour.White),
        ["energy-regenerator"] = art => art
            .Part(Block(18, 4, 12, 7), Steel, 1.5f).Part(Block(10, 9, 28, 34), Green, 6)
            .Part("M21 16h6v7h7v6h-7v7h-6v-7h-7v-6h7z", Paper, 1),
        ["combat-turret"] = art => art
            .Part("M8 43l5-13h18l5 13z", Slate, 2).Turned(-18).Rod("M28 17h14M28 25h14", 4.2f, Slate)
            .Part(Block(8, 10, 24, 21), Steel, 7).Part(Circle(19, 20.5f, 5.4f), Azure),
        ["field-amplifier"] = art => art
            .Part(Circle(24, 24, 17), Cyan).Part(Circle(24, 24, 11.5f), Night).Rod("M24 5v9M24 34v9M5 24h9M34 24h9", 3.6f, Paper)
            .Part(Circle(24, 24, 3.8f), Red),
        ["piercing-shot"] = art => art.Turned(-35)
            .Part(Circle(19, 24, 14), Red).Part(Circle(19, 24, 6), Deep).Part("M3 24l26-4v8z", Paper, 1)
            .Part("M28 17.5h8q7 2 10 6.5-3 4.5-10 6.5h-8z", Yellow, 1),
        ["magazine-boost"] = art => art
            .Part("M9 30V14l4-8 4 8v16zM20 30V14l4-8 4 8v16zM31 30V14l4-8 4 8v16z", Yellow, 1.5f).Part(Block(6, 25, 36, 18), Slate, 4)
            .Line("M24 29.5v9M19.5 34h9", 3.2f, Good),
        ["big-guy"] = art => art
            .Part(Block(4, 22, 12, 20) + Block(32, 22, 12, 20), Slate, 4).Part(Block(16, 5, 16, 14), Steel, 4)
            .Part(Block(11, 17, 26, 26), Blue, 6).Patch(Block(19, 9.5f, 10, 3.5f), Ink, 1).Part("M24 21l9 10h-5v8h-8v-8h-5z", Yellow, 1),
        ["death-propellers"] = art => new[] { 0, 120, 240 }
            .Aggregate(art, (rotor, turn) => rotor.Turned(turn).Part("M20 23C13 12 22 2 37 7c-7 3-9 8-8 16z", Paper, 1))
            .Part(Circle(24, 24, 7.5f), Slate).Part(Circle(24, 24, 3), Steel, 0.5f),
        ["tesla-storm"] = art => art
            .Part(Circle(9, 13, 4.5f) + Circle(39, 36, 4.5f), Blue).Part("M23 4h14l-8 14h10L16 45l5-18H10z", Cyan, 1),
        ["land-mine"] = Mine,
        ["artillery-strike"] = art => art.Turned(35)
            .Part("M14 4l10 4 10-4v10l-10 6-10-6z", Mint, 1).Part("M24 12c13 6 13 26 0 33-13-7-13-27 0-33z", Pine, 2)
            .Part(Block(14, 25, 20, 5.5f), Mint, 1),
        ["flame-drone"] = BeastIcons.Hatchling,
        ["sniper-drone"] = BeastIcons.Chick,
        ["vacuum-cleaner"] = art => Whirl(art, hole: 4.5f),
        ["thermonuclear-aura"] = art => Pilot(Fiery(art.Part(Flames(9, 20.5f, 14.5f) + Circle(24, 24, 10.5f), Fire))),
        ["orbital-beam"] = art => art
            .Part("M4 38a20 6 0 0 0 40 0 20 6 0 0 0-40 0z", Blue).Part("M20.5 11h7L32 38q-8 4-16 0z", Cyan)
            .Patch("M23 13h2l2.5 25h-7z", Colour.White).Part(Block(5, 5.5f, 11, 7) + Block(32, 5.5f, 11, 7), Slate, 1)
            .Part(Block(17, 3.5f, 14, 11), Steel, 3),
        ["evo-land-mine"] = art => Mine(Evolved(art).Part(Spokes(24, 25, 20, 19, 14), Steel, 0.5f)),
        ["evo-artillery-strike"] = art => Evolved(art).Turned(35, 0.93f)
            .Part("M17 14L9 7v10l6 7h18l6-7V7l-8 7z", Mint, 1).Part("M16.5 8h15v24q-1 8-7.5 13-6.5-5-7.5-13z", Paper, 1)
            .Patch(Block(17, 14, 14, 4.5f), Pine.Top).Part("M16.5 32h15q-1 8-7.5 13-6.5-5-7.5-13z", Mint, 1),
        ["evo-flame-drone"] = art => BeastIcons.Dragon(Evolved(art)),
        ["evo-sniper-drone"] = art => BeastIcons.Falcon(Evolved(art)),
        ["evo-vacuum-cleaner"] = art => Whirl(Evolved(art), hole: 8.5f),
        ["evo-thermonuclear-aura"] = art => Pilot(Fiery(Evolved(art).Part(Flames(9, 20.5f, 15), Fire))
            .Part(Circle(24, 24, 13.5f), Yellow).Patch(Circle(24, 24, 11), Heart)),
        ["orbital-beam-evo"] = art => Evolved(art)
            .Part("M4 39a20 6 0 0 0 40 0 20 6 0 0 0-40 0z", Blue).Part("M21 14h6l10 25q-13 5-26 0z", Cyan, 0.5f)
            .Patch("M23 16h2l3 24h-8z", Colour.White).Part(Block(3.5f, 5, 13, 10) + Block(31.5f, 5, 13, 10), Night, 0.5f)
            .Patch(Block(9.5f, 6, 1, 8) + Block(37.5f, 6, 1, 8), Cyan.Top).Part(Block(17.5f, 4, 13, 12), Yellow, 3),
    };

    /// <summary>The colours of these weapons in the battle.</summary>
    static readonly Swatch Azure = new(0xD8F6FF, 0x50C0F0), Mint = new(0xA8FFDC, 0x2CD898), Pine = new(0x12A070, 0x065A3C),
        Fire = new(0xFFC428, 0xF08A10), Frost = new(0xE2F0FF, 0xA8CCF0), Steely = WeaponStyle.Mine.Badge, Black = new(0x0C0A1E, 0x241A48);

    /// <summary>
    /// The light core of the flames, in the aura and in its evolution.
    /// </summary>
    static readonly Colour Heart = Colour.Hex(0xFFF6B0);

    /// <summary>An evolution stands before a star.</summary>
    static IconArt Evolved(IconArt art) => art.Part(Spokes(24, 24, 16, 21, 16.5f), Purple, 1);

    /// <summary>
    /// The evolution passes an art with star and spikes already on it. The dome ends at y = 30,
    /// behind the block that begins at 28, so no gap shows. The rivets sit at 33.5, half the
    /// block's height: 28 + 11 / 2.
    /// </summary>
    static IconArt Mine(IconArt art) => art
        .Part(Circle(24, 15, 5), Cyan).Part("M10 30q1-13 14-13t14 13z", Frost, 1).Part(Block(5, 28, 38, 11), Steely, 4)
        .Patch(Circle(13, 33.5f, 1.8f) + Circle(24, 33.5f, 1.8f) + Circle(35, 33.5f, 1.8f), Pale);

    /// <summary>
    /// Must use as many tongues as the Fire shape beneath it, or the two outlines would not line
    /// up. Against the aura's 20.5 and 14.5, a rim of 3 stays at the tips and of 1.5 at the feet.
    /// </summary>
    static IconArt Fiery(IconArt art) => art.Patch(Flames(9, 17.5f, 13) + Circle(24, 24, 10.5f), Heart);

    /// <summary>The robot that stands in its own fire.</summary>
    static IconArt Pilot(IconArt art) => art
        .Part(Block(16.5f, 18, 15, 13), Blue, 4).Patch(Block(19, 21.5f, 10, 5.5f), Ink, 2).Line("M22 23.5v1.5M26 23.5v1.5", 1.8f, Cyan.Top);

    /// <summary>
    /// The hole comes last and covers the point where the three arms meet. They end about 13.4 from
    /// the middle, so the evolution's hole of 8.5 still leaves some 5 of each in sight; a much
    /// wider one would swallow them.
    /// </summary>
    static IconArt Whirl(IconArt art, float hole) => art
        .Part(Circle(24, 24, 17.5f), WeaponStyle.Vacuum.Badge)
        .Line("M24 24c4-7 13-3 12 6M24 24c-8 0-9-9-1-13.5M24 24c4 7-4 13-11 7.5", 3.2f, Pale)
        .Part(Circle(24, 24, hole), Black);

    /// <summary>Tongues round the middle, which all lean one way.</summary>
    static string Flames(int count, float tip, float foot)
    {
        // Each tongue is two curves: out to a tip at 0.75 of its share, then back to the foot
        // where the next begins. With nine tongues a share is 40 degrees and the tip lies at 30,
        // which makes them lean. The count must not be zero, since At divides by it.
        return $"M{At(0, foot)}" + string.Concat(Enumerable.Range(0, count).Select(i =>
            $"Q{At(i + 0.15f, 0.92f * tip)}{At(i + 0.75f, tip)}Q{At(i + 0.6f, foot)}{At(i + 1, foot)}")) + "z";

        string At(float flame, float radius)
        {
            // For nine tongues, flame 0 gives a yaw of 180 and flame 9 one of -180, the same
            // direction, so the outline ends where it began.
            var corner = new Vector2(24) + Vector3.FromYaw(180 - 360 * flame / count).XZ * radius;
            // The invariant form keeps the decimal point; a comma would split one number in two.
            // The space at the end parts this point from the next, as Flames joins them with
            // nothing between.
            return FormattableString.Invariant($"{corner.X:0.##} {corner.Y:0.##} ");
        }
    }
}
