namespace Game;

/// <summary>The first session: stages move the player on, steps only report how far the player has come.</summary>
[Shared]
public sealed class TutorialConfig
{
    /// <summary>With none, the tutorial is passed as it starts.</summary>
    public List<TutorialStage> Stages = [];

    /// <summary>The names of the steps, in the order of play. Reaching the last ends the tutorial.</summary>
    public List<string> TutorialActions = [];

    /// <summary>The step that is reached by finishing the first battle, the second, and so on.</summary>
    public List<string> GamePlayedActions = [];

    public TutorialStage? GetFirstStage() => Stages.FirstOrDefault();

    /// <summary>The first stage when none has the name.</summary>
    public TutorialStage? GetStageByName(string name) => Stages.Find(stage => stage.Name == name) ?? GetFirstStage();

    public TutorialStage? GetNextStage(string name) => Stages.SkipWhile(stage => stage.Name != name).ElementAtOrDefault(1);
}
