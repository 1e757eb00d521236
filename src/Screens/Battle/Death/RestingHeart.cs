namespace Screens;

/// <summary>The heart of a fallen robot that can still come back. All else is silent then, so it says that the game waits.</summary>
sealed class RestingHeart : Script
{
    /// <summary>Seconds from beat to beat.</summary>
    public const int Pause = 2;

    const float Volume = 0.4f;

    float nextBeat;

    public static void Beat() => Audio.Play("sounds/heartbeat", new VoiceOptions { Volume = Volume });

    // The page opens with a beat of its own.
    protected override void OnActivated() => nextBeat = Clock.RealNow + Pause;

    protected override void OnFrame(float dt)
    {
        if (Clock.RealNow < nextBeat) return;

        nextBeat = Clock.RealNow + Pause;
        Beat();
    }
}
