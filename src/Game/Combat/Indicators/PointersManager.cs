namespace Game;

/// <summary>Knows the objects to which an arrow at the screen's edge leads.</summary>
public sealed class PointersManager : Script
{
    public PointersConfig Config = new();

    readonly List<PointedObject> pointed = [];
    readonly Stack<int> freed = [];
    int nextId = 1;

    public IReadOnlyList<PointedObject> PointedObjects => pointed;

    /// <summary>Returns its id: the one freed last, or else a new one.</summary>
    public int RegisterPointedObject(PointedObject target)
    {
        pointed.Add(target);
        return freed.TryPop(out int id) ? id : nextId++;
    }

    public void UnregisterPointedObject(PointedObject target, int id)
    {
        if (!pointed.Exists(listed => listed.Id == id)) return;

        pointed.Remove(target);
        if (!freed.Contains(id)) freed.Push(id);
    }
}
