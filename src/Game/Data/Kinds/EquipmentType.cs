namespace Game;

/// <summary>The slots of a robot. Files store the numbers.</summary>
public enum EquipmentType { LeftHandWeapon = 0, RightHandWeapon = 1, Body = 2, Motion = 3, None = 4 }
