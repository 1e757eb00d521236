/*
 * Both methods write one flag on the LocationManager found at the call and keep no state here.
 */
namespace Game;

/// <summary>Switches <see cref="LocationManager.ConstantMadnessCheat"/>.</summary>
public static class MadnessCheat
{
    public static void MadnessOn() => ServiceLocator.GetManager<LocationManager>().ConstantMadnessCheat = true;
    public static void MadnessOff() => ServiceLocator.GetManager<LocationManager>().ConstantMadnessCheat = false;
}
