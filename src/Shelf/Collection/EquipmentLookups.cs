/*
 * Resolves item ids against the equipment lists, steps rarities upwards, and turns worn items into
 * extra robot stats. The id lookups all rest on one linear scan, so a batch walks the list again
 * for every id. The stat bonuses multiply figures read from the vehicle manager by the bonus of
 * the matching slot, and nothing is cached or changed here.
 */
namespace Game;

/// <summary>Finds items by their ids, and says what the worn ones add to a robot.</summary>
public static class EquipmentLookups
{
    static VehicleManager Vehicles => ServiceLocator.GetManager<VehicleManager>();

    extension<T>(IReadOnlyList<T> equipments) where T : class, IEquipment
    {
        // The first match in list order wins; null when no item matches.
        public T? GetItemById(string? id) => equipments.FirstOrDefault(item => item.Id == id);

        /// <summary>One entry for each id; none where no item has it.</summary>
        public List<T?> GetItemsByIds(IEnumerable<string> ids) => [.. ids.Select(id => equipments.GetItemById(id))];

        // OfType drops the nulls that unknown ids leave, so the result can be shorter than the
        // ids, but it keeps their order and duplicates.
        public List<T> GetItemsByIdsAndType(IEnumerable<string> ids, EquipmentType type) =>
            [.. equipments.GetItemsByIds(ids).OfType<T>().Where(item => item.Type == type)];
    }

    extension(EquipmentManager items)
    {
        public LeftHandWeaponEquipment? GetLeftHandWeaponById(string id) => items.Config.AllLeftHandWeapons.GetItemById(id);
        public RightHandWeaponEquipment? GetRightHandWeaponById(string id) => items.Config.AllRightHandWeapons.GetItemById(id);
        public BodyEquipment? GetBodyById(string id) => items.Config.AllBodyEquipments.GetItemById(id);
        public MotionEquipment? GetMotionById(string id) => items.Config.AllMotionEquipments.GetItemById(id);

        public bool IsMaxEquipmentRarity(RarityType rarity) => rarity == RarityType.Legendary;

        // Common goes straight to Rare, as Uncommon does, and Legendary stays as it is, so
        // repeated calls settle there.
        public RarityType GetHigherRarity(RarityType rarity) => rarity switch
        {
            RarityType.Common or RarityType.Uncommon => RarityType.Rare,
            RarityType.Rare => RarityType.Epic,
            RarityType.Epic or RarityType.Legendary => RarityType.Legendary,
            _ => RarityType.Common,
        };
    }

    extension(EquipmentData data)
    {
        /// <summary>The id is empty when nothing is worn there.</summary>
        public (bool IsEquipped, string Id) TypeIsEquipped(EquipmentType slot) =>
            data.WornIn(slot) is { } item ? (true, item.Id) : (false, "");

        public float GetAdditionalHealth(RobotNameType robot) => Vehicles.GetStats(robot, 0).Health * data.BonusOf(EquipmentType.Body);

        public float GetAdditionalMovementSpeed(RobotNameType robot) =>
            Vehicles.GetStats(robot, 0).MovementSpeed * data.BonusOf(EquipmentType.Motion);

        // The two hand bonuses are summed before scaling: 10 damage per shot, a base of 2 and
        // bonuses of 0.1 and 0.2 add 10 * 2 * 0.3 = 6.
        public float GetAdditionalDamage(RobotNameType robot) => Vehicles.GetStats(robot, 0).DamagePerShot * Vehicles.GetBaseStats(1)
            * (data.BonusOf(EquipmentType.LeftHandWeapon) + data.BonusOf(EquipmentType.RightHandWeapon));
    }
}
