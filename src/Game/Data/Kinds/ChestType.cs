namespace Game;

/// <summary>The chests. Files store the numbers.</summary>
public enum ChestType { Legendary = 0, Silver = 1, Gold = 2, Bronze = 3, Wood = 4, None = 5 }
