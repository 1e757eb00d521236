/*
 * Short forms over the profile view and the settings popup; both vibration calls go through the
 * one setter, SetVibration.
 */
namespace Game;

public static class SettingsExtensions
{
    extension(ProfileView profile)
    {
        public string GetProfileName() => profile.NameField.Text;
    }

    extension(SettingsPopup settings)
    {
        public void VibrationOn() => settings.SetVibration(true);
        public void VibrationOff() => settings.SetVibration(false);
    }
}
