namespace Game;

/// <summary>How rare a thing is. Files store the numbers, which do not rise with the rarity.</summary>
public enum RarityType { Common = 0, Rare = 1, Epic = 2, Legendary = 3, Uncommon = 4 }
