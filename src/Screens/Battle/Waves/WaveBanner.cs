/*
 * Plays the two wave messages through one alert view; each task ends only when the view's own Show
 * task ends.
 */
namespace Screens;

/// <summary>What the banner says between two waves.</summary>
sealed class WaveBanner(AlertView banner) : IWaveBanner
{
    public ExistingPopup Popup => banner.ExistingPopup;

    public async Task ShowCleared() => await banner.Show(Texts.Translate("wave_cleared"), "sounds/reward");
    public async Task ShowNumber(int wave) => await banner.Show(Texts.Format("wave_number", wave), "sounds/wave-start");
}
