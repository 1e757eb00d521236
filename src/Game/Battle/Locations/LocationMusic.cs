namespace Game;

/// <summary>Plays a location's track, whose upper layers come in with the waves and the crowd, and the boss's own while one lives.</summary>
public sealed class LocationMusic : Script
{
    public AssetRef<AudioClip> Track, BossTrack;
    /// <summary>The share of the upper layers that is heard on an empty field in the first wave, and what each further wave adds.</summary>
    public float FirstWave = 0.4f, RisePerWave = 0.1f;
    /// <summary>So many living enemies bring in all layers, whatever the wave. The upper ones rest while the battle stands still.</summary>
    public int FullCrowd = 70;
    /// <summary>Seconds without music after a boss: its death and the victory have the stage.</summary>
    public float Aftermath = 6;

    EnemySpawnContext? spawns;
    AssetRef<AudioClip> playing;
    Voice voice;
    float quietUntil;

    protected override void OnActivated()
    {
        spawns = Objects.First<EnemySpawnContext>();
        if (ServiceLocator.TryGetManager(out GarageManager? garage)) garage.Theme.Stop();
        ChangeTo(Track);
        Audio.Prepare(BossTrack);
    }

    protected override void OnDeactivated() => ChangeTo(default);

    protected override void OnFrame(float dt)
    {
        if (spawns is null) return;

        if (spawns.HasBoss)
        {
            quietUntil = Clock.Now + Aftermath;
            ChangeTo(BossTrack);
        }
        else
        {
            ChangeTo(Clock.Now < quietUntil ? default : Track);
        }

        float ofWave = FirstWave + RisePerWave * spawns.CurrentStageIndex;
        float intensity = spawns.HasBoss ? 1 : Maths.Lerp(ofWave, 1, Maths.Clamp01((float)spawns.EntityCounter.Count / FullCrowd));
        voice.Intensity = Clock.Scale == 0 ? 0 : intensity;
    }

    void ChangeTo(AssetRef<AudioClip> track)
    {
        if (track == playing) return;

        voice.Stop();
        (playing, voice) = (track, Audio.Play(track, new VoiceOptions { Loop = true, Intensity = 0 }));
    }
}
