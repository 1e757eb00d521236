namespace Engine;

/// <summary>Plays a clip round and round while it is active.</summary>
public sealed class LoopingSound : Component
{
    public AssetRef<AudioClip> Clip;

    Voice voice;

    protected override void OnActivated() => voice = Audio.Play(Clip, new() { Loop = true });

    protected override void OnDeactivated() => voice.Stop();
}
