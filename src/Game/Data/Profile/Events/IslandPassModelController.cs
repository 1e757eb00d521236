namespace Game;

/// <summary>The pass whose rewards come with the lands, on a free, a golden and an epic track.</summary>
public sealed class IslandPassModel : Model
{
    public bool HasGoldenPass;
    public bool HasEpicPass;
    public List<IslandPassSaveData> PassProgress = [];
}

/// <summary>Which rewards of one level were taken.</summary>
public record struct IslandPassSaveData(int Level, bool IsFreeCollected, bool IsGoldenCollected, bool IsEpicCollected);

/// <summary>Remembers which tracks of the island pass are owned and what was taken from them.</summary>
public sealed class IslandPassModelController : ModelController<IslandPassModel>
{
    [Dormant] public Signal OnPassUpdated { get; } = new();

    /// <summary>Whenever the ownership of a track is set, to whichever value.</summary>
    public Signal OnPassBought { get; } = new();

    public List<IslandPassSaveData> GetPassProgress() => Model.PassProgress;
    public (bool Golden, bool Epic) GetPassState() => (Model.HasGoldenPass, Model.HasEpicPass);

    public void SetPassProgress(List<IslandPassSaveData> levels)
    {
        Model.PassProgress = levels;
        MarkAsDirty();
        OnPassUpdated.Raise();
    }

    public void SetGoldPassState(bool owned) => SetTrack(ref Model.HasGoldenPass, owned);
    public void SetEpicPassState(bool owned) => SetTrack(ref Model.HasEpicPass, owned);

    void SetTrack(ref bool track, bool owned)
    {
        Set(ref track, owned);
        OnPassBought.Raise();
    }
}
