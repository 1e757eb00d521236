namespace Game;

/// <summary>A chest that stands beside a land on the map.</summary>
/// <param name="Cost">Gems, where it is opened with them.</param>
[Shared]
public sealed record LandChest(ChestType ChestType, ChestCostType CostType, int Cost = 0);

public enum ChestCostType { Free = 0, Ad = 1, Gems = 2 }
