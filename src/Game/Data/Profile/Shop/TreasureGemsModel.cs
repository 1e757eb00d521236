namespace ZElvoGames.PlayerProfile.Models;

/// <summary>The offer that pays gems for each land.</summary>
public sealed class TreasureGemsModel : Model
{
    public TreasureGemsSaveData SaveData = new();
}
