namespace ZElvoGames.PlayerProfile.Models;

/// <summary>The pass whose rewards come with the escort's stages.</summary>
public sealed class EscortPassModel : Model
{
    public bool HasPass;
    public List<EscortPassSaveData> PassProgress = [];
}
