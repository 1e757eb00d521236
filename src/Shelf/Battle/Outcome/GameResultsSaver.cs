namespace Game;

/// <summary>Takes a level's calls to end it and ignores them: only <see cref="BattleOutcome"/> may end and book a battle.</summary>
public sealed class GameResultsSaver : Component
{
    public void SaveGameResult(bool isWin) { }
    public void SaveGameResult(bool isWin, GameExitType exitType) { }
    public void GoToGUIScene() { }
    public void ExitFromTutorial() { }
    public void EndTutorial() { }
}
