namespace Corvalt;

/// <summary>
/// The engine sees only what is held in each frame, but a tap can be over before the frame is.
/// So each press waits here until a frame has shown it, after a frame that showed the key up.
/// </summary>
sealed class Presses
{
    readonly Queue<(Key Key, Vector2? Pointer)> waiting = [];
    InputSnapshot shown;

    /// <summary>Where the button that is shown as down was pressed, if it was let go again before it could be shown.</summary>
    Vector2? tapped;

    /// <param name="pointer">Where a mouse button went down; it may have moved on since.</param>
    public void Add(Key key, Vector2? pointer = null) => waiting.Enqueue((key, pointer));

    public void Clear() => waiting.Clear();

    /// <summary>What the engine is to see, given what is held now.</summary>
    public InputSnapshot Show(InputSnapshot held)
    {
        var snapshot = held;
        foreach (var (key, _) in waiting) snapshot[key] = false;

        if (tapped is { } place)
        {
            // Let go where it was pressed, or a quick click would become a drag.
            snapshot.Pointer = place;
            tapped = null;
            return shown = snapshot;
        }

        while (tapped is null && waiting.TryPeek(out var press) && !shown[press.Key] && !snapshot[press.Key])
        {
            waiting.Dequeue();
            snapshot[press.Key] = true;
            snapshot.Pointer = press.Pointer ?? snapshot.Pointer;
            if (!held[press.Key] || IsWaiting(press.Key)) tapped = press.Pointer;
        }
        return shown = snapshot;
    }

    bool IsWaiting(Key key)
    {
        foreach (var press in waiting)
            if (press.Key == key) return true;
        return false;
    }
}
