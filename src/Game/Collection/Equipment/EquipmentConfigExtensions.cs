namespace Game;

/// <summary>Lookups in any list of equipment.</summary>
public static class EquipmentConfigExtensions
{
    extension<T>(IReadOnlyList<T> equipments) where T : class, IEquipment
    {
        /// <summary>None, with a warning, when there is no such item or all are excluded.</summary>
        public string? GetRandomItemId(EquipmentType equipmentType, RarityType rarity, IEnumerable<string>? excludedIds = null)
        {
            var ids = equipments.Where(item => item.Type == equipmentType && item.Rarity == rarity).Select(item => item.Id);
            if (ids.Except(excludedIds ?? []).ToList() is { Count: > 0 } candidates) return Rand.Pick(candidates);
            CustomDebug.LogWarning($"There is no {rarity} item for {equipmentType}.");
            return null;
        }
    }
}
