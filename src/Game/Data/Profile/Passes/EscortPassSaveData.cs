namespace Game;

/// <summary>Which rewards of one stage were taken.</summary>
public record struct EscortPassSaveData(int Stage, bool IsFreeCollected, bool IsPassCollected);
