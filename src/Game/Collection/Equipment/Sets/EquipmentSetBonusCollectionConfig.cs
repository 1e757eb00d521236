namespace Game;

/// <summary>All set bonuses.</summary>
[Shared]
public sealed class EquipmentSetBonusCollectionConfig
{
    public EquipmentBonusConfig[] Bonuses = [];

    /// <summary>The first of that type, if any.</summary>
    public EquipmentBonusData? GetBonusDataByType(EquipmentSetBonusType type) =>
        Array.Find(Bonuses, bonus => bonus.BonusType == type)?.BonusData;
}

/// <summary>One set bonus.</summary>
[Shared]
public sealed class EquipmentBonusConfig
{
    public EquipmentSetBonusType BonusType;
    public EquipmentBonusData? BonusData;
}
