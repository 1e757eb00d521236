namespace Engine;

public sealed partial class SceneObject
{
    /// <summary>The transform of an object that must be part of the UI.</summary>
    public UiRect UiRect => Transform as UiRect ?? throw new ContentException($"Object \"{this}\": expected a UI rectangle.");
}

public abstract partial class Component
{
    /// <inheritdoc cref="SceneObject.UiRect"/>
    public UiRect UiRect => Object.UiRect;
}
