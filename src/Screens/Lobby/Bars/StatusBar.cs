namespace Screens;

/// <summary>The ways from the counters to more of what they count.</summary>
public sealed class StatusBar : Component
{
    public void MoreCoinsButtonClicked() => Navigation.Open(PopupType.CoinsPopup);
    public void MoreGemsButtonClicked() => Navigation.Open(PopupType.GemsPopup);
    public void MoreEnergyButtonClicked() => Navigation.Open(PopupType.EnergyPopup);
    public void OnSettingsButtonPressed() => Navigation.Open(PopupType.SettingsPopup);
}
