/*
 * Filters trigger touches by layer and passes the other collider's object to whoever listens.
 */
namespace Game;

/// <summary>Tells who walks into its trigger, and out of it.</summary>
public sealed class ObjectDetector : Script
{
    public LayerSet TargetLayers;

    public Signal<SceneObject> ObjectEntered { get; } = new();
    [Dormant] public Signal<SceneObject> ObjectExited { get; } = new();

    protected override void OnTouchBegin(Collider other)
    {
        if (TargetLayers.Has(other.Object.Layer)) ObjectEntered.Raise(other.Object);
    }

    protected override void OnTouchEnd(Collider other)
    {
        // The layer is read again here, so an object that changed layer inside can leave
        // unannounced.
        if (TargetLayers.Has(other.Object.Layer)) ObjectExited.Raise(other.Object);
    }
}
