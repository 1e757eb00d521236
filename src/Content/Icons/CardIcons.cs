using static Content.IconArt;
using static Content.Theme;

namespace Content;

/// <summary>The pictures of the cards, under "card-icons/...". A robot's own card shows its skill.</summary>
static class CardIcons
{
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
            .Part("M8 43l5-13h18l5 13z", Slate, 2).Turned(-18).Rod("M28 17h14M28 25h14", 4.2f, Steel)
            .Part(Block(8, 10, 24, 21), Blue, 7).Part(Circle(19, 20.5f, 4.4f), Yellow),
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
            .Part(Circle(24, 24, 7.5f), Blue).Part(Circle(24, 24, 3), Yellow),
        ["tesla-storm"] = art => art
            .Part(Circle(9, 13, 4.5f) + Circle(39, 36, 4.5f), Blue).Part("M23 4h14l-8 14h10L16 45l5-18H10z", Cyan, 1),
        ["land-mine"] = art => Mine(art, Yellow),
        ["artillery-strike"] = art => Shell(art, Slate),
        ["flame-drone"] = art => FlameDrone(art, Blue),
        ["sniper-drone"] = art => SniperDrone(art, Paper),
        ["vacuum-cleaner"] = art => Whirl(art, Purple),
        ["thermonuclear-aura"] = art => Sun(art, Night),
        ["orbital-beam"] = art => Beam(art, Yellow),
        ["evo-land-mine"] = art => Mine(Evolved(art), Red),
        ["evo-artillery-strike"] = art => Shell(Evolved(art), Red),
        ["evo-flame-drone"] = art => FlameDrone(Evolved(art), Red),
        ["evo-sniper-drone"] = art => SniperDrone(Evolved(art), Yellow),
        ["evo-vacuum-cleaner"] = art => Whirl(Evolved(art), Cyan),
        ["evo-thermonuclear-aura"] = art => Sun(Evolved(art), Paper),
        ["orbital-beam-evo"] = art => Beam(Evolved(art), Cyan),
    };

    /// <summary>An evolution shows its weapon in another colour, before a star.</summary>
    static IconArt Evolved(IconArt art) => art.Part(Spokes(24, 24, 16, 21, 16.5f), Purple, 1);

    static IconArt Mine(IconArt art, Swatch lid) => art
        .Part(Circle(24, 15, 5), Orange).Part("M10 30q1-13 14-13t14 13z", lid, 1).Part(Block(5, 28, 38, 11), Slate, 4)
        .Patch(Circle(13, 33.5f, 1.8f) + Circle(24, 33.5f, 1.8f) + Circle(35, 33.5f, 1.8f), Pale);

    static IconArt Shell(IconArt art, Swatch body) => art.Turned(35)
        .Part("M14 4l10 4 10-4v10l-10 6-10-6z", Yellow, 1).Part("M24 12c13 6 13 26 0 33-13-7-13-27 0-33z", body, 2)
        .Part(Block(14, 25, 20, 5.5f), Yellow, 1);

    static IconArt Rotor(IconArt art) => art.Rod("M19 8v8", 3.5f, Slate).Rod("M7 8h24", 3.5f, Steel);

    static IconArt FlameDrone(IconArt art, Swatch hull) => Rotor(art)
        .Part("M24 27c9-4 19 0 20 9l-4-1 3 9-8-3v3c-8-2-12-9-11-17z", Orange, 1).Patch(Circle(32, 34, 4), Gold)
        .Part(Circle(19, 23, 10.5f), hull).Part(Circle(22, 23, 3.8f), Yellow);

    static IconArt SniperDrone(IconArt art, Swatch hull) => Rotor(art)
        .Rod("M14 33l28 5", 4, Slate).Part(Block(6, 15, 26, 17), hull, 6).Part(Circle(24, 23.5f, 4.5f), Red)
        .Part(Circle(41, 38, 3.5f), Blue);

    static IconArt Whirl(IconArt art, Swatch depth) => art
        .Part(Circle(24, 24, 17.5f), depth).Line("M24 24c4-7 13-3 12 6M24 24c-8 0-9-9-1-13.5M24 24c4 7-4 13-11 7.5", 3.2f, Pale)
        .Part(Circle(24, 24, 4.5f), Deep);

    static IconArt Sun(IconArt art, Swatch core) => art
        .Part(Spokes(24, 24, 24, 20, 15), Orange, 1).Part(Circle(24, 24, 12.5f), Yellow).Part(Circle(24, 24, 7), core);

    static IconArt Beam(IconArt art, Swatch light) => art
        .Part("M6 42l5-5-3-7 9 3h14l9-3-3 7 5 5z", Orange, 1).Part("M20 12h8l4 27H16z", light, 1).Line("M24 17v19", 3, Colour.White)
        .Part(Block(6, 6, 36, 7), Blue, 1.5f).Part(Circle(24, 10, 6), Steel);
}
