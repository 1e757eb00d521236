/*
 * Describes items as fixed table data. Each concrete class hands its slot to the base constructor
 * and answers Bonus from its own stat field, so callers can compare or multiply a Bonus without
 * knowing which stat it stands for. The properties are set only at initialization, and what a
 * player owns refers to these items by id.
 */
namespace Game;

/// <summary>What the items of all four slots have in common.</summary>
[Shared]
public abstract class EquipmentItem(EquipmentType type) : IEquipment
{
    public required string Id { get; init; }
    public string NameKey { get; init; } = "";
    public RarityType Rarity { get; init; }
    public AssetRef<Sprite> IconReference { get; init; }
    public StatusEffectData EffectData { get; init; } = new();

    public EquipmentType Type => type;

    /// <summary>The share of the robot's stat at level 1 that the item adds. Its slot says which stat.</summary>
    public abstract float Bonus { get; }

    /// <summary>
    /// Nearly equal bonuses are sorted out before CompareTo, so float noise names no winner: 0.2
    /// against 0.1 gives 1, the reverse -1.
    /// </summary>
    public int GetDifference(IEquipment? other) =>
        other is EquipmentItem rival && rival.Type == Type && !Maths.Approx(Bonus, rival.Bonus) ? Bonus.CompareTo(rival.Bonus) : 0;
}

public abstract class WeaponEquipment(EquipmentType type) : EquipmentItem(type)
{
    public float AdditionalDamage { get; init; }
    public override float Bonus => AdditionalDamage;
}

public sealed class LeftHandWeaponEquipment() : WeaponEquipment(EquipmentType.LeftHandWeapon);

public sealed class RightHandWeaponEquipment() : WeaponEquipment(EquipmentType.RightHandWeapon);

public sealed class BodyEquipment() : EquipmentItem(EquipmentType.Body)
{
    public float AdditionalHealth { get; init; }
    public override float Bonus => AdditionalHealth;
}

public sealed class MotionEquipment() : EquipmentItem(EquipmentType.Motion)
{
    public float AdditionalMovementSpeed { get; init; }
    public override float Bonus => AdditionalMovementSpeed;
}
