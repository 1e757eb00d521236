/*
 * Builds the one table of chest models that both uses of the scene draw from. Each entry pairs box
 * and lid meshes, built when first read, with materials shared by the whole table and a card count
 * taken from the card pictures. A chest is found by using its type's number as an index, so the
 * entries must keep the order of that enum.
 */
using static Content.Rig;

namespace Content;

/// <summary>The five chests as models, in the colours of their pictures.</summary>
static class ChestModels
{
    static readonly Material Lit = new(), Unlit = new() { Glow = 1 };

    /// <summary>In the order of <see cref="ChestType"/>.</summary>
    public static SOChestsDB Database(ChestCardPictures decks) => new()
    {
        Chests =
        [
            Chest(decks, ChestType.Legendary, walls: 0x8A4CE0, metal: 0xFFCF3F),
            Chest(decks, ChestType.Silver, walls: 0x4A84E8, metal: 0xD5DEF2),
            Chest(decks, ChestType.Gold, walls: 0xDC3E56, metal: 0xFFCF3F),
            Chest(decks, ChestType.Bronze, walls: 0x409668, metal: 0xD98A48),
            Chest(decks, ChestType.Wood, walls: 0xCC8A4C, metal: 0x6272AA),
        ],
    };

    /// <summary>
    /// Both material sets get the same pair, so IsUrpDemo does not change the look of these chests.
    /// </summary>
    static SOChest Chest(ChestCardPictures decks, ChestType type, uint walls, uint metal) => new()
    {
        ChestMesh = new(() => Mesh(m => ChestFigure.Box(m, walls, metal))),
        LidMesh = new(() => Mesh(m => ChestFigure.Lid(m, walls, metal))),
        AmountOfCards = decks.GetCardAmountForChest(type),
        UrpUnlit = Unlit, UrpOnlySpec = Lit, UrpDiffSpec = Lit,
        BuiltInUnlit = Unlit, BuiltInOnlySpec = Lit, BuiltInDiffSpec = Lit,
        Clip = "sounds/chest-lid",
    };
}
