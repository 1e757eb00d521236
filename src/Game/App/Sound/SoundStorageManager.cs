namespace Game;

/// <summary>Names the sounds that the whole interface shares.</summary>
public sealed class SoundStorageManager : Script
{
    public AssetRef<AudioClip> DefaultButtonClick;
}
