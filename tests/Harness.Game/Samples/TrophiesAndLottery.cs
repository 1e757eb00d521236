using Game;

namespace Harness;

/// <summary>Prepares the trophy road and the lottery for their samples, without a popup that announces it.</summary>
static class TrophiesAndLottery
{
    /// <param name="taken">How many of the first steps are collected.</param>
    public static void Travel(int trophies, int taken)
    {
        var road = PlayerProfile.GetModelController<PathToFameModelController>();
        road.SetTrophies(trophies);
        for (int step = 0; step < taken; step++) road.CollectPathToFameElement(step);
    }

    public static void Win(params int[] slots)
    {
        var lottery = ServiceLocator.GetManager<LotteryManager>();
        foreach (int slot in slots)
        {
            lottery.CollectSlot(slot);
            lottery.IncrementDraw();
        }
    }
}
