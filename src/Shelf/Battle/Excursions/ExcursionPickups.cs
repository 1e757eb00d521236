using Content;
using static Content.GamePickups;
using static Game.PickableItemType;

namespace Game;

/// <summary>What can be picked up where a robot gains no levels.</summary>
public static class ExcursionPickups
{
    /// <summary>What the crystals are where points are gathered for buildings: the same enemies drop them, and magnets call them.</summary>
    static readonly Dictionary<PickableItemType, Func<SceneObject>> Points = new()
    {
        [XP] = () => PickupBody.Crystal(new PointsPickable()),
        [BigXP] = () => Item(PickupModels.BigCrystal(), new PointsPickable { Points = 5 }, CrystalModel.Cyan, "pickup-big"),
    };

    static readonly IEnumerable<string> Plain =
        All.Keys.Except([XP, BigXP, XpMagnet, PickableItemType.LevelUp, PickableItemType.Gold, SmallGold, BigGold, Gem]).Select(Address);

    public static PickableConfig WithoutLevels { get; } = Knowing(Plain);

    /// <summary>Where it gathers points instead.</summary>
    public static PickableConfig WithPoints { get; } = Knowing([.. Points.Keys.Select(PointsAddress), Address(XpMagnet), .. Plain]);

    public static void Register(Catalogue catalogue)
    {
        foreach (var (type, build) in Points) catalogue.AddTemplate(PointsAddress(type), () => Finished(build(), type));
    }

    static string PointsAddress(PickableItemType type) => $"pickups/points/{type}";
}
