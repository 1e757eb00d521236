/*
 * Queues objects and components for destruction and tears them down. Schedule puts a target with a
 * positive delay in the timed queue and any other live one in pending; RunPending moves what is
 * due across and empties pending. The single-target Now overloads skip null and whatever is
 * already Ending, so a target scheduled twice ends once. Trees go through the array overload,
 * which repeats until Condemn finds nothing new.
 */
namespace Engine;

/// <summary>Ends objects and components: every <c>OnDeactivated</c>, then the life tokens, then every <c>OnDestroyed</c>.</summary>
static class Destruction
{
    static readonly Queue<ILive> pending = [];
    static readonly PriorityQueue<ILive, float> timed = new();
    static bool anyObjectEnded;

    public static void Schedule(ILive? target, float seconds)
    {
        if (!target.IsLive()) return;
        if (seconds > 0)
        {
            // With Clock.Now at 10 and a delay of 2 it falls due at 12; Doomed is not set here.
            timed.Enqueue(target, Clock.Now + seconds);
            return;
        }

        if (target is Component component) component.Doomed = true;
        if (target is SceneObject doomed)
        {
            doomed.Doomed = true;
            doomed.Parent?.Transform.OnChildrenChanged();
        }
        pending.Enqueue(target);
    }

    /// <summary>
    /// Draining until empty also ends, in the same call, what callbacks schedule without delay
    /// meanwhile.
    /// </summary>
    public static void RunPending()
    {
        while (timed.TryPeek(out _, out float due) && due <= Clock.Now) pending.Enqueue(timed.Dequeue());
        while (pending.TryDequeue(out var target))
        {
            Now(target as SceneObject);
            Now(target as Component);
        }

        if (anyObjectEnded) Objects.ForgetDestroyed();
        anyObjectEnded = false;
    }

    public static void Now(SceneObject? root)
    {
        if (root is { Ending: false }) Now([root]);
    }

    public static void Now(Component? component)
    {
        if (component is not { IsDestroyed: false, Ending: false }) return;
        if (component is Transform)
        {
            Log.Error("A transform lives as long as its object.", component);
            return;
        }

        // Comes first because it turns ShouldRun false, which makes Follow deactivate a running
        // component.
        component.Ending = true;
        component.Follow();
        component.End();
        component.IsDestroyed = true;
        component.Object.ComponentList.Remove(component);
    }

    public static void Now(SceneObject[] roots)
    {
        // The callbacks may hang more objects into the dying trees; those end in a further round.
        while (Condemn(roots) is { Count: > 0 } ending)
        {
            Activation.Refresh(roots);

            // Called from inside a deactivation, the flags are down already while some components still run.
            Component[] components = [.. ending.SelectMany(node => node.ComponentList)];
            foreach (var component in components) component.Follow();
            foreach (var node in ending) node.EndLife();
            foreach (var component in components) component.End();
        }

        foreach (var root in roots)
        {
            root.LeaveSiblings();
            MarkDestroyed(root);
        }
        // An object ended outside RunPending stays in the list of Objects, marked destroyed, until
        // the next RunPending sweeps it out.
        anyObjectEnded = true;
    }

    public static void Reset()
    {
        RunPending();
        timed.Clear();
    }

    /// <summary>Marks the trees as ending and gives the objects for which that is new.</summary>
    static List<SceneObject> Condemn(SceneObject[] roots)
    {
        List<SceneObject> ending = [];
        foreach (var root in roots) Visit(root);
        return ending;

        void Visit(SceneObject node)
        {
            // A root with one child gives two objects in the first round; if a callback adds
            // another child, the second round gives only that one and the third none, which stops
            // the loop.
            if (!node.Ending) ending.Add(node);
            node.Ending = true;
            foreach (var child in node.ChildList) Visit(child);
        }
    }

    static void MarkDestroyed(SceneObject node)
    {
        node.IsDestroyed = true;
        foreach (var component in node.ComponentList) component.IsDestroyed = true;
        foreach (var child in node.ChildList) MarkDestroyed(child);
    }
}
