namespace Game;

/// <summary>What the items of all four slots have.</summary>
[Shared]
public abstract class EquipmentItem : IEquipment
{
    public required string Id { get; init; }
    public RarityType Rarity { get; init; }
    public abstract EquipmentType Type { get; }
}

public abstract class WeaponEquipment : EquipmentItem
{
    /// <summary>A share of the robot's damage at its first level.</summary>
    public float AdditionalDamage { get; init; }
}

public sealed class LeftHandWeaponEquipment : WeaponEquipment
{
    public override EquipmentType Type => EquipmentType.LeftHandWeapon;
}

public sealed class RightHandWeaponEquipment : WeaponEquipment
{
    public override EquipmentType Type => EquipmentType.RightHandWeapon;
}

public sealed class BodyEquipment : EquipmentItem
{
    /// <summary>A share of the robot's health at its first level.</summary>
    public float AdditionalHealth { get; init; }

    public override EquipmentType Type => EquipmentType.Body;
}

public sealed class MotionEquipment : EquipmentItem
{
    /// <summary>A share of the robot's speed at its first level.</summary>
    public float AdditionalMovementSpeed { get; init; }

    public override EquipmentType Type => EquipmentType.Motion;
}
