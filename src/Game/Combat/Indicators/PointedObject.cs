/*
 * Registers with the PointersManager on activation and, on deactivation, hands back the id it got
 * before telling its listeners.
 */
namespace Game;

/// <summary>Has an arrow lead to its object while that is out of sight.</summary>
public sealed class PointedObject : Script
{
    public PointType PointType;

    public Signal<PointedObject> OnDisabled { get; } = new();

    /// <summary>
    /// Stays 0 until a manager gives one, counting from 1; deactivation leaves the old value.
    /// </summary>
    public int Id { get; private set; }

    public void ChangePointType(PointType type) => PointType = type;

    protected override void OnActivated()
    {
        if (ServiceLocator.TryGetManager(out PointersManager? pointers)) Id = pointers.RegisterPointedObject(this);
    }

    protected override void OnDeactivated()
    {
        if (ServiceLocator.TryGetManager(out PointersManager? pointers)) pointers.UnregisterPointedObject(this, Id);
        OnDisabled.Raise(this);
    }
}
