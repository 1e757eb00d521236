namespace Game;

/// <summary>Plays a location's track, whose upper layers come in as the waves go by, and the boss's own while one lives.</summary>
public sealed class LocationMusic : Script
{
    public AssetRef<AudioClip> Track, BossTrack;
    /// <summary>The share of the upper layers that each wave adds. They rest while the battle stands still.</summary>
    public float RisePerWave = 0.35f;
    /// <summary>Seconds without music after a boss: its death and the victory have the stage.</summary>
    public float Aftermath = 6;

    EnemySpawnContext? spawns;
    AssetRef<AudioClip> playing;
    Voice voice;
    float quietUntil;

    protected override void OnActivated()
    {
        spawns = Objects.First<EnemySpawnContext>();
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

        float intensity = spawns.HasBoss ? 1 : RisePerWave * (spawns.CurrentStageIndex + 1);
        voice.Intensity = Clock.Scale == 0 ? 0 : intensity;
    }

    void ChangeTo(AssetRef<AudioClip> track)
    {
        if (track == playing) return;

        voice.Stop();
        (playing, voice) = (track, Audio.Play(track, new VoiceOptions { Loop = true, Intensity = 0 }));
    }
}
