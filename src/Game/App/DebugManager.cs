namespace Game;

/// <summary>Remembers where the player came from, so that the way back leads there. Its fields are not saved.</summary>
public sealed class DebugManager : Script
{
    public bool IsSquadPopup, IsMissionPopup, IsSeasonPassPopup, IsMonthRewardPopup, IsOfferFromShopPopup, IsOfferFromVehicle;
    public bool IsSelectScreen, IsCardsReward, IsChestCheinPopup, IsNoPopup, IsRobotInTrophyRecieved;

    /// <summary>A notice that closes brings back the light of the shop beneath it.</summary>
    public bool IsIncreceLightFromShop;

    // Nothing in the game depends on those that follow.
    public bool IsSpecialOfferPopup, OpenOnChestSection;
    public string LevelCount = "", CupCount = "", WinsCount = "", SeriesOfWins = "", DemageCount = "", DoublerCount = "", XpOfLevelUp = "";
    public int XpToatalCount, TrophyCount, XpCount, ProgressUpdate, TimerValueCount = 24;
    public float CurrentValue, TotalValue;

    public static int ProgessBarIndex
    {
        get => CustomPlayerPrefs.GetInt(GamePrefs.PROGRESSBAR_INDEX);
        set => CustomPlayerPrefs.SetInt(GamePrefs.PROGRESSBAR_INDEX, value);
    }

    public static int ProgressRecived
    {
        get => CustomPlayerPrefs.GetInt(GamePrefs.REWARD_RECIVED);
        set => CustomPlayerPrefs.SetInt(GamePrefs.REWARD_RECIVED, value);
    }
}
