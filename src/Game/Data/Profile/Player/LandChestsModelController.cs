namespace Game;

/// <summary>The timed chests of the lands.</summary>
public sealed class LandChestsModel : Model
{
    public List<LandChestSaveData> LandChests = [];
}

/// <summary>When the chest of one land was last opened.</summary>
public sealed class LandChestSaveData
{
    public string LocationId = "";
    public DateTime LastOpenTime;
}

/// <summary>Hands out the lands' chests and tells when one is opened.</summary>
public sealed class LandChestsModelController : ModelController<LandChestsModel>
{
    public Signal<string> OnLandChestOpened { get; } = new();

    public List<LandChestSaveData> GetLandChests() => Model.LandChests;

    public void TriggerLandChestOpened(string landId) => OnLandChestOpened.Raise(landId);
}
