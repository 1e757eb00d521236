namespace Corvalt;

/// <summary>
/// Keeps the speakers playing. To open or close them can take for ever, as while a sound server hangs, so a thread of its own does that,
/// and the game waits for it no longer than a moment.
/// </summary>
sealed class SoundCard : IDisposable
{
    /// <summary>How long the start and the end of the game wait.</summary>
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(1);

    /// <summary>Between two looks at the speakers.</summary>
    static readonly TimeSpan Pause = TimeSpan.FromSeconds(0.5);

    /// <summary>Between two attempts to open lost ones.</summary>
    static readonly TimeSpan Retry = TimeSpan.FromSeconds(2);

    /// <summary>Found still so many times in a row, they are taken for lost: another headset may need a second or two.</summary>
    const int StillLooks = 6;

    readonly Mixer mixer = new();
    readonly ManualResetEventSlim isTried = new(), isClosing = new();
    readonly Thread keeper;
    bool isMissing;

    public SoundCard()
    {
        AlsaChatter.Silence();
        PulseReserve.Widen();
        keeper = new Thread(Keep) { IsBackground = true, Name = "speakers" };
        keeper.Start();
        if (!isTried.Wait(Patience)) Log.Warning("The sound card does not answer: the game goes on silently until it does.");
        else if (isMissing) Log.Info("No sound card: the game goes on silently.");
    }

    /// <summary>For <see cref="EngineOptions.Audio"/>; none on a machine that cannot play sound.</summary>
    public IAudioDevice? Device => isMissing ? null : mixer;

    public void Dispose()
    {
        isClosing.Set();
        if (!keeper.Join(Patience)) Log.Warning("The sound card does not answer, and is left to itself.");
    }

    void Keep()
    {
        bool hasServer = PulseServer.IsThere;
        isMissing = !Speakers.Open(mixer);
        isTried.Set();
        while (!isMissing && HaveStopped())
        {
            Log.Warning("The speakers play no more, and are opened anew.");
            Speakers.Close();

            // Without its server the card itself could be had, and the server would find it taken.
            while ((hasServer && !PulseServer.IsThere) || !Speakers.Open(mixer))
                if (isClosing.Wait(Retry)) return;
            Log.Info("The speakers play again.");
        }
        if (!isMissing) Speakers.Close();
    }

    /// <summary>Waits for that. False once the game closes.</summary>
    bool HaveStopped()
    {
        for (int still = 0; still < StillLooks; still = Speakers.HavePlayed() ? 0 : still + 1)
            if (isClosing.Wait(Pause)) return false;
        return true;
    }
}
