namespace Game;

/// <summary>What the worn items do for a robot.</summary>
public static class EquipmentDataExtensions
{
    static EquipmentManager Equipment => ServiceLocator.GetManager<EquipmentManager>();

    /// <summary>What an item's effect does for a robot of that level: it grows with the robot, as all other damage does.</summary>
    public static StatusEffectData AtLevel(this StatusEffectData effect, int robotLevel) =>
        effect.Times(ServiceLocator.GetManager<VehicleManager>().GetBaseStats(robotLevel));

    extension(EquipmentData data)
    {
        public List<StatusEffectData> GetStatusEffects() =>
        [
            .. EquipmentConfig.Slots.Select(slot => data.WornIn(slot)).OfType<EquipmentItem>()
                .Select(item => item.EffectData).Where(effect => effect.EffectType != StatusEffectType.None),
        ];

        /// <summary>One for each slot; empty where nothing is worn.</summary>
        public string[] GetEquippedIdArray() => [.. EquipmentConfig.Slots.Select(slot => data.WornIn(slot)?.Id ?? "")];

        internal float BonusOf(EquipmentType slot) => data.WornIn(slot)?.Bonus ?? 0;

        /// <summary>The table says which slot an item has, and a saved entry that says otherwise is put right.</summary>
        internal EquipmentItem? WornIn(EquipmentType slot)
        {
            foreach (var entry in data.EquipedItems)
            {
                // An item that the table does not know must not keep its owner out of every battle.
                if (!Equipment.TryGetEquipmentById(entry.Id, out var item) || item.Type != slot) continue;
                entry.EquipmentType = slot;
                return item;
            }
            return null;
        }
    }
}
