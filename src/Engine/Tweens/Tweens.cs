namespace Engine;

/// <summary>Makes sequences and tweens of any value, and ends those of an object.</summary>
public static class Tweens
{
    internal static Movers<Tween> Running { get; } = new();

    public static Sequence Sequence() => new();

    /// <summary>Calls once when the time is up.</summary>
    public static Tween After(float seconds, Action action) => new WaitTween(seconds).OnComplete(action);

    /// <summary>Hands each number on the way to <paramref name="step"/>.</summary>
    public static Tween Number(float from, float to, float seconds, Action<float> step) => Of(null, () => from, step, to, seconds);

    /// <summary>Changes any property of the target, starting from what it reads when the tween's turn comes.</summary>
    public static Tween Of(ILive? target, Func<float> read, Action<float> write, float to, float seconds) =>
        new ValueTween<float>(seconds, read, write, (from, share) => float.Lerp(from, to, share)) { Target = target };

    public static Tween Of(ILive? target, Func<Vector2> read, Action<Vector2> write, Vector2 to, float seconds) =>
        new ValueTween<Vector2>(seconds, read, write, (from, share) => Vector2.Lerp(from, to, share)) { Target = target };

    public static Tween Of(ILive? target, Func<Vector3> read, Action<Vector3> write, Vector3 to, float seconds) =>
        new ValueTween<Vector3>(seconds, read, write, (from, share) => Vector3.Lerp(from, to, share)) { Target = target };

    public static Tween Of(ILive? target, Func<Colour> read, Action<Colour> write, Colour to, float seconds) =>
        new ValueTween<Colour>(seconds, read, write, (from, share) => Colour.Lerp(from, to, share)) { Target = target };

    /// <summary>
    /// Ends the tweens of a component, or of an object and all its components. A sequence that also moves other things
    /// loses only those tweens.
    /// </summary>
    public static void KillOf(ILive? target, bool complete = false)
    {
        if (target is not null) EndAll(thing => thing == target || ObjectOf(thing) == target, complete);
    }

    /// <summary>Kills the tweens of all objects of a scene; those of the loading screen and other survivors run on.</summary>
    public static void KillIn(Scene scene) => EndAll(thing => ObjectOf(thing)?.Scene == scene, complete: false);

    internal static void Step() => Running.Step();

    internal static void Reset()
    {
        foreach (var tween in Running.All) tween.Abandon();
        Running.Clear();
    }

    static SceneObject? ObjectOf(ILive thing) => thing as SceneObject ?? (thing as Component)?.Object;

    // What the callbacks start meanwhile is meant to run.
    static void EndAll(Predicate<ILive> matches, bool complete)
    {
        for (int i = 0, count = Running.All.Count; i < count; i++)
            if (Running.All[i] is { IsActive: true, Parent: null } tween) tween.EndIf(matches, complete);
    }
}
