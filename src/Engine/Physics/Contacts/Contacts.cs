/*
 * Compares the pairs of this contact test with those of the last to tell begin, stay and end. Test
 * swaps the two dictionaries, has ContactListeners gather who is heard, sweeps the fast colliders,
 * then looks around each heard one and announces last, when both sets are complete. Follow puts a
 * collider on the sweep list and sets where its way begins.
 */
namespace Engine;

/// <summary>Finds who touches whom and tells the scripts. The search starts from those who listen, so all others cost nothing.</summary>
static class Contacts
{
    /// <summary>Solids are against each other across their skins; no two skins together count as thicker than this.</summary>
    const float ThickestSkins = 0.2f;

    static readonly List<Collider> fast = [];

    // Only ever filled and cleared, so they give their pairs in the order found.
    static Dictionary<(long, long), ContactPair> current = [], previous = [];

    public static int TestedInFrame { get; private set; }

    /// <summary>Tests a collider along its way from here: once, or again and again if it is fast.</summary>
    public static void Follow(Collider collider)
    {
        collider.LastTested = collider.Transform.Position;
        if (!collider.IsFollowed) fast.Add(collider);
        collider.IsFollowed = true;
    }

    public static void Test()
    {
        TestedInFrame = Clock.Frame;
        (previous, current) = (current, previous);
        current.Clear();

        ContactListeners.Gather();
        foreach (var collider in fast) FindAlongWay(collider);
        fast.RemoveAll(static collider => !collider.IsFollowed);
        foreach (var collider in ContactListeners.Colliders) FindAround(collider);

        Announce();
    }

    public static void Reset()
    {
        ContactListeners.Reset();
        fast.Clear();
        current.Clear();
        previous.Clear();
        TestedInFrame = 0;
    }

    static void FindAlongWay(Collider collider)
    {
        // One that is not fast gets this single sweep and then leaves the list.
        collider.IsFollowed = collider.IsRunning && collider.IsFast;
        if (!collider.IsRunning) return;

        var from = collider.LastTested;
        collider.LastTested = collider.Transform.Position;
        bool heard = ContactListeners.Hear(collider);
        // When nobody hears the collider itself, only layers with heard colliders can matter.
        var mask = Physics.Layers.Touching(collider.Object.Layer) & (heard ? LayerSet.All : ContactListeners.Layers);
        if (mask == LayerSet.None) return;

        foreach (var hit in Physics.Traced(collider, from, mask, triggers: true))
        {
            // Distance 0 means it touched at the start already. If that pair is known, FindAround
            // decides whether it still touches; noting it here would delay its end.
            bool leftBehind = hit.Distance == 0 && Lasted(ContactPair.KeyOf(collider, hit.Collider));
            if (!leftBehind && (heard || ContactListeners.Hear(hit.Collider))) Note(collider, hit.Collider, hit.Point, hit.Normal);
        }
    }

    static void FindAround(Collider collider)
    {
        collider.Refresh();
        var area = collider.IsTrigger ? collider.Extent : collider.Extent.Grown(ThickestSkins);
        foreach (var other in Broadphase.Near(area, Physics.Layers.Touching(collider.Object.Layer)))
        {
            if (other == collider) continue;
            float reach = collider.IsTrigger || other.IsTrigger ? 0 : collider.Skin + other.Skin;
            // A mesh's Shape is only its bounding box, so the mesh is asked for the gap to its
            // triangles and the answer turned round.
            var gap = collider is MeshCollider ? collider.GapFrom(other.Shape, reach).Reversed() : other.GapFrom(collider.Shape, reach);
            if (gap.Distance <= reach) Note(collider, other, gap.Point, gap.Normal);
        }
    }

    static void Note(Collider collider, Collider other, Vector3 point, Vector3 normal)
    {
        if (collider.Object == other.Object || collider.Body is { } body && body == other.Body) return;
        var pair = new ContactPair(collider, other, point, normal);
        // The first find stays: a sweep's point and normal win over those of FindAround, and a
        // pair met from both sides counts once.
        current.TryAdd(pair.Key, pair);
    }

    static bool Lasted((long, long) key) => previous.TryGetValue(key, out var pair) && pair.Stands;

    static void Announce()
    {
        // A pair that turned from touch to hit, or back, ends in its old kind here and begins in
        // the new one below.
        foreach (var (key, pair) in previous)
            if (!current.TryGetValue(key, out var now) || now.IsTouch != pair.IsTouch) pair.Announce(Callbacks.TouchEnd, Callbacks.HitEnd);

        foreach (var (key, pair) in current)
        {
            if (Lasted(key) && previous[key].IsTouch == pair.IsTouch) pair.Announce(Callbacks.TouchStay, Callbacks.HitStay);
            else pair.Announce(Callbacks.TouchBegin, Callbacks.HitBegin);
        }
    }
}
