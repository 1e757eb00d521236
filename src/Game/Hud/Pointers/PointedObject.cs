namespace Game;

/// <summary>Gives its object an arrow at the edge of the screen while it is out of sight.</summary>
public sealed class PointedObject : Component
{
    public PointType PointType;

    PointersManager? manager;

    public event Action<PointedObject>? OnDisabled;

    protected override void OnActivated()
    {
        if (ServiceLocator.TryGetManager(out manager)) manager.RegisterPointedObject(this);
    }

    protected override void OnDeactivated()
    {
        manager?.UnregisterPointedObject(this);
        OnDisabled?.Invoke(this);
    }
}

/// <summary>Knows all that the player is to be led to.</summary>
public sealed class PointersManager : Script
{
    public PointersConfig Config = new();

    readonly List<PointedObject> pointed = [];

    public IReadOnlyList<PointedObject> PointedObjects => pointed;

    public void RegisterPointedObject(PointedObject target) => pointed.Add(target);
    public void UnregisterPointedObject(PointedObject target) => pointed.Remove(target);
}
