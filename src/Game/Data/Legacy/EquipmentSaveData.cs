namespace Game;

/// <summary>One robot's equipment in an old file, from the time when items belonged to one robot each.</summary>
sealed class EquipmentSaveData
{
    [Dormant] public RobotNameType RobotType { get; set; }
    public EquipmentData EquipmentData { get; set; } = new();
}
