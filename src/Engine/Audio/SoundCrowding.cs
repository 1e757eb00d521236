namespace Engine;

/// <summary>Keeps a crowd from turning into noise: the more of its sounds came lately, the fewer and softer are the next.</summary>
sealed class SoundCrowding
{
    /// <summary>Seconds after which a play counts only a third.</summary>
    const float Memory = 0.6f;

    /// <summary>The number of recent plays up to which sounds are heard as they were authored.</summary>
    const float Calm = 3;

    /// <summary>The volume falls by this power of the crowding: slowly, so that a massacre is still louder than one death.</summary>
    const float Softening = 0.4f;

    readonly Dictionary<AudioClip, float> lastPlays = [];
    float recentPlays;

    /// <summary>1 while all is calm.</summary>
    float Crowding => MathF.Max(1, recentPlays / Calm);

    public void Step(float dt) => recentPlays *= MathF.Exp(-dt / Memory);

    /// <summary>The volume for one more play of the clip; 0 leaves it out.</summary>
    public float Admit(AudioClip clip)
    {
        float crowding = Crowding;
        if (lastPlays.TryGetValue(clip, out float last) && Clock.RealNow - last < clip.LeastPause * crowding) return 0;

        lastPlays[clip] = Clock.RealNow;
        recentPlays++;
        return MathF.Pow(crowding, -Softening);
    }
}
