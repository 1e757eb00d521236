namespace Game;

/// <summary>The places on the cargo where summoned things ride, one for each ability while they last.</summary>
public sealed class CargoTransformEmitter : Script
{
    public List<Transform> AttachmentPlacements = [];

    /// <summary>For all abilities that find no place of their own.</summary>
    public Transform DefaultPlacement = null!;

    readonly Dictionary<string, Transform> taken = [];

    public Transform GetQueuedTransform(string abilityId)
    {
        if (taken.TryGetValue(abilityId, out var own)) return own;
        if (AttachmentPlacements.Find(place => !taken.ContainsValue(place)) is not { } free) return DefaultPlacement;
        return taken[abilityId] = free;
    }

    /// <summary>Its place is free for the next.</summary>
    public void Release(string abilityId) => taken.Remove(abilityId);
}
