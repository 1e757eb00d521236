namespace Game;

/// <summary>How strong a variant of an enemy is. Files store the numbers.</summary>
public enum TierType { Tier1 = 0, Tier2 = 1, Tier3 = 2, Tier4 = 3 }
