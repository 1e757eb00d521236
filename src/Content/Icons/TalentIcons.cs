using static Content.IconArt;
using static Content.Theme;

namespace Content;

/// <summary>Talents, as the sign of what they raise with a badge that says how, and the crests of the equipment sets.</summary>
static class TalentIcons
{
    public static readonly Dictionary<string, Func<IconArt, IconArt>> All = new()
    {
        ["damage"] = art => StatIcons.All["bullets"](art).Raised(),
        ["health"] = art => RewardIcons.All["heart"](art).Raised(),
        ["speed"] = art => BattleIcons.All["speed"](art).Raised(),
        ["heal"] = art => art
            .Rod("M17 14V8h14v6", 3, Slate).Part(Block(5, 13, 38, 28), Paper, 5)
            .Part("M21 18h6v6h6v6h-6v6h-6v-6h-6v-6h6z", Green, 1).Raised(),
        ["crit-chance"] = art => BattleIcons.All["target"](art).Raised(),
        ["crit-damage"] = art => StatIcons.All["blast"](art).Raised(),
        ["ability-damage"] = art => BattleIcons.All["rocket"](art).Raised(),
        ["ability-reload"] = art => RewardIcons.All["clock"](art).Raised(),
        ["pickups"] = art => RewardIcons.All["gift"](art).Raised(),
        ["experience"] = art => RewardIcons.All["star"](art).Raised(),
        ["armour"] = art => BattleIcons.All["shield"](art).Raised(),
        ["energy"] = art => RewardIcons.All["energy"](art).Raised(),
        ["burning"] = art => StatIcons.All["fire"](art).Aimed(),
        ["poisoned"] = art => StatIcons.All["poison"](art).Aimed(),
        ["boss"] = art => BattleIcons.All["skull"](art).Aimed(),
    };

    public static readonly Dictionary<string, Func<IconArt, IconArt>> Sets = new()
    {
        ["bastion"] = art => art.Crest(Blue).Part("M15 14h4.5v4h2.3v-4h4.4v4h2.3v-4H33v8l-3 2v10H18V24l-3-2z", Paper, 0.6f),
        ["inferno"] = art => art.Crest(Red).Part("M24 11q8 6 6 12l3-2c3 8-2 14-9 14s-12-7-7-16l2 3q5-4 5-11z", Yellow),
        ["storm"] = art => art.Crest(Purple).Part("M27 11L16 26h7l-2 11 11-16h-7z", Yellow, 0.6f),
        ["venom"] = art => art.Crest(Green).Part("M24 12c5 7 8.5 11 8.5 15a8.5 8.5 0 0 1-17 0c0-4 3.5-8 8.5-15z", Purple),
        ["hunter"] = art => art.Crest(Yellow)
            .Part(Circle(24, 24, 9), Paper).Line("M24 12v6M24 30v6M12 24h6M30 24h6", 2.4f, Ink).Part(Circle(24, 24, 2.6f), Red),
    };

    static IconArt Crest(this IconArt art, Swatch swatch) => art.Part(Spokes(24, 24, 6, 22), swatch, 4);

    static IconArt Raised(this IconArt art) => art.Turned(0).Part("M37 27l9 10h-5v8h-8v-8h-5z", Green, 1.2f);

    static IconArt Aimed(this IconArt art) =>
        art.Turned(0).Part(Circle(37, 37, 8), Red).Line("M37 31v3M37 40v3M31 37h3M40 37h3", 2, Colour.White);
}
