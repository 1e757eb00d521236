namespace Game;

/// <summary>How a battle ended. Files store the numbers.</summary>
public enum GameExitType { Win = 0, Lose = 1, LeaveLocation = 2, LeaveGame = 3 }
