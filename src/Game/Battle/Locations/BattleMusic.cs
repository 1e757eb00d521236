namespace Game;

/// <summary>Plays a battle's track, and the boss's own while one lives.</summary>
public abstract class BattleMusic : Script
{
    /// <summary>Seconds without music after a boss: its death and the victory have the stage.</summary>
    const float Aftermath = 6;

    public AssetRef<AudioClip> Track, BossTrack;

    AssetRef<AudioClip> playing;
    Voice voice;
    float quietUntil;

    protected abstract bool HasBoss { get; }

    /// <summary>The share of the track's upper layers that is heard. They rest while the battle stands still.</summary>
    protected abstract float Intensity { get; }

    protected override void OnActivated()
    {
        if (ServiceLocator.TryGetManager(out GarageManager? garage)) garage.Theme.Stop();
        ChangeTo(Track);
        Audio.Prepare(BossTrack);
    }

    protected override void OnDeactivated() => ChangeTo(default);

    protected override void OnFrame(float dt)
    {
        if (HasBoss)
        {
            quietUntil = Clock.Now + Aftermath;
            ChangeTo(BossTrack);
        }
        else
        {
            ChangeTo(Clock.Now < quietUntil ? default : Track);
        }
        voice.Intensity = Clock.Scale == 0 ? 0 : HasBoss ? 1 : Intensity;
    }

    void ChangeTo(AssetRef<AudioClip> track)
    {
        if (track == playing) return;

        voice.Stop();
        playing = track;
        voice = Audio.Play(track, new VoiceOptions { Loop = true, Intensity = 0 });
    }
}
