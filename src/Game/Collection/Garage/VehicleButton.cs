namespace Game;

/// <summary>Tells the garage of drags across the drag area of its object.</summary>
public sealed class VehicleButton : Script
{
    /// <summary>True when a drag begins, false when it ends.</summary>
    public static event Action<bool>? OnVehicleButtonClicked;

    /// <summary>With how far the pointer moved in that step.</summary>
    public static event Action<Vector2>? OnVehicleButtonDrag;

    protected override void OnCreated()
    {
        var area = Require<DragArea>();
        area.Begin.Add(() => OnVehicleButtonClicked?.Invoke(true));
        area.Step.Add(step => OnVehicleButtonDrag?.Invoke(step));
        area.End.Add(() => OnVehicleButtonClicked?.Invoke(false));
    }
}
