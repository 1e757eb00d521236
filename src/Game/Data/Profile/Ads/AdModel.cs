namespace ZElvoGames.PlayerProfile.Models;

/// <summary>What the player has watched, and whether they still have to.</summary>
public sealed class AdModel : Model
{
    public AdData Data = new();
}
