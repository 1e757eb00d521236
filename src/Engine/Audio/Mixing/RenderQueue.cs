using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>Gives clips their samples, once each, on other threads than the game's.</summary>
sealed class RenderQueue
{
    // Weak, so that music which was released takes its samples with it.
    readonly ConditionalWeakTable<AudioClip, object?> asked = [];

    public void Add(AudioClip clip)
    {
        if (clip.Samples is null && asked.TryAdd(clip, null)) Begin(clip, SynchronizationContext.Current);
    }

    // The layers are rendered side by side, and no thread of the pool waits for another: with every effect queued at once, all would.
    static void Begin(AudioClip clip, SynchronizationContext? game) =>
        Task.WhenAll(clip.Layers.Select(layer => Task.Run(() => Pack(layer.Render())))).ContinueWith(rendered =>
        {
            if (rendered.Exception?.InnerException is { } error) game?.Post(_ => Log.Exception(error, clip), null);
            else clip.Samples = rendered.Result;
        }, TaskScheduler.Default);

    static short[] Pack(float[] samples)
    {
        var packed = new short[samples.Length];
        for (int i = 0; i < samples.Length; i++) packed[i] = (short)(Math.Clamp(samples[i], -1, 1) * short.MaxValue);
        return packed;
    }
}
