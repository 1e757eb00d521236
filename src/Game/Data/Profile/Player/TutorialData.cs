namespace Game;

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
