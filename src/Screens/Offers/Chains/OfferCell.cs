/*
 * Builds the square cell for a reward and hands its component all it needs to change its look: the
 * roots of both looks, their images, and a plate and a tint for each rarity. The cards are active
 * at first and the item is not. ByRarity, which makes those tables, also serves the stage of the
 * chain's dialogs.
 */
namespace Screens;

/// <summary>A square with an <see cref="EquipmentUIElementForOffer"/>: a robot's cards, or the shape of an unknown item.</summary>
static class OfferCell
{
    static readonly Sprite Cog = new IconArt().Finer(0.7f).Turned(-5.6f)
        .Part(IconArt.Spokes(24, 24, 32, 20.3f, 20.3f, 15.5f, 15.5f), Theme.Steel, 1.2f).ToSprite();

    static readonly Sprite Hub = new IconArt().Finer(0.7f).Part(IconArt.Circle(24, 24, 11), Theme.Paper)
        .Line("M20.3 21c0-4.8 7.4-4.8 7.4-.4 0 3-3.7 2.4-3.7 5.4", 2.6f, Theme.Ink).Patch(IconArt.Circle(24, 30.3f, 1.6f), Theme.Ink)
        .ToSprite();

    public static SceneObject Build(float size)
    {
        // Each cell gets tables of its own, filled before any reward is known, so showing one
        // takes only a lookup by rarity.
        var cell = new EquipmentUIElementForOffer
        {
            Backgrounds = ByRarity(swatch => Plates.Tile(swatch)),
            Tints = ByRarity(swatch => swatch.Light),
        };
        var cards = Plate(out cell.BackOfRobots).As(out cell.RobotRoot).Holding(
            Ui.Icon(size: size * 0.78f).As(out cell.ImageOfRobots),
            Ui.Icon("icons/card", size * 0.34f).Pinned(Alignment.TopLeft, size * 0.12f, -size * 0.14f));
        var item = Plate(out cell.BackgroundImage).As(out cell.EquipmentRoot).Inactive().Holding(
            Ui.Image(Cog).Sized(size * 0.84f).As(out cell.BodyImage),
            Ui.Image(Hub).Sized(size * 0.84f).As(out cell.ArmorImage));
        return Ui.Box("OfferCell").Sized(size).Holding(cards, item).With(cell);

        static SceneObject Plate(out Image plate) => Ui.Image(Plates.Tile(Theme.Steel)).Stretched().As(out plate);
    }

    /// <summary>
    /// Calls make at once for each value of the enum, so a lookup by any defined rarity succeeds.
    /// Two names for one value would make ToDictionary throw on the repeated key.
    /// </summary>
    public static Dictionary<RarityType, T> ByRarity<T>(Func<Swatch, T> make) =>
        Enum.GetValues<RarityType>().ToDictionary(rarity => rarity, rarity => make(CardUI.SwatchOf(rarity)));
}
