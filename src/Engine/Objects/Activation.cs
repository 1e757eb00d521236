namespace Engine;

/// <summary>Wakes trees and puts them to sleep: first every flag, then every <c>OnCreated</c>, then the rest.</summary>
static class Activation
{
    // One stack for all nested calls: each works on the range it pushed, so a pooled object's return makes no garbage.
    static readonly List<Component> changed = [];

    public static void Refresh(SceneObject root) => Refresh(new ReadOnlySpan<SceneObject>(in root));

    public static void Refresh(ReadOnlySpan<SceneObject> roots)
    {
        int first = changed.Count;
        foreach (var root in roots) SetFlags(root);
        int end = changed.Count;
        if (first == end) return;

        // Colliders go first, so that a query in any of the callbacks sees the tree as its flags say.
        for (int i = first; i < end; i++) (changed[i] as Collider)?.Follow();

        foreach (var root in roots)
            if (root.ActiveInScene) Guard.Run(static t => t.OnTreeWaking(), root.Transform, context: root);
        for (int i = first; i < end; i++) changed[i].Create();
        for (int i = first; i < end; i++) changed[i].Follow();
        changed.RemoveRange(first, end - first);
    }

    static void SetFlags(SceneObject node)
    {
        bool awake = node is { Active: true, Held: false, Ending: false } && (node.Parent?.ActiveInScene ?? true);
        if (awake == node.ActiveInScene) return;

        node.ActiveInScene = awake;
        if (!awake) node.Deactivations++;
        changed.AddRange(node.ComponentList);
        foreach (var child in node.ChildList) SetFlags(child);
    }
}
