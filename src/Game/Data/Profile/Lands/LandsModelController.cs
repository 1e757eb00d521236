namespace Game;

/// <summary>Opens lands. It does not know how many the map has.</summary>
public sealed class LandsModelController : ModelController<LandsModel>
{
    public event Action? OnNewLandOpened;

    /// <summary>How many are open.</summary>
    public int LandsCount => Model.LandsData.Lands.Count;

    /// <summary>How many are won.</summary>
    public int CompletedCount => Model.LandsData.Lands.Count(land => land.Completed);

    public LandsSaveData GetLandsData() => Model.LandsData;

    public void OpenNewLand()
    {
        Model.LandsData.Lands.Add(new Land());
        MarkAsDirty();
        OnNewLandOpened?.Invoke();
    }
}
