using ActionKit;
using Game;

namespace Content;

/// <summary>
/// The colour by which one weapon is known in a fight, and the cards with which it grows. Red is danger, and enemies in all lands wear pink
/// and violet: of what fights for the player, only Spectre does.
/// </summary>
/// <param name="Deep">For its body, and for embers.</param>
/// <param name="Main">For its light.</param>
/// <param name="CardId">None for a robot's gun, which grows with the robot's level in the battle.</param>
[Shared]
sealed record WeaponStyle(uint Deep, uint Main, string? CardId, string? EvolutionId = null)
{
    /// <summary>The stage after that of a card's last level.</summary>
    public const int Evolved = GameCards.Levels + 1;

    const int RobotLevelsAStage = 3;

    static readonly List<WeaponStyle> ofCards = [];

    public static readonly WeaponStyle
        Turret = Of(0x1474A8, 0x70DCFF, "combat_turret"),
        Blades = Of(0x8C98A6, 0xF2F6FA, "death_propellers"),
        Lightning = Of(0x2456E8, 0x4C9CFF, "tesla_storm"),
        Mine = Of(0x3A54A0, 0x88A8EC, "land_mine", "evo_land_mine"),
        Artillery = Of(0x087850, 0x14E898, "artillery_strike", "evo_artillery_strike"),
        Flame = Of(0xE2431C, 0xFF7A34, "flame_drone", "evo_flame_drone"),
        Sniper = Of(0x6C9C10, 0xD0FF34, "sniper_drone", "evo_sniper_drone"),
        Vacuum = Of(0x1C2C88, 0x5C80FF, "vacuum_cleaner", "evo_vacuum_cleaner"),
        Aura = Of(0xF0C010, 0xFFF04C, "thermonuclear_aura", "evo_thermonuclear_aura"),
        SkyBeam = Of(0x2CB4E8, 0x9CF2FF, "orbital_beam", "orbital_beam_evo");

    /// <summary>A robot's skill, in the colour of its lights. Its <see cref="Gun"/> has the same.</summary>
    public static readonly WeaponStyle
        Rocky = Of(0x1C64F0, 0x54B4FF, "rocky_default"),
        Jackie = Of(0xD8B878, 0xFFF2CC, "jackie_default"),
        Miner = Of(0xE0A010, 0xFFD83A, "miner_default"),
        Dred = Of(0xE89A48, 0xFFD49A, "dred_default"),
        Spectre = Of(0xB038E0, 0xFF78F4, "spectre_default"),
        Spider = Of(0x22A848, 0xA4FF70, "spider_default"),
        Alfa = Of(0x4458E8, 0x8CA4FF, "alfa_default");

    public WeaponStyle Gun() => this with { CardId = null };
    public Colour Light => Colour.Hex(Main);
    public Swatch Badge => new(Main, Deep);

    /// <summary>Halfway from <see cref="Main"/> to white: the heart of its fire.</summary>
    public uint Pale => (Main >> 1 & 0x7F7F7F) + 0x808080;

    /// <summary>For a weapon that owes nothing to a robot.</summary>
    public int? FixedStage { get; init; }

    /// <summary>
    /// From 1 to <see cref="Evolved"/>, for the robot that is fighting now. A card's last level looks the same however many it has.
    /// </summary>
    public int Stage
    {
        get
        {
            if (FixedStage is { } stage) return stage;
            var robot = LevelManager.Player;
            if (CardId is null)
                return Math.Min(1 + (robot?.Get<LeveledCharacter>()?.CurrentLevel ?? 0) / RobotLevelsAStage, GameCards.Levels);
            if (robot?.Get<CharacterCardsContainer>() is not { } cards) return 1;
            if (cards.LevelOf(EvolutionId) > 0) return Evolved;
            return cards.IsAtItsLast(CardId) ? GameCards.Levels : Math.Max(1, cards.LevelOf(CardId));
        }
    }

    /// <summary>That of a weapon's card, or of its evolution's.</summary>
    public static WeaponStyle? OfCard(string id) => ofCards.Find(style => style.CardId == id || style.EvolutionId == id);

    static WeaponStyle Of(uint deep, uint main, string cardId, string? evolutionId = null)
    {
        WeaponStyle style = new(deep, main, cardId, evolutionId);
        ofCards.Add(style);
        return style;
    }
}
