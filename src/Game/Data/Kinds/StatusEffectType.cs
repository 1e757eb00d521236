namespace Game;

/// <summary>What a hit can leave behind on its victim.</summary>
public enum StatusEffectType { None = -1, Fire = 0, Poison = 1, Shock = 2, Freeze = 3 }
