namespace Engine;

/// <summary>Makes heard what <see cref="Audio"/> decides. Called on the game's thread only; ids it no longer knows are ignored.</summary>
public interface IAudioDevice
{
    /// <summary>The clip may be played soon.</summary>
    void Prepare(AudioClip clip);

    /// <summary>Unless it loops it ends by itself, so that uneven frames never cut a sound short.</summary>
    void Start(long id, AudioClip clip, float pitch, bool loop, VoiceLevel level);

    void Change(long id, VoiceLevel level);

    void Stop(long id);

    /// <summary>While held, everything keeps its place in silence.</summary>
    void Hold(bool held);
}

/// <summary>How loud a voice is in each ear, and how many of its layers are asked for.</summary>
/// <param name="Least">See <see cref="AudioClip.LeastLevel"/>.</param>
public readonly record struct VoiceLevel(float Left, float Right, float Intensity, float Least = 0);
