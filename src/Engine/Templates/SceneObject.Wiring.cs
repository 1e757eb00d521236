namespace Engine;

public sealed partial class SceneObject
{
    internal List<Action<SceneObject>>? Wiring { get; private set; }

    /// <summary>
    /// Connects handlers once the tree stands, and again in each copy. The step must reach everything through the object
    /// it is given: whatever it captures is the original's.
    /// </summary>
    public SceneObject Wire(Action<SceneObject> step)
    {
        (Wiring ??= []).Add(step);
        Construction.Wire(this, step);
        return this;
    }
}
