namespace Game;

/// <summary>Plays a location's track, and brings in its upper layers as the waves go by.</summary>
public sealed class LocationMusic : Script
{
    public AssetRef<AudioClip> Track;
    /// <summary>The share of the upper layers that each wave adds. A boss gets them all.</summary>
    public float RisePerWave = 0.35f;

    EnemySpawnContext? spawns;
    Voice voice;

    protected override void OnActivated()
    {
        spawns = Objects.First<EnemySpawnContext>();
        voice = Audio.Play(Track, new VoiceOptions { Loop = true, Intensity = 0 });
    }

    protected override void OnDeactivated() => voice.Stop();

    protected override void OnFrame(float dt)
    {
        if (spawns is not null) voice.Intensity = spawns.HasBoss ? 1 : RisePerWave * (spawns.CurrentStageIndex + 1);
    }
}
