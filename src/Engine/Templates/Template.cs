namespace Engine;

/// <summary>Knows how to build one kind of object; <see cref="Objects.Create"/> asks it to.</summary>
public sealed class Template(Func<SceneObject> build) : Asset
{
    SceneObject? specimen;

    public string Name => Specimen.Name;

    /// <summary>Built once to be looked at: it never wakes, is in no scene and is not found.</summary>
    SceneObject Specimen => specimen ??= Construction.Specimen(build);

    /// <summary>A template whose creations are copies of a live object as it is at their time.</summary>
    public static Template Of(SceneObject source) => new(() => TreeCopy.Of(source)) { specimen = source };

    /// <summary>A component of the root, to read before anything is created.</summary>
    public T? Peek<T>() where T : class => Specimen.Get<T>();

    internal SceneObject Build() => build();
}
