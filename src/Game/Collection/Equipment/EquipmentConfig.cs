using System.Diagnostics.CodeAnalysis;

namespace Game;

/// <summary>Every item that there is.</summary>
[Shared]
public sealed class EquipmentConfig
{
    /// <summary>In the order in which a robot's items are listed.</summary>
    public static readonly IReadOnlyList<EquipmentType> Slots =
        [EquipmentType.LeftHandWeapon, EquipmentType.RightHandWeapon, EquipmentType.Body, EquipmentType.Motion];

    public IReadOnlyList<LeftHandWeaponEquipment> AllLeftHandWeapons = [];
    public IReadOnlyList<RightHandWeaponEquipment> AllRightHandWeapons = [];
    public IReadOnlyList<BodyEquipment> AllBodyEquipments = [];
    public IReadOnlyList<MotionEquipment> AllMotionEquipments = [];

    public IReadOnlyList<EquipmentItem> AllEquipments =>
        field ??= [.. AllLeftHandWeapons, .. AllRightHandWeapons, .. AllBodyEquipments, .. AllMotionEquipments];

    Dictionary<string, EquipmentItem> ById => field ??= AllEquipments.ToDictionary(item => item.Id);

    /// <summary>Builds the index now, so that an id used twice stops the start and not a battle.</summary>
    public void Initialize() => _ = ById;

    /// <exception cref="KeyNotFoundException">No item has the id.</exception>
    public EquipmentItem GetEquipmentById(string id) => ById[id];

    public bool TryGetEquipmentById(string? id, [NotNullWhen(true)] out EquipmentItem? item) => ById.TryGetValue(id ?? "", out item);

    /// <summary>None, with a warning, when there is no such item or all are excluded.</summary>
    public string? GetRandomItemId(EquipmentType slot, RarityType rarity, IEnumerable<string>? excludedIds = null) =>
        AllEquipments.GetRandomItemId(slot, rarity, excludedIds);
}
