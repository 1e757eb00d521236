namespace Game;

/// <summary>What can ail a character for a while. Files store the numbers.</summary>
public enum StatusEffectType { None = -1, Fire = 0, Poison = 1, Shock = 2, Freeze = 3 }
