namespace Game;

/// <summary>
/// Where one of the player's robots stands: its level, its stars, its cards, and what the next of each costs. Screens, battles and the
/// rules all ask here, and are told how it is at that moment.
/// </summary>
public readonly struct RobotStanding(RobotNameType robot)
{
    /// <summary>
    /// How many levels a robot may fight at without a star, and how many more with each. That is beyond today's highest level.
    /// </summary>
    const int LevelsPerStar = 60;

    static VehicleManager Vehicles => ServiceLocator.GetManager<VehicleManager>();
    static RobotsModelController Robots => VehicleManager.Robots;

    OwnedRobot Record => Robots.GetRobot(robot);

    public bool IsUnlocked => Vehicles.IsRobotUnlocked(robot);

    /// <summary>The one that all robots share. It fights at that level, and all its stats follow from it.</summary>
    public int Level => Math.Min(Robots.GetGlobalLevel(), LevelsPerStar * (Stars + 1));

    /// <summary>In coins.</summary>
    public int LevelPrice => Vehicles.AbilitiesConfig.GetCoinsToLevelUp(Level - 1);

    /// <summary>Its page sells the next level, as that of every robot that the player has does.</summary>
    public bool OffersLevel => IsUnlocked && Level < Vehicles.GetLevelCap();

    /// <summary>A level is offered, and the player has the coins for it.</summary>
    public bool CanPayLevel => OffersLevel && Till.CanPay(Price.Coins(LevelPrice));

    public int Stars => Record.AbilityStarsUnlocked;

    /// <summary>One more than its stars, as far as the shared level has come; the week's task counts it.</summary>
    public int Rank => Record.Level;

    public int Cards => Record.CardsAmount;

    /// <summary>In cards; 0 when it has every star.</summary>
    public int StarPrice => Vehicles.GetStarPrice(Stars);

    public bool OffersStar => IsUnlocked && StarPrice > 0;

    /// <summary>How many levels its next star opens. None while another robot has more stars.</summary>
    public int LevelsOfStar => OffersStar ? Math.Max(0, Vehicles.GetLevelCapWith(Stars + 1) - Math.Max(Level, Vehicles.GetLevelCap())) : 0;

    public bool HasCardsForStar => StarPrice > 0 && Cards >= StarPrice;

    /// <summary>A star is offered, and the robot has the cards for it.</summary>
    public bool CanPayStar => OffersStar && HasCardsForStar;

    /// <summary>How many it has once all its cards have been spent on them.</summary>
    public int StarsInReach
    {
        get
        {
            int stars = Stars, cards = Cards;
            while (Vehicles.GetStarPrice(stars) is > 0 and var price && cards >= price)
                (stars, cards) = (stars + 1, cards - price);
            return stars;
        }
    }

    /// <summary>How many more its next star takes.</summary>
    public int MissingCards => Math.Max(0, StarPrice - Cards);

    /// <summary>How many more all its further stars take. Nothing else uses cards.</summary>
    public int UsableCards => Math.Max(0, Vehicles.GetPriceOfStarsFrom(Stars) - Cards);

    /// <summary>The number of the ability to be unlocked next, or of the last one. The first is there from the start.</summary>
    public int AbilityProgressIndex => Math.Min(Stars + 2, Vehicles.GetStarCount() + 1);
}
