namespace Game;

// Cards buy stars, and each star opens one more ability slot.
public sealed partial class VehicleManager
{
    /// <summary>The slot of a robot's own skill, which needs no star.</summary>
    const int UniqueSlot = 1;

    readonly HashSet<RobotNameType> revived = [];

    /// <summary>What each star costs, and the level at which it stands.</summary>
    List<(int Cards, int Level)> Stars => field ??=
        [.. AbilitiesConfig.UpgradeData.Select((step, i) => (Cards: step.CardsToStarUp, Level: i + 1)).Where(star => star.Cards > 0)];

    public void AddCards(RobotNameType type, int value) => Robots.AddRobotsCards(type, value);
    public int GetStarCount() => Stars.Count;

    /// <summary>In cards; 0 for a star that does not exist.</summary>
    /// <param name="star">How many come before it.</param>
    public int GetStarPrice(int star) => Stars.ElementAtOrDefault(star).Cards;

    /// <summary>The cards for that star and all after it.</summary>
    public int GetPriceOfStarsFrom(int first) => Stars.Skip(first).Sum(star => star.Cards);

    /// <summary>-1 for a star that does not exist.</summary>
    public int GetStarLevel(int star) => Stars.InRange(star) ? Stars[star].Level : -1;

    /// <summary>Buys the next star for the robot's cards, or changes nothing.</summary>
    public bool TryBuyStar(RobotNameType type)
    {
        var standing = new RobotStanding(type);
        if (!standing.CanPayStar) return false;

        // The star comes first: those who hear of the cards must not see the same star on offer again.
        int price = standing.StarPrice;
        Robots.IncreaseAbilityStars(type, 1);
        Robots.RemoveRobotsCards(type, price);
        return true;
    }

    public RobotAbility[] GetRobotAbilities(RobotNameType type) => AbilitiesConfig.GetAllAbilities(type);

    public bool IsAbilitySlotUnlocked(RobotNameType type, int slot) => slot <= UniqueSlot + new RobotStanding(type).Stars;

    public List<RobotAbility> GetUnlockedAbilities(RobotNameType type) =>
        [.. GetRobotAbilities(type).Where(ability => IsAbilitySlotUnlocked(type, ability.SlotIndex))];

    public bool HasFreeReviveAbilityUnlocked(RobotNameType type) =>
        GetUnlockedAbilities(type).Exists(ability => ability.Type == StarBonusType.FreeRevive);

    /// <summary>True once, until the next battle resets it.</summary>
    public bool TryConsumeFreeRevive(RobotNameType type) => HasFreeReviveAbilityUnlocked(type) && revived.Add(type);

    public void ResetFreeReviveUsage(RobotNameType type) => revived.Remove(type);
}
