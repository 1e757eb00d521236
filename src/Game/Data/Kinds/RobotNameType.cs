namespace Game;

/// <summary>The robots. Files store the numbers.</summary>
public enum RobotNameType { None = 0, Rocky = 1, Jackie = 2, Spectre = 3, Dred = 4, Spider = 5, Miner = 6, Alfa = 7 }
