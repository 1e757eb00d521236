namespace Screens;

/// <summary>Where a robot stands between its levels and its stars at this moment, and what the next of each costs.</summary>
public readonly struct RobotStanding
{
    public RobotStanding(RobotNameType robot)
    {
        var vehicles = ServiceLocator.GetManager<VehicleManager>();
        int stars = Math.Max(0, vehicles.GetUnlockedAbilityStars(robot)), allStars = vehicles.GetTotalAbilityStarsCount();

        IsUnlocked = vehicles.IsRobotUnlocked(robot);
        LevelCap = vehicles.GetLevelCap(robot, stars);
        Level = Math.Clamp(VehicleManager.Robots.GetGlobalLevel(), 1, LevelCap);
        LevelPrice = vehicles.GetCoinsToLevelUpFromAbilitiesConfig(robot, Level - 1);
        Cards = vehicles.GetRobotCardsAmount(robot);
        StarPrice = vehicles.GetNextAbilityCardsRequirement(robot);
        AbilityProgressIndex = allStars > 0 ? Math.Min(stars + 2, allStars + 1) : Math.Max(1, vehicles.GetRobotCurrentLevel(robot));
    }

    public bool IsUnlocked { get; }

    /// <summary>The level that all robots share, as far as this one's stars let it follow.</summary>
    public int Level { get; }

    /// <summary>The level at which its next star stands; with all stars, the highest there is.</summary>
    public int LevelCap { get; }

    /// <summary>In coins.</summary>
    public int LevelPrice { get; }

    public int Cards { get; }

    /// <summary>In cards; 0 when it has every star.</summary>
    public int StarPrice { get; }

    /// <summary>The number of the ability to be unlocked next, or of the last one. The first is there from the start.</summary>
    public int AbilityProgressIndex { get; }

    public bool OffersLevel => IsUnlocked && Level < LevelCap;
    public bool OffersStar => IsUnlocked && StarPrice > 0;
    public bool HasCardsForStar => StarPrice > 0 && Cards >= StarPrice;
}
