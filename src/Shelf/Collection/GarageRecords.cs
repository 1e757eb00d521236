namespace Game;

/// <summary>The kinds of chassis.</summary>
public enum VehicleType
{
    None = 0, WalkerHeavy1 = 1, WalkerHeavy2 = 2, WalkerLight1 = 3, WalkerMed1 = 4, WalkerMed2 = 5, Spider1 = 6, SimpleHeavy = 7,
    SimpleMed = 8, TankWithRailgun = 9,
}

public enum TankShopType { None = 0, Usual = 1, Premium = 2, DiamondMembership = 3, Unique = 4 }

public enum TankAchievementType { None = 0, Win = 1, Upgrade = 2, Destroy = 3 }

public enum ChestsType { None = 0, Free = 1, Simple = 2, Gold = 3, OrdinaryGold = 4, Crystal = 5, Silver = 6 }

/// <summary>A chest as a shop lists it.</summary>
public sealed record ChestInfo(
    string Name, bool IsFree, ChestsType Type, int GemPriceForOne, int GemPriceForMany, int CountInPack, Vector3 ChestPosition,
    string IconName);

/// <summary>A weapon, and the level from which a vehicle carries it.</summary>
public sealed record WeaponInfo(StarBonusType AbilityType, int MinTankLevel);

/// <summary>What one level of a vehicle costs.</summary>
public readonly record struct WeaponUpgradeInfo(int Level, int EnoughCardCount, int EnoughMoney);

/// <summary>A vehicle as a list shows it.</summary>
public sealed class GUIVehicle : Script
{
    public const string IS_LOCKED_KEY = "lock_";

    public VehicleType Type;
    public TankShopType BuyType;
    public string TankName = "", TankSmallIconSpriteName = "", TankBigIconSpriteName = "", TankBackgroundSpriteName = "";
    public GarageVehicle? GarageVehicleTemplate;
    public int LevelCount;
    public bool IsAvailable;
    public WeaponUpgradeInfo[] EnoughCardsForLevel = [];
    public List<WeaponInfo> WeaponTypes = [];

    public string TankSpriteName => TankBigIconSpriteName;
    public int MaxAvailableLevel => EnoughCardsForLevel.Length;

    /// <summary>An empty entry for a level that has none.</summary>
    public WeaponUpgradeInfo UpgradeInfoByLevel(int level) => Array.Find(EnoughCardsForLevel, info => info.Level == level);
}

/// <summary>The goals of one kind of achievement, and what reaching each brings.</summary>
public sealed record AchievementInfo(TankAchievementType Type, int[] Goals, int[] Rewards);

/// <summary>An achievement as a list shows it.</summary>
public sealed class AchievementScrollItem : Component
{
    public AchievementInfo[] Achievements = [];
    public string[] TankBackSpriteNames = [];
    public GUIVehicle? GUIVehicle;
    public TankAchievementType AchievementType;
    public int CurrentValue, ShowValue, Level = -1;
    public bool IsComplete;
}

/// <summary>Smoke, fire or lights that a vehicle always carries, and where on it.</summary>
public sealed record TankDefaultEffectsSettings(string EffectType, bool IsFront, Transform[] EffectRoots);

/// <summary>The effects of a vehicle, drawn before and behind it.</summary>
public sealed class TankEffectsSettings : Component
{
    public const int FRONT_EFFECT_ORDER_OFFSET = 5, BACK_EFFECT_ORDER_OFFSET = 0;

    public List<TankDefaultEffectsSettings> TankDefaultEffectsSettings = [];
}

/// <summary>Marks the model of a robot in the garage.</summary>
public sealed class GarageRobotVisual : Component;
