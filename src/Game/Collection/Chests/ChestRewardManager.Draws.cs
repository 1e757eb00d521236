using static Game.ServiceLocator;

namespace Game;

// Which robot and which item a reward stands for.
public sealed partial class ChestRewardManager
{
    /// <summary>Items drawn between two logs of how the slots have fallen.</summary>
    const int StatisticsPeriod = 10;

    readonly Dictionary<EquipmentType, int> equipmentTypeStats = EquipmentConfig.Slots.ToDictionary(slot => slot, _ => 0);

    static VehicleManager Vehicles => GetManager<VehicleManager>();
    static EquipmentManager Equipment => GetManager<EquipmentManager>();

    /// <summary>The rarity of the robot or the item that a reward of that type draws; none for any other reward.</summary>
    public static RarityType? RarityOf(RewardType type) => type switch
    {
        RewardType.CommonEquipment or RewardType.UncommonEquipment => RarityType.Common,
        RewardType.RareRobot or RewardType.RareEquipment => RarityType.Rare,
        RewardType.EpicRobot or RewardType.EpicEquipment => RarityType.Epic,
        RewardType.LegendaryRobot or RewardType.LegendaryEquipment => RarityType.Legendary,
        _ => null,
    };

    /// <summary>Of equipment; whatever else is asked about counts as common.</summary>
    public RarityType GetRarity(RewardType type)
    {
        if (EquippedItem(type) && RarityOf(type) is { } rarity) return rarity;
        Log.Warning($"Неизвестный тип экипировки: {type}");
        return RarityType.Common;
    }

    /// <summary>Draws whose cards a reward of that type is, with some favour for robots that are still locked.</summary>
    public (RobotNameType Robot, AssetRef<Sprite> Sprite) GetRobotSpriteReference(RewardType type)
    {
        if (!IsRobotRewardType(type) || RarityOf(type) is not { } rarity)
        {
            Log.Warning($"Неизвестный тип награды робота: {type}");
            return (RobotNameType.Rocky, default);
        }
        var pool = Vehicles.GetRobotsByRarity(rarity);
        var locked = pool.FindAll(robot => !IsOwned(robot));
        bool favoursLocked = FallsToLocked(Config.UnlockRobotWeight, Config.LockRobotWeight) && locked.Count > 0;
        return GetOfferRobotSprite(type, Rand.Pick(favoursLocked ? locked : pool));
    }

    public (RobotNameType Robot, AssetRef<Sprite> Sprite) GetOfferRobotSprite(RewardType type, RobotNameType robot) =>
        (robot, Vehicles.GetRobotSpriteReference(robot));

    public DrawnItem GetRandomEquipment(RewardType type)
    {
        var slot = Rand.Pick(EquipmentConfig.Slots);
        Count(slot);
        return DrawItem(slot, GetRarity(type));
    }

    internal static DrawnItem DrawItem(EquipmentType slot, RarityType rarity)
    {
        if (Equipment.TryGetEquipmentById(Equipment.GetRandomItemId(slot, rarity), out var item))
            return new(item.Id, item.IconReference, item.Type);

        Log.Error($"Не удалось получить предмет экипировки для Type={slot}, Rarity={rarity}");
        return new(null, default, slot);
    }

    static bool IsOwned(RobotNameType robot) => VehicleManager.Robots.IsRobotUnlocked(robot);

    static bool FallsToLocked(float unlockedWeight, float lockedWeight) => Rand.Range(0, unlockedWeight + lockedWeight) < lockedWeight;

    void Count(EquipmentType drawnSlot)
    {
        equipmentTypeStats[drawnSlot]++;
        int total = equipmentTypeStats.Values.Sum();
        if (total % StatisticsPeriod != 0) return;

        CustomDebug.Log($"=== Статистика выпадения экипировки (всего {total} выпадений) ===");
        foreach (var (slot, count) in equipmentTypeStats) CustomDebug.Log($"{slot}: {count} раз ({100f * count / total:F1}%)");
        CustomDebug.Log("=====================================");
    }
}
