namespace Engine;

/// <summary>Gives sections their samples, on other threads than the game's and the sound card's.</summary>
sealed class RenderQueue
{
    SynchronizationContext? game;

    /// <summary>On the game's thread: all that a play can begin with.</summary>
    public void Add(AudioClip clip)
    {
        game = SynchronizationContext.Current;
        for (int take = 0; take < clip.Takes.Count; take++) Add(clip.Takes[take], clip);
    }

    public void Add(Section section, AudioClip clip)
    {
        if (section.Claim()) Begin(section, clip);
    }

    // The layers are rendered side by side, and no thread of the pool waits for another: with every effect queued at once, all would.
    void Begin(Section section, AudioClip clip) =>
        Task.WhenAll(section.Layers.Select(layer => Task.Run(layer.RenderPacked))).ContinueWith(rendered =>
        {
            if (rendered.Exception?.InnerException is { } error) game?.Post(_ => Log.Exception(error, clip), null);
            else section.Samples = rendered.Result;
        }, TaskScheduler.Default);
}
