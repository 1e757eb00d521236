namespace ZElvoGames.PlayerProfile.Models;

/// <summary>The patrol, which gathers rewards while the player is away.</summary>
public sealed class AutoModeModel : Model
{
    public AutoModeData Data = new();
}
