namespace Game;

/// <summary>The rules by which a location is played. Each has a battle scene of its own.</summary>
public enum GameModeType { OnBoarding = -1, Arcade = 0, InfinityMap = 1, Escort = 2 }
