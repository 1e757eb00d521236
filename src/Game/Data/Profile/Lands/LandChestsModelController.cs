namespace Game;

/// <summary>Hands out the lands' chests and tells when one is opened.</summary>
public sealed class LandChestsModelController : ModelController<LandChestsModel>
{
    public event Action<string>? OnLandChestOpened;

    public List<LandChestSaveData> GetLandChests() => Model.LandChests;

    public void TriggerLandChestOpened(string landId) => OnLandChestOpened?.Invoke(landId);
}
