/*
 * Compares the layer of the other collider's object with the target layers and passes that object
 * to the listeners; contacts on other layers raise nothing.
 */
namespace Game;

/// <summary>Tells who walks into its trigger, and out of it.</summary>
public sealed class ObjectDetector : Script
{
    public LayerSet TargetLayers;

    public event Action<SceneObject>? ObjectEntered;
    [Dormant] public event Action<SceneObject>? ObjectExited;

    protected override void OnTouchBegin(Collider other)
    {
        if (TargetLayers.Has(other.Object.Layer)) ObjectEntered?.Invoke(other.Object);
    }

    protected override void OnTouchEnd(Collider other)
    {
        if (TargetLayers.Has(other.Object.Layer)) ObjectExited?.Invoke(other.Object);
    }
}
