/*
 * Builds a square cell with two layers in one place, a robot's card picture and an item drawn as
 * body and armour. Build fills the fields of the EquipmentUIElementForOffer as it makes the
 * layers, then attaches it to the box. ByRarity supplies the tables of backgrounds and tints by
 * which the element can follow a rarity.
 */
using Game;

namespace Content;

/// <summary>A square with an <see cref="EquipmentUIElementForOffer"/>: a robot's cards, or the shape of an unknown item.</summary>
static class OfferCell
{
    static readonly Sprite Body = new IconArt().Finer(0.7f).Part("M13 9h6q5 6 10 0h6l1 17-4 15H16l-4-15z", Theme.Paper, 2.5f)
        .Line("M19.8 22.5c0-5.5 8.4-5.5 8.4-.5 0 3.5-4.2 3-4.2 7", 3, Theme.Ink).Patch(IconArt.Circle(24, 34.5f, 1.9f), Theme.Ink).ToSprite();

    static readonly Sprite Armour = new IconArt().Finer(0.7f)
        .Part("M4 23Q3 8 16 7l-1 14z", Theme.Paper, 2).Part("M44 23Q45 8 32 7l1 14z", Theme.Paper, 2).ToSprite();

    public static SceneObject Build(float size)
    {
        var cell = new EquipmentUIElementForOffer
        {
            Backgrounds = ByRarity(swatch => Plates.Tile(swatch)),
            Tints = ByRarity(swatch => swatch.Light),
        };
        var cards = Plate(out cell.BackOfRobots).As(out cell.RobotRoot).Holding(
            Ui.Icon(size: size * 0.78f).As(out cell.ImageOfRobots),
            Ui.Icon("icons/card", size * 0.34f).Pinned(Alignment.TopLeft, size * 0.12f, -size * 0.14f));
        // Starts inactive because it covers the same square as the cards; the element has both
        // roots and can swap them.
        var item = Plate(out cell.BackgroundImage).As(out cell.EquipmentRoot).Inactive().Holding(
            Ui.Image(Body).Sized(size * 0.84f).As(out cell.BodyImage),
            Ui.Image(Armour).Sized(size * 0.84f).As(out cell.ArmorImage));
        return Ui.Box("OfferCell").Sized(size).Holding(cards, item).With(cell);

        static SceneObject Plate(out Image plate) => Ui.Image(Plates.Tile(Theme.Steel)).Stretched().As(out plate);
    }

    /// <summary>
    /// Calls make once for each value of the enum, so a lookup by a declared rarity finds an entry.
    /// Two names with the same number would give a duplicate key, on which ToDictionary throws.
    /// </summary>
    public static Dictionary<RarityType, T> ByRarity<T>(Func<Swatch, T> make) =>
        Enum.GetValues<RarityType>().ToDictionary(rarity => rarity, rarity => make(RewardCardView.SwatchOf(rarity)));
}
