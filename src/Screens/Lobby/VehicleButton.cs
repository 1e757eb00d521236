namespace Screens;

/// <summary>Tells the garage of drags across the drag area of its object.</summary>
public sealed class VehicleButton : Script
{
    /// <summary>True when a drag begins, false when it ends.</summary>
    public static Signal<bool> OnVehicleButtonClicked { get; } = new();

    /// <summary>With how far the pointer moved in that step.</summary>
    public static Signal<Vector2> OnVehicleButtonDrag { get; } = new();

    protected override void OnCreated()
    {
        var area = Require<DragArea>();
        area.Begin.Add(() => OnVehicleButtonClicked.Raise(true));
        area.Step.Add(step => OnVehicleButtonDrag.Raise(step));
        area.End.Add(() => OnVehicleButtonClicked.Raise(false));
    }
}
