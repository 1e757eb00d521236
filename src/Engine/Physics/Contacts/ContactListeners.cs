/*
 * Keeps the scripts that override a contact callback and works out, for each contact test, which
 * colliders they hear. Join enrols a script once; Gather then starts a new round, drops scripts
 * that no longer run and stamps each collider it finds with the round's number. Hear compares that
 * stamp, so no lookup is needed.
 */
namespace Engine;

/// <summary>The scripts that override a touch or hit callback, and the colliders they listen to.</summary>
static class ContactListeners
{
    const Callbacks AnyContact =
        Callbacks.TouchBegin | Callbacks.TouchStay | Callbacks.TouchEnd | Callbacks.HitBegin | Callbacks.HitStay | Callbacks.HitEnd;

    static readonly List<Script> scripts = [];
    static long round;

    /// <summary>As of the last <see cref="Gather"/>.</summary>
    public static List<Collider> Colliders { get; } = [];

    /// <summary>The layers of <see cref="Colliders"/>.</summary>
    public static LayerSet Layers { get; private set; }

    public static bool Hear(Collider collider) => collider.HeardIn == round;

    public static void Join(Script script)
    {
        if ((script.Overridden & AnyContact) == 0 || (script.Listed & AnyContact) != 0) return;
        script.Listed |= AnyContact;
        scripts.Add(script);
    }

    public static void Gather()
    {
        round++;
        Colliders.Clear();
        Layers = LayerSet.None;
        foreach (var script in scripts)
        {
            // Clearing the bits lets Join take the script again once it is back; otherwise it
            // would be turned away.
            if (script.IsRunning) Gather(script.Object, carried: false);
            else script.Listed &= ~AnyContact;
        }
        scripts.RemoveAll(static script => !script.IsRunning);
    }

    public static void Reset()
    {
        scripts.Clear();
        Colliders.Clear();
    }

    static void Gather(SceneObject holder, bool carried)
    {
        foreach (var component in holder.ComponentList)
        {
            carried |= component is Body;
            if (component is not Collider { IsRunning: true } collider || Hear(collider)) continue;
            collider.HeardIn = round;
            Colliders.Add(collider);
            Layers |= LayerSet.Of(holder.Layer);
        }

        // Below a Body its scripts hear the children's colliders too, down to a child with a Body
        // of its own.
        if (!carried) return;
        foreach (var child in holder.ChildList)
            if (child.ActiveInScene && child.Get<Body>() is null) Gather(child, carried: true);
    }
}
