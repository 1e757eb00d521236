namespace Game;

/// <summary>Remembers where the player came from, so that the way back leads there. Nothing of it is saved.</summary>
public sealed class DebugManager : Script
{
    public bool IsSquadPopup, IsMissionPopup, IsSeasonPassPopup, IsMonthRewardPopup, IsOfferFromShopPopup, IsOfferFromVehicle;
    public bool IsSelectScreen, IsCardsReward, IsChestCheinPopup, IsNoPopup, IsRobotInTrophyRecieved;

    /// <summary>A notice that closes brings back the light of the shop beneath it.</summary>
    public bool IsIncreceLightFromShop;
}
