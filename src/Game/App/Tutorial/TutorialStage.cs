namespace Game;

/// <summary>One stretch of the tutorial: where it is played and what ends it.</summary>
public sealed class TutorialStage
{
    public required string Name;

    /// <summary>It is played in the battle of <see cref="LocationID"/>, not in the lobby.</summary>
    public bool IsLocation;

    public string LocationID = "";
    [Dormant] public ITutorialAction? TutorialAction;
    public ITutorialCondition? TutorialCondition;

    /// <summary>As it becomes the current stage, its scene is switched to and its action is run.</summary>
    public bool ExecuteOnChange;

    public Signal OnConditionSatisfied { get; } = new();

    public void Initialize() => TutorialCondition?.Initialize(() => OnConditionSatisfied.Raise());
    public void Execute() => TutorialAction?.Execute();
    public void Exit() => TutorialCondition?.Destroy();
}

/// <summary>What a stage does when it is run.</summary>
[Dormant]
public interface ITutorialAction
{
    void Execute();
}

/// <summary>Calls back whenever the stage's goal is reached, until it is destroyed.</summary>
public interface ITutorialCondition
{
    void Initialize(Action callback);
    void Destroy();
}
