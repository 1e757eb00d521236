namespace Game;

/// <summary>Joins the authored items with what the player owns and wears.</summary>
public sealed class EquipmentManager : Script
{
    public EquipmentConfig Config = new();

    public EquipmentData GetEquipment() => PlayerProfile.GetModelController<EquipmentModelController>().GetData();

    public LeftHandWeaponEquipment? GetLeftHandWeaponById(string id) => Config.AllLeftHandWeapons.GetItemById(id);
    public RightHandWeaponEquipment? GetRightHandWeaponById(string id) => Config.AllRightHandWeapons.GetItemById(id);
    public BodyEquipment? GetBodyById(string id) => Config.AllBodyEquipments.GetItemById(id);
    public MotionEquipment? GetMotionById(string id) => Config.AllMotionEquipments.GetItemById(id);
}
