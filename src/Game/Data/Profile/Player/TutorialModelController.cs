namespace Game;

/// <summary>How far the player has been guided.</summary>
public sealed class TutorialModel : Model
{
    /// <summary>The tutorial was started on this profile.</summary>
    public bool IsTutorialEnable;

    public TutorialData Data = new();
}

/// <summary>The stage of the first session's tutorial, and which later guides were shown.</summary>
public sealed class TutorialData
{
    public bool Passed;

    /// <summary>-1 before the first stage.</summary>
    public int StageIndex = -1;

    public string StageName = "";
    public bool EquipmentGuided;
    public bool TalentsGuided;
    public bool MergeGuided;
}

/// <summary>Hands out the tutorial's progress.</summary>
public sealed class TutorialModelController : ModelController<TutorialModel>
{
    public bool IsTutorialEnable { get => Model.IsTutorialEnable; set => Set(ref Model.IsTutorialEnable, value); }

    public TutorialData GetTutorialData() => Model.Data;
}
