using System.Runtime.InteropServices;

namespace ActionKit;

/// <summary>Lies on the field with a trigger and is picked, once a life, by the player who touches it.</summary>
public class PickableItem : Script
{
    public FeedbackPlayer? PickedFeedback;

    static readonly List<PickableItem> lying = [];

    /// <summary>All on the field.</summary>
    public static ReadOnlySpan<PickableItem> Lying => CollectionsMarshal.AsSpan(lying);

    /// <summary>Who is about to pick it.</summary>
    public SceneObject? CollidingObject { get; set; }

    public bool IsPicked { get; private set; }

    /// <summary>Lets <see cref="CollidingObject"/> pick it, if it may.</summary>
    public void PickItem()
    {
        if (IsPicked || CollidingObject is not { } picker || !CheckIfPickable()) return;
        IsPicked = true;
        PickedFeedback.Live()?.Play();
        LevelBus.Raise(new PickEvent(this, picker));
        Guard.Run(static call => call.item.Pick(call.picker), (item: this, picker), context: this);
        Object.Active = false;
    }

    /// <summary>As it stands: only a living player.</summary>
    public virtual bool CheckIfPickable() =>
        CollidingObject?.Get<Character>() is { Kind: CharacterKind.Player, PicksUp: true } character
            && character.Health is not { IsDead: true };

    /// <summary>What the item does for its picker.</summary>
    protected virtual void Pick(SceneObject picker) { }

    protected override void OnTouchBegin(Collider other)
    {
        CollidingObject = other.Object;
        PickItem();
    }

    // An item that arrived while it was of no use would otherwise stay inside the robot for good.
    protected override void OnTouchStay(Collider other) => OnTouchBegin(other);

    protected override void OnActivated()
    {
        lying.Add(this);
        IsPicked = false;
        CollidingObject = null;
    }

    protected override void OnDeactivated() => lying.Remove(this);
}
