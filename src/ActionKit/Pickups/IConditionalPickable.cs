namespace ActionKit;

/// <summary>An item that is not always of use. A magnet leaves it lying while it says no.</summary>
public interface IConditionalPickable
{
    bool SatisfyPickupCondition(SceneObject picker);
}
