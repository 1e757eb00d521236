namespace ActionKit;

/// <summary>Plays a sound, which goes on when its object is gone.</summary>
public sealed class SoundFeedback(AssetRef<AudioClip> address) : Feedback
{
    public AssetRef<AudioClip> Address = address;

    /// <summary>Both multiply the clip's own.</summary>
    public float Volume = 1, Pitch = 1;

    /// <summary>Heard from its place in the world instead of everywhere.</summary>
    public bool Positioned;

    public SoundFeedback() : this(default) { }

    protected internal override void Begin(FeedbackPlayer player) => Audio.Play(
        Address, new VoiceOptions { Volume = Volume, Pitch = Pitch, Position = Positioned ? player.Position : null });
}
