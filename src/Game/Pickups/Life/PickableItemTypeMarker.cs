namespace Game;

/// <summary>Names the kind of a pickup, for its pool and for the save.</summary>
public sealed class PickableItemTypeMarker : Component
{
    public PickableItemType Type;
}
