namespace ZElvoGames.PlayerProfile.Models;

/// <summary>How far the player has been guided.</summary>
public sealed class TutorialModel : Model
{
    /// <summary>The tutorial was started on this profile.</summary>
    public bool IsTutorialEnable;

    public TutorialData Data = new();
}
