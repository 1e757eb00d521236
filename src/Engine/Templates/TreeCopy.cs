/*
 * Outline recursively makes the objects with blank components and maps each source to its copy.
 * Only then does Of fill the components' fields. By that time the map is complete, so references
 * inside the tree lead to the copies.
 */
namespace Engine;

/// <summary>Copies a tree in two passes, so that a reference can point at a part that comes later.</summary>
sealed class TreeCopy
{
    readonly Copier copier = new();
    readonly List<(Component Source, Component Copy)> components = [];

    public static SceneObject Of(SceneObject source)
    {
        var tree = new TreeCopy();
        var root = tree.Outline(source, parent: null);
        foreach (var (from, to) in tree.components) tree.copier.Fill(from, to);
        return root;
    }

    SceneObject Outline(SceneObject source, SceneObject? parent)
    {
        var copy = Objects.New(source.Name, (Transform)Blank(source.Transform), parent);
        copy.Layer = source.Layer;
        copy.Active = source.Active;
        copier.Map(source, copy);

        // The transform already went in through Objects.New.
        foreach (var component in source.ComponentList)
            if (component is not Transform && !component.Doomed) copy.Add(Blank(component));
        foreach (var child in source.ChildList)
            if (!child.Doomed) Outline(child, copy);
        // Inside a Construction the steps wait until the fields are filled; outside one they run
        // at once.
        foreach (var step in source.Wiring ?? []) copy.Wire(step);
        return copy;
    }

    Component Blank(Component source)
    {
        var blank = (Component)Activator.CreateInstance(source.GetType(), nonPublic: true)!;
        copier.Map(source, blank);
        components.Add((source, blank));
        return blank;
    }
}
