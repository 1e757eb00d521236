namespace Game;

/// <summary>Names of the medal icons.</summary>
public static class VehicleIconsType
{
    public const string MEDAL_BRONZE_1 = "medal_bronze_1", MEDAL_BRONZE_2 = "medal_bronze_2";
    public const string MEDAL_SILVER_1 = "medal_silver_1", MEDAL_SILVER_2 = "medal_silver_2";
    public const string MEDAL_GOLD_1 = "medal_gold_1", MEDAL_GOLD_2 = "medal_gold_2";
    public const string MEDAL_GRAND_1 = "medal_grand";
}

/// <summary>How far a vehicle is upgraded.</summary>
public sealed record TankUpgradeInfo(RobotNameType VehicleType, int Level, int Cards);

/// <summary>One weapon of a weapon bar.</summary>
public sealed record WeaponBarInfo(StarBonusType Type, int AvailableShootsCount = 1, bool IsRare = true, int Level = 1, int Cards = 0);
