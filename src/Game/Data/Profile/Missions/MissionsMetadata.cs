namespace Game;

/// <summary>What is fixed when a period's missions are drawn, so that its rewards do not change as the player advances.</summary>
public record struct MissionsMetadata(int CoinUnit);
