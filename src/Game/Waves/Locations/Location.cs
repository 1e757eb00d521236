namespace Game;

/// <summary>One place that can be fought in.</summary>
[Shared]
public sealed record Location
{
    /// <summary>What lands, saves and results know it by.</summary>
    public required string Id;

    public GameModeType GameModeType;

    /// <summary>Its ground, props and spawn geometry.</summary>
    public AssetRef<Template> LocationAssetReference;

    public TimelineConfig? Timeline;
    public IGameModeInitializer GameModeInitializer = new EmptyGameModeInitializer();

    /// <summary>None without madness.</summary>
    public List<MadnessModifier>? AvailableMadness => (GameModeInitializer as MadnessGameModeInitializer)?.AvailableMadness;

    public MadnessWaveMode WaveMode => (GameModeInitializer as MadnessGameModeInitializer)?.WaveMode ?? MadnessWaveMode.Cumulative;
}
