/*
 * Moves the lands and the chest records from two old save files into the profile's models, each
 * file independently of the other.
 */
using static Game.MigrationExtensions;

namespace Game;

// The lands and their chests as old versions kept them.
public sealed partial class LandsManager : ISaveMigratable
{
    const string LandsFileName = "lands.dat", LandChestsFileName = "landChests.dat";

    public Task MigrateAsync(CancellationToken token)
    {
        if (GetFromFileAndDelete(LandsFileName, out LandsSaveData? oldLands)) Model.Progress = oldLands.Lands;
        if (GetFromFileAndDelete(LandChestsFileName, out List<LandChestSaveData>? oldChests))
        {
            // Emptied first, so that the old records replace the present ones: lookups take the
            // first match for a LocationId.
            Chests.GetLandChests().Clear();
            Chests.GetLandChests().AddRange(oldChests);
            Chests.MarkAsDirty();
        }
        return Task.CompletedTask;
    }
}
