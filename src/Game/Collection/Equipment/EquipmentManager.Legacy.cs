/*
 * Carries an inventory from either of two saved files into the current model. The file with one
 * inventory per robot goes first, and the shared one is read only if that yields nothing.
 */
using static Game.MigrationExtensions;

namespace Game;

// The inventory of old versions.
public sealed partial class EquipmentManager : ISaveMigratable
{
    const string EquipmentFileName1_2_0 = "rsEqs.dat", EquipmentFileName = "eq.dat";

    public Task MigrateAsync(CancellationToken token)
    {
        if (GetFromFileAndDelete(EquipmentFileName1_2_0, out List<EquipmentSaveData>? robots))
        {
            // Worn entries are left behind because their indices counted within one robot's items:
            // after a robot with two weapons of a slot, the next robot's index 0 would become 2.
            ReplaceInventory(new() { AllEquipmentItems = [.. robots.SelectMany(robot => robot.EquipmentData.AllEquipmentItems)] });

            // Left in place, it would replace the inventory at the next start.
            SetAside(EquipmentFileName, ".superseded");
        }
        else if (GetFromFileAndDelete(EquipmentFileName, out EquipmentData? shared)) ReplaceInventory(shared);
        return Task.CompletedTask;
    }

    static void ReplaceInventory(EquipmentData old)
    {
        var equipment = Model;
        equipment.GetData().EquipedItems = old.EquipedItems;
        equipment.GetData().AllEquipmentItems = old.AllEquipmentItems;
        equipment.MarkAsDirty();
    }
}
