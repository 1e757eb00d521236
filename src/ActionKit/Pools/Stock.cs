namespace ActionKit;

/// <summary>All objects made from one template, with the inactive ones in queues so that finding one is no search.</summary>
sealed class Stock
{
    readonly List<SceneObject> objects = [];

    // Each is ordered by the frame in which its objects joined it.
    readonly LinkedList<PooledObject> returned = [], unused = [], lent = [];

    public IReadOnlyList<SceneObject> Objects => objects;

    /// <summary>The pools that take from it.</summary>
    public int Users { get; set; }

    public (SceneObject Holder, object Source) SharedAs { get; set; }

    public void Add(PooledObject made)
    {
        (made.Stock, made.IsPoolMade) = (this, true);
        objects.Add(made.Object);
        unused.AddLast(made.Place);
    }

    public void TakeBack(PooledObject item) => Queue(returned, item);

    /// <summary>Not one that came back in this frame: whoever deactivated it may be about to activate it again.</summary>
    public SceneObject? TakeRested() =>
        Lend(returned, before: Clock.Frame) ?? Lend(unused, before: int.MaxValue) ?? Lend(lent, before: Clock.Frame);

    public SceneObject? TakeJustReturned() => Lend(returned, before: int.MaxValue);

    public void ForgetDestroyed() => objects.RemoveAll(static item => item.IsDestroyed || item.IsDying);

    public void Destroy(bool activeToo)
    {
        foreach (var item in objects)
            if (activeToo || !item.Active) Engine.Objects.Destroy(item);
        ForgetDestroyed();
    }

    static void Queue(LinkedList<PooledObject> queue, PooledObject item)
    {
        item.Place.List?.Remove(item.Place);
        item.WaitsSinceFrame = Clock.Frame;
        queue.AddLast(item.Place);
    }

    SceneObject? Lend(LinkedList<PooledObject> queue, int before)
    {
        var place = queue.First;
        while (place?.Value is { } item && item.WaitsSinceFrame < before)
        {
            place = place.Next;
            if (item.IsDestroyed || item.IsDying)
            {
                queue.Remove(item.Place);
                objects.Remove(item.Object);
            }
            // One whose own flag is on only sleeps with its parent.
            else if (!item.Object.Active)
            {
                // If nobody activates it, it is free again in a later frame.
                Queue(lent, item);
                item.Renew();
                return item.Object;
            }
        }
        return null;
    }
}
