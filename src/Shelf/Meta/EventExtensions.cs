namespace Game;

public static class EventExtensions
{
    extension(AutoModeManager patrol)
    {
        public bool IsAnyTimerActive() => Clock.Utc < patrol.GetRewardsEndTimeUtc();
    }

    extension(IslandPassManager pass)
    {
        public Dictionary<TypeReward, AssetRef<Sprite>> GetRewardSprites(PassType passType) =>
            pass.RewardSprites[(int)passType].RewardSprites;
    }

    extension(SevenDaysManager week)
    {
        public SevenDaysConfig GetSevenDaysConfig() => week.Config;
        public int GetCurrentActiveDay() => week.LastUnlockedDay;
    }
}
