namespace Game;

/// <summary>Lets a summoned thing ride on the cargo.</summary>
public sealed class CargoTransformReceiver : Script
{
    public string AbilityId = "";

    /// <summary>Unset, it is the first in the scene.</summary>
    public CargoTransformEmitter? Emitter;

    Transform? seat;

    /// <summary>Takes its seat and keeps it until it goes; false where there is no cargo.</summary>
    public bool AlignToParent()
    {
        if (!seat.IsLive()) seat = (Emitter ??= Objects.First<CargoTransformEmitter>(inactiveToo: true))?.GetQueuedTransform(AbilityId);
        if (!seat.IsLive()) return false;

        if (Object.Parent != seat.Object) Object.SetParent(seat.Object);
        Transform.LocalPosition = Vector3.Zero;
        return true;
    }

    protected override void OnFrame(float dt)
    {
        if (seat.IsLive()) AlignToParent();
    }

    protected override void OnDeactivated()
    {
        if (seat is not null) Emitter.Live()?.Release(AbilityId);
        seat = null;
    }
}
