namespace Game;

/// <summary>Remembers where the player came from, so that the way back leads there. Its fields are not saved.</summary>
public sealed class DebugManager : Script
{
    public bool IsTrophyPopup, IsMissionPopup, IsSeasonPassPopup, IsMonthRewardPopup, IsOfferFromShopPopup, IsOfferFromVehicle;
    public bool IsSelectScreen, IsCardsReward, IsChestForAdsPopup, IsNoPopup, IsRobotInTrophyReceived;

    /// <summary>A notice that closes brings back the light of the shop beneath it.</summary>
    public bool IsIncreaseLightFromShop;

    public static DebugManager Current
    {
        get
        {
            if (ServiceLocator.TryGetManager(out DebugManager? held)) return held;
            var made = Objects.New(nameof(DebugManager)).Add(new DebugManager());
            made.Object.SurviveLoads();
            ServiceLocator.Register(made, overwrite: true);
            return made;
        }
    }

    public static int ProgressBarIndex
    {
        get => CustomPlayerPrefs.GetInt(GamePrefs.PROGRESSBAR_INDEX);
        set => CustomPlayerPrefs.SetInt(GamePrefs.PROGRESSBAR_INDEX, value);
    }

    public static int ProgressReceived
    {
        get => CustomPlayerPrefs.GetInt(GamePrefs.REWARD_RECEIVED);
        set => CustomPlayerPrefs.SetInt(GamePrefs.REWARD_RECEIVED, value);
    }
}
