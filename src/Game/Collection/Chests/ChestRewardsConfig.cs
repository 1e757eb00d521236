namespace Game;

/// <summary>What the five chests hold.</summary>
[Shared]
public sealed class ChestRewardsConfig
{
    /// <summary>
    /// How likely robot cards are drawn among all robots of their rarity, against only among the locked ones.
    /// </summary>
    public float UnlockRobotWeight, LockRobotWeight;

    public IReadOnlyList<ChestRewardStruct> ChestRewards = [];

    /// <summary>Read by position: one for each value of <see cref="ChestType"/>.</summary>
    [Dormant] public IReadOnlyList<RewardStructForRobots> RewardStructForRobots = [];
}

/// <summary>A chest always gives every kind that it lists, in this order. Only amounts, robots and items are drawn.</summary>
public readonly record struct ChestRewardStruct(ChestType ChestType, IReadOnlyList<RewardDataCards>? Rewards);

/// <summary>One kind of reward in a chest. Coins are counted in coin units; equipment is always one item.</summary>
public sealed class RewardDataCards
{
    public OfferedReward RewardType;

    /// <summary>The range is <see cref="RewardMultipliers"/> instead of <see cref="RewardAmount"/>.</summary>
    public bool UseFloatMultipliers;

    /// <summary>The least and the most, both included.</summary>
    public int[] RewardAmount = [];

    /// <inheritdoc cref="RewardAmount"/>
    public float[] RewardMultipliers = [];

    /// <summary>The least and the most that a player on their present land can get.</summary>
    public (int Min, int Max) GetRange() => (UseFloatMultipliers, RewardMultipliers, RewardAmount) switch
    {
        (true, [var least, var most, ..], _) => (AmountOf(least), AmountOf(most)),
        (false, _, [var least, var most, ..]) => (AmountOf(least), AmountOf(most)),
        _ => default,
    };

    public int Roll() => (UseFloatMultipliers, RewardMultipliers, RewardAmount) switch
    {
        (true, [var least, var most, ..], _) => AmountOf(Rand.Range(least, most)),
        (false, _, [var least, var most, ..]) => AmountOf(Rand.Range(least, most + 1)),
        _ => 0,
    };

    int AmountOf(float value) => RewardType == OfferedReward.Coins
        ? ServiceLocator.GetManager<CoinUnitManager>().GetMultipliedCoinUnit(value)
        : (int)value;
}

/// <summary>The odds of the chest screen, which gives the cards of one robot.</summary>
/// <param name="Protection">Percent for a rare, an epic and a legendary robot.</param>
/// <param name="RewardCount">Cards for each of the three.</param>
public readonly record struct RewardStructForRobots(ChestType ChestType, int[] Protection, int[] RewardCount);
