using static Game.RobotNameType;
using static Game.ServiceLocator;

namespace Screens;

/// <summary>The chest screen as it draws a robot's cards itself, by the odds of a chest.</summary>
public static class ChestDraws
{
    /// <summary>Draws of rarities that the player has no robot of, after which the first robot gets the fallback cards.</summary>
    const int MostAttempts = 100;

    const int FallbackCards = 10;

    /// <summary>
    /// The rare, the epic and the legendary robots that a chest can draw. The first that the player has is taken.
    /// </summary>
    static readonly RobotNameType[][] Bands = [[Miner, Jackie], [Spectre, Dred], [Spider, Alfa]];

    extension(ChestRewardManager chests)
    {
        public IReadOnlyList<RewardStructForRobots> RewardStructs => chests.Config.RewardStructForRobots;
    }

    extension(ChestStage)
    {
        /// <summary>Enters the screen. It draws when it opens.</summary>
        public static Task Draw(ChestType chest)
        {
            GetManager<ChestStage>().Drawing = display => display.InitializeFromChest(chest);
            return ChestStage.Enter(null);
        }
    }

    extension(RobotOnStage display)
    {
        public RobotNameType GetStoredRobotType() => display.StoredRobotType;
        public void ActivateRareRobot() => display.ActivateBand(0);
        public void ActivateEpicRobot() => display.ActivateBand(1);
        public void ActivateLegendaryRobot() => display.ActivateBand(2);

        /// <summary>A single card of Alfa is no more than that here.</summary>
        public void InitializeFromChest(ChestType chest)
        {
            var (robot, cards) = Roll(chest);
            display.StoredRobotType = None;
            display.Show(robot, cards);
        }

        void ActivateBand(int band) => display.Show(OwnedOf(band), display.GetCardsTargetValueIncrease());
    }

    static (RobotNameType Robot, int Cards) Roll(ChestType chest)
    {
        var (_, percent, counts) = GetManager<ChestRewardManager>().RewardStructs.AtBounds((int)chest);
        for (int attempt = 0; attempt < MostAttempts; attempt++)
        {
            float roll = Rand.Range(0f, 100f);
            int band = roll < percent[0] ? 0 : roll < percent[0] + percent[1] ? 1 : 2;
            if (OwnedOf(band) is not None and var robot) return (robot, counts[band]);
        }
        CustomDebug.Log($"RobotOnStage: no robot of a drawn rarity is unlocked; the cards go to {Rocky}");
        return (Rocky, FallbackCards);
    }

    static RobotNameType OwnedOf(int band) => Bands[band].FirstOrDefault(GetManager<VehicleManager>().IsRobotUnlocked, None);
}
