namespace Game;

// Several items become one. The result is settled before anything is taken, so a refusal costs nothing.
public sealed partial class EquipmentManager
{
    public string GetHigherRarityId(string id) => id + "+";

    /// <summary>Turns copies of an item into one of the next rarity, which is worn if one of them was.</summary>
    /// <returns>The new id; none when there is no higher rarity, or the copies are not there.</returns>
    public string? MergeItems(string equipmentId, EquipmentType equipmentType, IEnumerable<int> elements)
    {
        List<ForgeIndex> copies = [.. elements.Select(index => new ForgeIndex(equipmentId, equipmentType, index))];
        if (!Owns(copies) || !TryGetEquipmentById(GetHigherRarityId(equipmentId), out var merged)) return null;

        bool wasWorn = Consume(equipmentType, copies);
        Append(merged.Id, equipmentType);
        if (wasWorn) EquipItem(equipmentType, merged.Id, OwnedIn(equipmentType).Count - 1);
        return merged.Id;
    }

    /// <summary>Turns items of any slots into a random one of that rarity: a different one, if the table has any.</summary>
    /// <returns>The new id; none when no item has the rarity, or the items are not there.</returns>
    public string? ForgeItems(RarityType rarity, IReadOnlyList<ForgeIndex> elements)
    {
        var all = Config.AllEquipments.Where(item => item.Rarity == rarity).ToList();
        if (all.Count == 0 || !Owns(elements)) return null;

        var different = all.FindAll(item => elements.All(element => element.Id != item.Id));
        var slots = (different.Count > 0 ? different : all).GroupBy(item => item.Type).ToList();
        var forged = Rand.Pick(Rand.Pick(slots).ToList());

        foreach (var ofSlot in elements.GroupBy(element => element.Type)) Consume(ofSlot.Key, ofSlot);
        Append(forged.Id, forged.Type);
        return forged.Id;
    }

    bool Owns(IReadOnlyList<ForgeIndex> items) =>
        items.Count > 0
        && items.Distinct().Count() == items.Count
        && items.All(item => OwnedIn(item.Type).ElementAtOrDefault(item.Index)?.Id == item.Id);

    /// <summary>Removes items of one slot, keeps the worn one's index true, and says whether it was among them.</summary>
    bool Consume(EquipmentType slot, IEnumerable<ForgeIndex> items)
    {
        var data = GetEquipment();
        var owned = OwnedIn(slot);
        List<int> indices = [.. items.Select(item => item.Index)];
        foreach (int index in indices) data.AllEquipmentItems.Remove(owned[index]);
        PlayerProfile.SaveSoon();

        if (WornIn(slot) is not { } worn) return false;
        if (indices.Contains(worn.Index)) return data.EquipedItems.Remove(worn);
        worn.Index -= indices.Count(index => index < worn.Index);
        return false;
    }
}
