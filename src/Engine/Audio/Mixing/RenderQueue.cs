namespace Engine;

/// <summary>Gives sections their samples, on other threads than the game's and the sound card's.</summary>
sealed class RenderQueue
{
    SynchronizationContext? game;

    /// <summary>On the game's thread: all that a play can begin with.</summary>
    public void Add(AudioClip clip)
    {
        game = SynchronizationContext.Current;
        for (int take = 0; take < clip.Takes.Count; take++)
            if (clip.Takes[take].Claim()) Deliver(SideBySide(clip.Takes[take]), clip.Takes[take], clip);
    }

    /// <summary>A later section of a song. It has seconds to spare, so it takes only one core from the game.</summary>
    public void Add(Section section, AudioClip clip)
    {
        if (section.Claim()) Deliver(InTurn(section), section, clip);
    }

    // No thread of the pool waits for another: with every effect queued at once, all would.
    static Task<short[][]> SideBySide(Section section) => Task.WhenAll(section.Layers.Select(layer => Task.Run(layer.RenderPacked)));

    static Task<short[][]> InTurn(Section section) => Task.Run(() => section.Layers.Select(layer => layer.RenderPacked()).ToArray());

    void Deliver(Task<short[][]> rendering, Section section, AudioClip clip) => rendering.ContinueWith(rendered =>
    {
        if (rendered.Exception?.InnerException is { } error) game?.Post(_ => Log.Exception(error, clip), null);
        else section.Samples = rendered.Result;
    }, TaskScheduler.Default);
}
