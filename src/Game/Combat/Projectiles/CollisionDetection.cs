namespace Game;

/// <summary>Lets a template react when its object meets something on certain layers.</summary>
public sealed class CollisionDetection : Script
{
    public LayerSet Mask;

    [Dormant] public Signal CollisionEnterEvent { get; } = new();
    public Signal TriggerEnterEvent { get; } = new();

    protected override void OnHitBegin(Contact contact)
    {
        if (Mask.Has(contact.Collider.Object.Layer)) CollisionEnterEvent.Raise();
    }

    protected override void OnTouchBegin(Collider other)
    {
        if (Mask.Has(other.Object.Layer)) TriggerEnterEvent.Raise();
    }
}
