namespace Game;

/// <summary>What the worn items do for a robot.</summary>
public static class EquipmentDataExtensions
{
    static EquipmentManager Items => ServiceLocator.GetManager<EquipmentManager>();
    static VehicleManager Vehicles => ServiceLocator.GetManager<VehicleManager>();

    extension(EquipmentData data)
    {
        /// <summary>The id is empty when nothing is worn there.</summary>
        public (bool IsEquipped, string Id) TypeIsEquipped(EquipmentType slot) =>
            data.WornIn(slot) is { } item ? (true, item.Id) : (false, "");

        public float GetAdditionalHealth(RobotNameType robot) => Vehicles.GetStats(robot, 0).Health * data.BonusOf(EquipmentType.Body);

        public float GetAdditionalMovementSpeed(RobotNameType robot) =>
            Vehicles.GetStats(robot, 0).MovementSpeed * data.BonusOf(EquipmentType.Motion);

        public float GetAdditionalDamage(RobotNameType robot) => Vehicles.GetStats(robot, 0).DamagePerShot * Vehicles.GetBaseStats(1)
            * (data.BonusOf(EquipmentType.LeftHandWeapon) + data.BonusOf(EquipmentType.RightHandWeapon));

        public List<StatusEffectData> GetStatusEffects() =>
        [
            .. EquipmentConfig.Slots.Select(slot => data.WornIn(slot)).OfType<EquipmentItem>()
                .Select(item => item.EffectData).Where(effect => effect.EffectType != StatusEffectType.None),
        ];

        /// <summary>One for each slot; empty where nothing is worn.</summary>
        public string[] GetEquipedIdArray() => [.. EquipmentConfig.Slots.Select(slot => data.WornIn(slot)?.Id ?? "")];

        internal float BonusOf(EquipmentType slot) => data.WornIn(slot)?.Bonus ?? 0;

        /// <summary>The table says which slot an item has, and a saved entry that says otherwise is put right.</summary>
        EquipmentItem? WornIn(EquipmentType slot)
        {
            foreach (var entry in data.EquipedItems)
            {
                // An item that the table does not know must not keep its owner out of every battle.
                if (!Items.TryGetEquipmentById(entry.Id, out var item) || item.Type != slot) continue;
                entry.EquipmentType = slot;
                return item;
            }
            return null;
        }
    }
}
