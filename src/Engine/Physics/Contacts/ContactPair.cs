/*
 * Holds one meeting from the search until Contacts announces it, possibly a test later as an ended
 * one. Announce does nothing unless the pair still stands; then Tell gathers the scripts on the
 * collider's object and on its Body's object and calls them.
 */
namespace Engine;

/// <summary>Two colliders that one test found together.</summary>
/// <param name="normal">Out of the second.</param>
readonly struct ContactPair(Collider first, Collider second, Vector3 point, Vector3 normal)
{
    static readonly List<Script> audience = [];

    /// <summary>
    /// Switched off and on again, a collider counts from 1 to 2, so the old pair falls though both
    /// run.
    /// </summary>
    readonly (int, int) activations = (first.Activations, second.Activations);

    public bool IsTouch { get; } = first.IsTrigger || second.IsTrigger;

    public (long, long) Key => KeyOf(first, second);

    /// <summary>Neither has been switched off since.</summary>
    public bool Stands => first.IsRunning && second.IsRunning && activations == (first.Activations, second.Activations);

    /// <summary>
    /// Serials 7 and 3 give (3, 7) whichever comes first.
    /// </summary>
    public static (long, long) KeyOf(Collider a, Collider b) => (Math.Min(a.Serial, b.Serial), Math.Max(a.Serial, b.Serial));

    /// <summary>Tells both sides, also when the first to hear of it switches itself off.</summary>
    public void Announce(Callbacks ofTouch, Callbacks ofHit)
    {
        if (!Stands) return;
        var news = IsTouch ? ofTouch : ofHit;
        Tell(first, news, new(second, point, normal));
        Tell(second, news, new(first, point, -normal));
    }

    static void Tell(Collider collider, Callbacks news, Contact contact)
    {
        if (!ContactListeners.Hear(collider)) return;
        Gather(collider.Object, news);
        if (collider.Body?.Object is { } carrier && carrier != collider.Object) Gather(carrier, news);

        // Gathered before the first call, as a callback may change the components; one switched
        // off meanwhile is skipped.
        foreach (var script in audience)
            if (script.IsRunning) script.Tell(news, contact);
        audience.Clear();
    }

    static void Gather(SceneObject holder, Callbacks news)
    {
        foreach (var component in holder.ComponentList)
            if (component is Script script && (script.Overridden & news) != 0) audience.Add(script);
    }
}
