namespace ActionKit;

/// <summary>An item is being picked; its effect comes right after.</summary>
[Dormant]
public readonly record struct PickEvent(PickableItem Item, SceneObject Picker);
