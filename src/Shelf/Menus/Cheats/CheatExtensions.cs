/*
 * Derives a madness location with a record copy that replaces only the game mode initializer, so
 * the location passed in keeps its own mode.
 */
namespace Game;

public static class CheatExtensions
{
    extension(MadnessCheat)
    {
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
}
