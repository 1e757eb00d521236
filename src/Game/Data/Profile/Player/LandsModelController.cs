using Newtonsoft.Json;

namespace Game;

/// <summary>The player's way across the map.</summary>
public sealed class LandsModel : Model
{
    public LandsSaveData LandsData = new();
}

/// <summary>The lands that are open, in the order of the map. The first is open from the start.</summary>
public sealed class LandsSaveData
{
    [JsonProperty(ObjectCreationHandling = ObjectCreationHandling.Replace)]
    public List<Land> Lands = [new()];
}

/// <summary>Which battles of an open land were won.</summary>
public sealed class Land
{
    public bool Completed;
    public bool MadnessCompleted;
}

/// <summary>Opens lands. It does not know how many the map has.</summary>
public sealed class LandsModelController : ModelController<LandsModel>
{
    public Signal OnNewLandOpened { get; } = new();

    /// <summary>How many are open.</summary>
    public int LandsCount => Model.LandsData.Lands.Count;

    /// <summary>How many are won.</summary>
    public int CompletedCount => Model.LandsData.Lands.Count(land => land.Completed);

    public LandsSaveData GetLandsData() => Model.LandsData;

    public void OpenNewLand()
    {
        Model.LandsData.Lands.Add(new Land());
        MarkAsDirty();
        OnNewLandOpened.Raise();
    }
}
