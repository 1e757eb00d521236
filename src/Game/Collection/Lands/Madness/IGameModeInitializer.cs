namespace Game;

/// <summary>Says whether a location can be played in madness, and how.</summary>
public interface IGameModeInitializer;

/// <summary>The location knows no madness.</summary>
public sealed class EmptyGameModeInitializer : IGameModeInitializer;

/// <summary>The modifiers that a location offers in madness.</summary>
public sealed class MadnessGameModeInitializer : IGameModeInitializer
{
    public List<MadnessModifier> AvailableMadness = [];
    public MadnessWaveMode WaveMode = MadnessWaveMode.Instantaneous;
}
