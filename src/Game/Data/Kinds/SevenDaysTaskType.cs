namespace Game;

/// <summary>What a task of the seven-day event counts. Profiles store the numbers.</summary>
public enum SevenDaysTaskType
{
    None = 0, KillEnemies = 1, OpenChests = 5, WatchAds = 6, EnterGame = 7, CompleteLand = 8, SpendCoins = 9, EquipEquipment = 10,
    DefeatBoss = 11, UpgradeRobot = 12, OpenSilverChest = 13, SpendGems = 14, OpenAnyChest = 15, CompleteEscortMission = 16,
    AlfaCards = 17,
}
