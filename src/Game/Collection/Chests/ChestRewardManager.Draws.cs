using static Game.ServiceLocator;

namespace Game;

// Which robot and which item a reward stands for.
public sealed partial class ChestRewardManager
{
    static VehicleManager Vehicles => GetManager<VehicleManager>();
    static EquipmentManager Equipment => GetManager<EquipmentManager>();

    /// <summary>The rarity of the robot or the item that a reward of that type draws; none for any other reward.</summary>
    public static RarityType? RarityOf(OfferedReward type) => type switch
    {
        OfferedReward.CommonEquipment or OfferedReward.UncommonEquipment => RarityType.Common,
        OfferedReward.RareCards or OfferedReward.RareEquipment => RarityType.Rare,
        OfferedReward.EpicCards or OfferedReward.EpicEquipment => RarityType.Epic,
        OfferedReward.LegendaryCards or OfferedReward.LegendaryEquipment => RarityType.Legendary,
        _ => null,
    };

    /// <summary>The rarity of equipment; whatever else is asked about counts as common.</summary>
    public RarityType GetRarity(OfferedReward type) => EquippedItem(type) && RarityOf(type) is { } rarity ? rarity : RarityType.Common;

    /// <summary>Draws whose cards a reward of that type is, with some favour for robots that are still locked.</summary>
    public (RobotNameType Robot, AssetRef<Sprite> Sprite) GetRobotSpriteReference(OfferedReward type)
    {
        if (!IsRobotRewardType(type) || RarityOf(type) is not { } rarity)
        {
            CustomDebug.LogWarning($"{type} is no robot's card.");
            return (RobotNameType.Rocky, default);
        }
        var pool = Vehicles.GetRobotsByRarity(rarity);
        var locked = pool.FindAll(robot => !IsOwned(robot));
        bool favoursLocked = FallsToLocked(Config.UnlockRobotWeight, Config.LockRobotWeight) && locked.Count > 0;
        return GetOfferRobotSprite(type, Rand.Pick(favoursLocked ? locked : pool));
    }

    public (RobotNameType Robot, AssetRef<Sprite> Sprite) GetOfferRobotSprite([Dormant] OfferedReward type, RobotNameType robot) =>
        (robot, Vehicles.GetRobotSpriteReference(robot));

    public DrawnItem GetRandomEquipment(OfferedReward type) => DrawItem(Rand.Pick(EquipmentConfig.Slots), GetRarity(type));

    internal static DrawnItem DrawItem(EquipmentType slot, RarityType rarity)
    {
        if (Equipment.TryGetEquipmentById(Equipment.GetRandomItemId(slot, rarity), out var item))
            return new(item.Id, item.IconReference, item.Type);

        Log.Error($"Не удалось получить предмет экипировки для Type={slot}, Rarity={rarity}");
        return new(null, default, slot);
    }

    static bool IsOwned(RobotNameType robot) => VehicleManager.Robots.IsRobotUnlocked(robot);

    static bool FallsToLocked(float unlockedWeight, float lockedWeight) => Rand.Range(0, unlockedWeight + lockedWeight) < lockedWeight;
}
