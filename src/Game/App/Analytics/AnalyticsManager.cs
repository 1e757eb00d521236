namespace Game;

/// <summary>Hears what the player opens.</summary>
public sealed class AnalyticsManager : Script
{
    public void TrackPopupOpen(string popupName) => Track("popup_open", popupName);
    public void TrackPopupClose(string popupName) => Track("popup_close", popupName);
    public void TrackScreenOpen(string screenName) => Track("screen_view", screenName);

    void Track(string name, string screen) => Log.Info($"{name} {screen}", this);
}
