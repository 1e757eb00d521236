namespace Game;

/// <summary>Made before all other managers, to say which of them a player in the tutorial gets.</summary>
public sealed class MinimalisticTutorialManager : Script
{
    /// <summary>In the place of the persistent managers.</summary>
    public ManagersContainer RequiredManagersContainer = new();

    /// <summary>In the place of a battle scene's own.</summary>
    public ManagersContainer GameManagersContainer = new();

    public bool IsTutorialPassed() => TutorialManager.Progress.GetTutorialData().Passed;
}
