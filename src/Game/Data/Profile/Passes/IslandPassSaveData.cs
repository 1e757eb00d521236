namespace Game;

/// <summary>Which rewards of one level were taken.</summary>
public record struct IslandPassSaveData(int Level, bool IsFreeCollected, bool IsGoldenCollected, bool IsEpicCollected);
