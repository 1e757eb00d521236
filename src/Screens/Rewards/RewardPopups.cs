namespace Screens;

/// <summary>Energy, new levels and collected rewards.</summary>
static class RewardPopups
{
    public static PopupList All => new()
    {
        [PopupType.EnergyPopup] = EnergyDialog.Build,
        [PopupType.ProfileIncreasePopup] = RewardDialogs.LevelUp,
        [PopupType.AutoModeRewardPopup] = RewardDialogs.Collected,
    };
}
