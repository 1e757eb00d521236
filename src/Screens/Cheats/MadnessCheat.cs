/*
 * Two buttons write true or false to one flag on the LocationManager, looked up at each press, so
 * pressing the same one twice changes nothing more.
 */
using static Screens.CheatScreenPopup;

namespace Screens;

/// <summary>Switches <see cref="LocationManager.ConstantMadnessCheat"/>.</summary>
public static class MadnessCheat
{
    internal static SceneObject Build() =>
        Section("madness", Line(Command("madness", "on", MadnessOn), Command("madness", "off", MadnessOff)));

    static void MadnessOn() => ServiceLocator.GetManager<LocationManager>().ConstantMadnessCheat = true;
    static void MadnessOff() => ServiceLocator.GetManager<LocationManager>().ConstantMadnessCheat = false;
}
