namespace ZElvoGames.PlayerProfile.Models;

/// <summary>The keys that open chests for free.</summary>
public sealed class PlayerStorageModel : Model
{
    public PlayerStorageData StorageData = new();
}
