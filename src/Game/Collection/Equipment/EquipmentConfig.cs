namespace Game;

/// <summary>Every item that there is, by slot.</summary>
[Shared]
public sealed class EquipmentConfig
{
    public IReadOnlyList<LeftHandWeaponEquipment> AllLeftHandWeapons = [];
    public IReadOnlyList<RightHandWeaponEquipment> AllRightHandWeapons = [];
    public IReadOnlyList<BodyEquipment> AllBodyEquipments = [];
    public IReadOnlyList<MotionEquipment> AllMotionEquipments = [];
}
