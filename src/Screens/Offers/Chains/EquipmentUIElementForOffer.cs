/*
 * Shows a reward as a square cell: a robot's portrait for cards, or a cog with a hub for
 * equipment, coloured by rarity. Build makes both looks at once, and TryShow then picks one by the
 * reward's type, colours it and switches the other off. For rewards that are neither, TryShow
 * hides the whole cell and returns false, which tells the caller to show a plain picture. The
 * static questions about a type can be asked without a cell.
 */
using static Game.OfferedReward;

namespace Screens;

/// <summary>A square with a robot's cards, or with the shape of an item that is not drawn yet, in the colours of the rarity.</summary>
public sealed class EquipmentUIElementForOffer : Component
{
    /// <summary>
    /// Drawn once and shared by all cells; a cell changes only the colour of its own images, never
    /// the sprite.
    /// </summary>
    static readonly Sprite Cog = new IconArt().Finer(0.7f).Turned(-5.6f)
        .Part(IconArt.Spokes(24, 24, 32, 20.3f, 20.3f, 15.5f, 15.5f), Theme.Steel, 1.2f).ToSprite();

    static readonly Sprite Hub = new IconArt().Finer(0.7f).Part(IconArt.Circle(24, 24, 11), Theme.Paper)
        .Line("M20.3 21c0-4.8 7.4-4.8 7.4-.4 0 3-3.7 2.4-3.7 5.4", 2.6f, Theme.Ink).Patch(IconArt.Circle(24, 30.3f, 1.6f), Theme.Ink)
        .ToSprite();

    /// <summary>
    /// The roots of the two looks. One is active at a time, beginning with the cards.
    /// </summary>
    SceneObject cards = null!, item = null!;
    Image cardsPlate = null!, portrait = null!;
    Image itemPlate = null!, cog = null!, hub = null!;

    public static SceneObject Build(float size)
    {
        var cell = new EquipmentUIElementForOffer();
        var cards = Plate(out cell.cardsPlate).As(out cell.cards).Holding(
            Ui.Icon(size: size * 0.78f).As(out cell.portrait),
            Ui.Icon("icons/card", size * 0.34f).Pinned(Alignment.TopLeft, size * 0.12f, -size * 0.14f));
        var item = Plate(out cell.itemPlate).As(out cell.item).Inactive().Holding(
            Ui.Image(Cog).Sized(size * 0.84f).As(out cell.cog),
            Ui.Image(Hub).Sized(size * 0.84f).As(out cell.hub));
        return Ui.Box("OfferCell").Sized(size).Holding(cards, item).With(cell);

        // Steel is only the colour to begin with; showing a reward replaces the sprite with a tile
        // of its rarity.
        static SceneObject Plate(out Image plate) => Ui.Image(Plates.Tile(Theme.Steel)).Stretched().As(out plate);
    }

    public static bool IsCards(OfferedReward type) => ChestRewardManager.IsRobotRewardType(type);
    /// <summary>
    /// CommonEquipment is not among them, so it does not count as equipment here.
    /// </summary>
    public static bool IsEquipment(OfferedReward type) => type is RareEquipment or EpicEquipment or LegendaryEquipment;

    /// <summary>All other rewards are plain pictures.</summary>
    public static bool HasCell(OfferedReward type) => IsCards(type) || IsEquipment(type);

    /// <summary>Cards go by their robot's name.</summary>
    public static string NameOf(OfferedReward type, RobotNameType robot, string? term) =>
        IsCards(type) ? RobotChains.NameOf(robot) : string.IsNullOrEmpty(term) ? "" : Texts.Translate(term);

    /// <summary>Shows the reward, or hides itself when that is a plain picture.</summary>
    public bool TryShow(OfferedReward type, RobotNameType robot)
    {
        // For RareEquipment, say, this colours the item's plate and shapes, turns the cards off
        // and the item on, and the line below then activates the cell and returns true. The robot
        // matters for cards only.
        if (IsCards(type)) InitializeRobotCardsCell(type, robot);
        else if (IsEquipment(type)) InitializeEquipmentCell(type);
        // Assigns and returns the same value, so the result always agrees with whether the cell is
        // active. It also brings back a cell that an earlier plain reward had hidden.
        return Object.Active = HasCell(type);
    }

    void InitializeEquipmentCell(OfferedReward rewardType)
    {
        SetRarityColor(rewardType);
        cards.Active = false;
        item.Active = true;
    }

    void InitializeRobotCardsCell(OfferedReward rewardType, RobotNameType robotNameType)
    {
        SetTypeOfOffer(rewardType);
        SetImageTypeOfOffer(robotNameType);
    }

    void SetRarityColor(OfferedReward rewardType)
    {
        // Dormant: nothing else comes here.
        if (!IsEquipment(rewardType) && rewardType != CommonEquipment) return;
        itemPlate.Sprite = Plates.Tile(SwatchOf(rewardType));
        // The shapes take the light tone of the same swatch, so that they stand out from their
        // plate.
        cog.Colour = hub.Colour = SwatchOf(rewardType).Light;
    }

    void SetTypeOfOffer(OfferedReward rewardType)
    {
        // Dormant: nothing else comes here.
        if (!IsCards(rewardType)) Log.Error("qssqq");
        else cardsPlate.Sprite = Plates.Tile(SwatchOf(rewardType));
        cards.Active = true;
        item.Active = false;
    }

    /// <summary>
    /// Without a robot the portrait stays as it is; only the plate has changed by then.
    /// </summary>
    void SetImageTypeOfOffer(RobotNameType robot)
    {
        if (robot == RobotNameType.None) return;
        // The sprite comes through a reference and is set on the portrait once loaded; the
        // object's LifeToken ties that to the life of this cell.
        ServiceLocator.GetManager<VehicleManager>().GetRobotSpriteReference(robot).SetLoadedSprite(portrait, Object.LifeToken);
    }

    /// <summary>
    /// A type for which no rarity is known gets the colours of Common.
    /// </summary>
    static Swatch SwatchOf(OfferedReward type) => CardUI.SwatchOf(ChestRewardManager.RarityOf(type) ?? RarityType.Common);
}
