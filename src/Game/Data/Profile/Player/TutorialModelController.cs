namespace Game;

/// <summary>Hands out the tutorial's progress.</summary>
public sealed class TutorialModelController : ModelController<TutorialModel>
{
    public bool IsTutorialEnable { get => Model.IsTutorialEnable; set => Set(ref Model.IsTutorialEnable, value); }

    public TutorialData GetTutorialData() => Model.Data;
}
