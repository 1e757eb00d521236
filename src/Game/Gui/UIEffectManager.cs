using ActionKit;

namespace Game;

/// <summary>The answer to a press: a sound and a short vibration. A button gives it by itself; this is for what has none.</summary>
public static class UIEffectManager
{
    // The effects are muted under the pause, whose buttons click too.
    static readonly ClipOptions Click = ClipOptions.Default with { Track = SoundTrack.Interface };

    public static void PlayClickDefaultButtonEffects() =>
        PlayClipASync(ServiceLocator.GetManager<SoundStorageManager>().DefaultButtonClick, Click, HapticPreset.Selection).Forget();

    public static async Task PlayClipASync(AssetRef<AudioClip> clip, ClipOptions options, HapticPreset haptic) =>
        PlayClickButtonEffects(await AssetLoaderService.GetAudioClipAssetAsync(clip), options, haptic);

    public static void PlayClickButtonEffects(AudioClip clip, ClipOptions options, HapticPreset haptic)
    {
        SoundManager.Instance?.Play(clip, options);
        Haptics.Play(haptic);
    }
}
