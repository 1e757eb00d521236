/*
 * Keeps a shared level of 17, runs the transfer and then the validation, and expects 17 for a
 * robot and no transfer pending, after one battle as after five.
 */
using static Game.RobotNameType;

namespace Shelf.Tests;

public class OldRobotLevelsTests : GameTest
{
    [Theory]
    [InlineData(1)]
    [InlineData(5)]
    public void Levels_of_the_old_scale_are_moved_once_and_give_way_to_the_shared_one(int battles)
    {
        var vehicles = Manager<VehicleManager>();
        VehicleManager.Robots.KeepLevel(17);
        PlayerProgress.Totals.BattleCount = battles;
        vehicles.TransferRobotLevels();
        vehicles.ValidateRobotLevels();
        Assert.False(OldRobotLevels.NeedToTransferLevel);
        Assert.Equal(17, vehicles.GetRobotCurrentLevel(Rocky));
    }
}
