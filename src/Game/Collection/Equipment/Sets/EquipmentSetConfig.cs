namespace Game;

/// <summary>The sets. An item that several of them list belongs to the first.</summary>
[Shared]
public sealed class EquipmentSetConfig
{
    public List<EquipmentSetData> EquipmentSets = [];

    readonly Dictionary<string, EquipmentSetData> byMember = [];

    public void Initialize()
    {
        foreach (var set in EquipmentSets)
            foreach (string id in set.Members) byMember.TryAdd(id, set);
    }

    public EquipmentSetData? GetEquipmentSetDataByInvolved(string id) => byMember.GetValueOrDefault(id);

    /// <summary>The set to which all of the ids belong, if there is one.</summary>
    public EquipmentSetData? GetEquipmentSetByEquipped(IEnumerable<string> ids) =>
        ids.Select(GetEquipmentSetDataByInvolved).Distinct().ToList() is [var only] ? only : null;
}
