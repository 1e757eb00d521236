/*
 * Maps each track to an audio bus and keeps no sound state itself. Play hands the clip and its
 * converted options to Audio; volume, mute and IsPlaying concern the whole bus, not one clip.
 */
namespace ActionKit;

/// <summary>Plays clips on three tracks. A track's volume and its mute are independent of each other.</summary>
public sealed class SoundManager : KitSingleton<SoundManager>
{
    public Voice Play(AudioClip? clip, ClipOptions? options = null) => Audio.Play(clip, ForVoice(options ?? ClipOptions.Default));

    public Voice Play(AssetRef<AudioClip> clip, ClipOptions? options = null) => Audio.Play(clip, ForVoice(options ?? ClipOptions.Default));

    public bool IsPlaying(SoundTrack track) => BusOf(track).IsPlaying;

    /// <summary>0 to 1.</summary>
    public void SetVolume(SoundTrack track, float volume) => BusOf(track).Volume = volume;

    public void Mute(SoundTrack track) => BusOf(track).Muted = true;

    public void Unmute(SoundTrack track) => BusOf(track).Muted = false;

    /// <summary>
    /// Effects, like any value outside the enum, falls to the last arm.
    /// </summary>
    static AudioBus BusOf(SoundTrack track) => track switch
    {
        SoundTrack.Music => AudioBus.Music,
        SoundTrack.Interface => AudioBus.Interface,
        _ => AudioBus.Effects,
    };

    static VoiceOptions ForVoice(ClipOptions options) => new()
    {
        Bus = BusOf(options.Track),
        Loop = options.Loop,
        KeepAcrossScenes = options.KeepAcrossScenes,
    };
}

/// <summary>
/// Effects has to stay first: ClipOptions.Default is a zeroed struct, so its track is whichever
/// member has value 0.
/// </summary>
public enum SoundTrack { Effects, Music, Interface }
