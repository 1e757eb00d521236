namespace Game;

public static class ChestExtensions
{
    extension(SingleCardsPopup popup)
    {
        public void InitializeCard(RewardType rewardType, int rewardAmount, RobotNameType robotNameType) =>
            popup.Present(SingleCardsPopup.Drawn(rewardType, rewardAmount, robotNameType));

        public void InitializeFromMegaChest(RewardType rewardType, int rewardAmount, RobotNameType robotNameType) =>
            popup.InitializeCard(rewardType, rewardAmount, robotNameType);

        public void InitializeVisualReward(
            RewardType rewardType, int rewardAmount, string? itemId, RobotNameType robotNameType, Sprite? icon) =>
            popup.Present(SingleCardsPopup.Known(rewardType, rewardAmount, itemId, robotNameType, icon));
    }

    extension(UIIncreseCardsForRobot stage)
    {
        public RobotNameType GetStoredRobotType() => stage.StoredRobotType;
        public void ActivateRareRobot() => stage.ActivateBand(0);
        public void ActivateEpicRobot() => stage.ActivateBand(1);
        public void ActivateLegendaryRobot() => stage.ActivateBand(2);
    }
}
