namespace Screens;

/// <summary>Switches <see cref="LocationManager.ConstantMadnessCheat"/>.</summary>
public static class MadnessCheat
{
    public static void MadnessOn() => ServiceLocator.GetManager<LocationManager>().ConstantMadnessCheat = true;
    public static void MadnessOff() => ServiceLocator.GetManager<LocationManager>().ConstantMadnessCheat = false;

    /// <summary>A copy of the location that offers every modifier.</summary>
    public static Location ConvertLocation(Location location) => location with
    {
        GameModeInitializer = new MadnessGameModeInitializer
        {
            AvailableMadness = [.. Enum.GetValues<MadnessModifier>()],
            WaveMode = MadnessWaveMode.Singular,
        },
    };
}
