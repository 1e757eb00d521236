namespace Game;

/// <summary>Gives a pack of coins or gems at once, and then shows it.</summary>
static class PackGrant
{
    public static void Give(RewardType currency, int amount, string source)
    {
        Prizes.Give(Prizes.Of(currency, amount), source, AccrualType.Bought);
        PlayerProfile.SaveSoon();
        GUIManager.ShowPopupOnce<AutoModeCollectRewardPopup>(PopupType.AutoModeRewardPopup, popup => popup.Initialize(
            [new() { rewardType = currency, count = amount }], null, AutoModeCollectRewardPopup.DefaultTitle, isBiomReward: false));
    }
}
