namespace Game;

/// <summary>Remembers where the player came from, so that the way back leads there. Its fields are not saved.</summary>
public sealed class DebugManager : Script
{
    public bool IsSquadPopup, IsMissionPopup, IsSeasonPassPopup, IsMonthRewardPopup, IsOfferFromShopPopup, IsOfferFromVehicle;
    public bool IsSelectScreen, IsCardsReward, IsChestCheinPopup, IsNoPopup, IsRobotInTrophyRecieved;

    /// <summary>A notice that closes brings back the light of the shop beneath it.</summary>
    public bool IsIncreceLightFromShop;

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
