using ActionKit;

namespace Game;

/// <summary>What one ability slot holds.</summary>
[Shared]
public sealed record RobotAbility
{
    /// <summary>No ability: the answer of every failed lookup.</summary>
    public static readonly RobotAbility Empty = new();

    public StarBonusType Type { get; init; }

    /// <summary>The name of the active skill, for a unique ability.</summary>
    [Dormant] public string AbilityId { get; init; } = "";

    /// <summary>From 1.</summary>
    public int SlotIndex { get; init; }

    public string DescriptionKey { get; init; } = "";

    // Dormant: a skill looks and refills as its RobotSkillStruct says.
    [Dormant] public AssetRef<Sprite> FrameReference { get; init; }
    [Dormant] public AssetRef<Sprite> IconReference { get; init; }

    /// <summary>None for a passive ability.</summary>
    [Dormant] public Cooldown? Cooldown { get; init; }

    public AbilityBonus[] Bonuses { get; init; } = [];
    [Dormant] public AbilitySpecialParams SpecialParams { get; init; } = new(CustomParams: "");
}

/// <param name="Value">Per cent (10 is a tenth) or a plain amount, such as a number of shots.</param>
public readonly record struct AbilityBonus(AbilityBonusCategory Category, float Value, bool IsPercentage, string DescriptionKey);

/// <param name="CustomParams">Further settings of an active ability as a JSON object, or empty.</param>
[Dormant]
public readonly record struct AbilitySpecialParams(
    float MovementSpeed = 0, float Range = 0, float Damage = 0, float Duration = 0, string CustomParams = "");

public enum AbilityBonusCategory
{
    None = 0, Health = 1, Speed = 2, Damage = 3, FireRate = 4, Multishot = 6, Pierce = 8, Revive = 9, Armor = 11,
    CritChance = 13, CritDamage = 14,

    // Dormant: no robot has these today.
    Bounce = 5, Knockback = 7, Special = 10, Evasion = 12,
}
