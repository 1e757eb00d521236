namespace Game;

/// <summary>The lottery's board and prices.</summary>
[Shared]
public sealed class LotteryConfig
{
    /// <summary>In the order of the board.</summary>
    public List<LotterySlotData> Slots = [];

    /// <summary>Gems for the first draw, the second and so on. The last holds for all later ones.</summary>
    public List<int> DrawCosts = [];
}

/// <param name="Weight">Its chance, relative to the other slots.</param>
[Shared]
public sealed record LotterySlotData(LotterySlotType Type, int Weight, int Amount, [property: Term(1)] string DescriptionKey);

public enum LotterySlotType { Gems = 0, Coins = 1, RareKeys = 2, RareEquip = 3, EpicKeys = 4, EpicEquip = 5, LegendaryKeys = 6, Robot = 7 }
