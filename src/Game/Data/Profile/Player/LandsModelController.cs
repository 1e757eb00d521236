using Newtonsoft.Json;

namespace Game;

/// <summary>The player's way across the map.</summary>
public sealed class LandsModel : Model
{
    /// <summary>Files call it so.</summary>
    public LandsSaveData LandsData = new();
}

/// <summary>The lands that are open, in the order of the map. The first is open from the start.</summary>
public sealed class LandsSaveData
{
    [JsonProperty(ObjectCreationHandling = ObjectCreationHandling.Replace)]
    public List<LandProgress> Lands = [new()];
}

/// <summary>Which battles of an open land were won.</summary>
public sealed class LandProgress
{
    public bool Completed;
    public bool MadnessCompleted;
}

/// <summary>Opens lands. It does not know how many the map has.</summary>
public sealed class LandsModelController : ModelController<LandsModel>
{
    public Signal OnNewLandOpened { get; } = new();

    /// <summary>How many are open.</summary>
    public int LandsCount => Progress.Count;

    /// <summary>How many are won.</summary>
    public int CompletedCount => Progress.Count(land => land.Completed);

    /// <summary>How far the player is in each open land, in the order of the map.</summary>
    public List<LandProgress> Progress
    {
        get => Model.LandsData.Lands;
        set
        {
            Model.LandsData.Lands = value;
            MarkAsDirty();
        }
    }

    public void OpenNewLand()
    {
        Progress.Add(new LandProgress());
        MarkAsDirty();
        OnNewLandOpened.Raise();
    }
}
