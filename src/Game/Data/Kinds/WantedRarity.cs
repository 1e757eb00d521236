namespace Game;

/// <summary>The rarity that a task asks for. Each number is one above that of the same <see cref="RarityType"/>.</summary>
public enum WantedRarity { None = 0, Common = 1, Rare = 2, Epic = 3, Legendary = 4, Uncommon = 5 }
