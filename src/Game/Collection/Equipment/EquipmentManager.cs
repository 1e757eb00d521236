/*
 * Keeps the player's items in one saved model and looks up by id in the config tables what they
 * are. Owned items of all slots share one list, while an index counts only those of its slot, so
 * whoever removes an item must also lower the index of a worn one behind it. InitializeAsync has
 * to run before sets are looked up, since they are found only through the index it fills. Changes
 * edit the model's data in place and then mark it dirty.
 */
using System.Diagnostics.CodeAnalysis;

namespace Game;

/// <summary>The player's items: finding, getting and wearing them. An item's index counts the owned items of its slot.</summary>
public sealed partial class EquipmentManager : Script, IAsyncInitializable
{
    public EquipmentConfig Config = new();
    public EquipmentSetConfig SetsConfig = new();
    public EquipmentSetBonusCollectionConfig SetBonusConfig = new();

    /// <summary>An item was added, or looked at for the first time.</summary>
    [Dormant] public Signal OnAnyEquipmentReviewed { get; } = new();

    public static EquipmentModelController Model => PlayerProfile.GetModelController<EquipmentModelController>();

    public Task InitializeAsync()
    {
        Config.Initialize();
        SetsConfig.Initialize();
        return Task.CompletedTask;
    }

    public EquipmentData GetEquipment() => Model.GetData();

    /// <inheritdoc cref="EquipmentConfig.GetEquipmentById"/>
    public EquipmentItem GetEquipmentById(string id) => Config.GetEquipmentById(id);

    public bool TryGetEquipmentById(string? id, [NotNullWhen(true)] out EquipmentItem? item) => Config.TryGetEquipmentById(id, out item);

    /// <inheritdoc cref="EquipmentConfig.GetRandomItemId"/>
    public string? GetRandomItemId(EquipmentType slot, RarityType rarity, [Dormant] IEnumerable<string>? excludedIds = null) =>
        Config.GetRandomItemId(slot, rarity, excludedIds);

    /// <summary>
    /// An unknown id throws before anything is added. Each copy becomes an entry of its own; an
    /// amount of 0 adds none but still raises the signal.
    /// </summary>
    public void AddItemTo(string itemId, int amount = 1)
    {
        var slot = GetEquipmentById(itemId).Type;
        for (int i = 0; i < amount; i++) Append(itemId, slot);
        OnAnyEquipmentReviewed.Raise();
    }

    /// <summary>Checks nothing and tells nobody.</summary>
    public void AddCheatFragment(string id, EquipmentType slot) => Append(id, slot);

    /// <summary>
    /// Overwrites the slot's entry if there is one, so a slot does not gain a second. Neither
    /// ownership nor the item's slot is checked here: the caller must pass an index that fits the
    /// id.
    /// </summary>
    public void EquipItem(EquipmentType slot, string newId, int elementIndex)
    {
        var worn = WornIn(slot);
        if (worn is null) GetEquipment().EquipedItems.Add(worn = new() { EquipmentType = slot });
        worn.Id = newId;
        worn.Index = elementIndex;
        worn.IsReviewed = true;
        Model.MarkAsDirty();
        Model.InvokeOnAnyEquipmentEquipped();
    }

    public void UnequipItem(EquipmentType slot, string id)
    {
        var equipped = GetEquipment().EquipedItems;
        // The id must match too, so a request for an item that has since been replaced leaves the
        // new one on.
        if (equipped.Find(worn => worn.EquipmentType == slot && worn.Id == id) is not { } entry) return;
        equipped.Remove(entry);
        Model.MarkAsDirty();
    }

    /// <summary>Whether the item was new until now.</summary>
    public bool ReviewEquipment(EquipmentType slot, int equipmentIndex)
    {
        // An index outside the list yields null and ends here, just like an item already reviewed.
        if (OwnedIn(slot).ElementAtOrDefault(equipmentIndex) is not { IsReviewed: false } item) return false;
        item.IsReviewed = true;
        Model.MarkAsDirty();
        OnAnyEquipmentReviewed.Raise();
        return true;
    }

    /// <summary>For items that the player has seen without tapping them.</summary>
    public void ReviewEquipment(IReadOnlyList<EquipmentIdTypePair> seen)
    {
        // Also true for an empty list, which therefore raises no signal.
        if (seen.All(item => item.IsReviewed)) return;
        foreach (var item in seen) item.IsReviewed = true;
        Model.MarkAsDirty();
        OnAnyEquipmentReviewed.Raise();
    }

    /// <summary>The damage, health or speed that the item would add to the selected robot; 0 for an item of another slot.</summary>
    public float GetAdditionalDamageByType(string? id, EquipmentType slot)
    {
        // Logging does not end the call; the lookup below decides the result.
        if (string.IsNullOrEmpty(id)) Log.Error("[EquipmentManager] Cannot get additional damage for null or empty id");
        if (!TryGetEquipmentById(id, out var item) || item.Type != slot) return 0;

        var vehicles = ServiceLocator.GetManager<VehicleManager>();
        var stats = vehicles.GetStats(vehicles.GetSelectedRobot(), 0);
        // The bonus is a share of the stat: 0.1 on a health of 500 gives 50. Both weapon slots
        // fall through to the damage.
        return item.Bonus * slot switch
        {
            EquipmentType.Body => stats.Health,
            EquipmentType.Motion => stats.MovementSpeed,
            _ => stats.DamagePerShot,
        };
    }

    public EquipmentSetData? GetEquipmentSetDataByInvolvedEquipment(string id) => SetsConfig.GetEquipmentSetDataByInvolved(id);
    public EquipmentSetData? GetEquipmentSetDataByEquipped() => SetsConfig.GetEquipmentSetByEquipped(GetEquipment().GetEquippedIdArray());

    /// <summary>
    /// All worn ids must lead to the same set: three members and one outsider give two distinct
    /// results, hence no set and null.
    /// </summary>
    public EquipmentBonusData? GetEquipmentBonusDataByEquipped() =>
        GetEquipmentSetDataByEquipped() is { } set ? SetBonusConfig.GetBonusDataByType(set.BonusType) : null;

    /// <summary>
    /// The list is new but its entries are the saved ones: changing an entry changes the profile,
    /// removing it from this list does not.
    /// </summary>
    List<EquipmentIdTypePair> OwnedIn(EquipmentType slot) => GetEquipment().AllEquipmentItems.FindAll(item => item.EquipmentType == slot);
    EquippedData? WornIn(EquipmentType slot) => GetEquipment().EquipedItems.Find(worn => worn.EquipmentType == slot);

    /// <summary>
    /// Adding at the end keeps existing indices valid and gives the new item the last index of its
    /// slot, on which MergeItems relies.
    /// </summary>
    void Append(string id, EquipmentType slot)
    {
        GetEquipment().AllEquipmentItems.Add(new() { Id = id, EquipmentType = slot });
        Model.MarkAsDirty();
    }
}
