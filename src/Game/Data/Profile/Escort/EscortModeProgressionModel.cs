namespace ZElvoGames.PlayerProfile.Models;

/// <summary>The player's attempts and goals in the escort event.</summary>
public sealed class EscortModeProgressionModel : Model
{
    public EscortModeProgressionData ProgressionData = new();
}
