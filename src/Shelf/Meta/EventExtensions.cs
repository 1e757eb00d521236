namespace Game;

public static class EventExtensions
{
    extension(AutoModeManager patrol)
    {
        public bool IsAnyTimerActive() => Clock.Utc < patrol.GetRewardsEndTimeUtc();
        public bool IsRobotRewardType(OfferedReward type) => ChestRewardManager.IsRobotRewardType(type);
    }

    extension(Prizes)
    {
        /// <summary>For prizes that wait for an animation. They are given when told, or when the owner goes, or the game quits.</summary>
        public static PendingGrant Owe(Script owner, IEnumerable<Prize?> prizes, string? reportedAs = null)
        {
            Prize?[] owed = [.. prizes];
            return new(owner, () => Prizes.Give(owed, reportedAs));
        }
    }

    extension(MissionManager missions)
    {
        /// <summary>For a player who meets the missions for the first time. They are open from the first start on.</summary>
        public void Unlock()
        {
            if (MissionManager.Model.IsMissionsUnlocked) return;
            MissionManager.Model.IsMissionsUnlocked = true;
            missions.ClearMissionProgress();
        }

        public void ClearMissionProgress()
        {
            MissionManager.Model.GetMissionsProgress().Clear();
            MissionManager.Model.MarkAsDirty();
        }
    }

    extension(SevenDaysManager week)
    {
        public SevenDaysConfig GetSevenDaysConfig() => week.Config;
        public int GetCurrentActiveDay() => week.LastUnlockedDay;
    }
}
