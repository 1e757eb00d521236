using static Game.MigrationExtensions;

namespace Game;

// The lands and their chests as old versions kept them.
public sealed partial class LandsManager : ISaveMigratable
{
    const string LandsFileName = "lands.dat", LandChestsFileName = "landChests.dat";

    public Task MigrateAsync(CancellationToken token)
    {
        if (GetFromFileAndDelete(LandsFileName, out LandsSaveData? oldLands))
        {
            var lands = PlayerProfile.GetModelController<LandsModelController>();
            lands.GetLandsData().Lands = oldLands.Lands;
            lands.MarkAsDirty();
        }
        if (GetFromFileAndDelete(LandChestsFileName, out List<LandChestSaveData>? oldChests))
        {
            var chests = PlayerProfile.GetModelController<LandChestsModelController>();
            chests.GetLandChests().Clear();
            chests.GetLandChests().AddRange(oldChests);
            chests.MarkAsDirty();
        }
        return Task.CompletedTask;
    }
}
