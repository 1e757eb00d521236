namespace Game;

/// <summary>The places on the cargo where summoned things ride, one for each ability while they last.</summary>
public sealed class CargoTransformEmitter : Script
{
    public List<Transform> AttachmentPlacements = [];

    /// <summary>For all abilities that come too late for a place of their own.</summary>
    public Transform DefaultPlacement = null!;

    readonly List<string> assignedAbilities = [];

    public Transform GetQueuedTransform(string abilityId)
    {
        if (!assignedAbilities.Contains(abilityId) && assignedAbilities.Count < AttachmentPlacements.Count)
            assignedAbilities.Add(abilityId);
        int place = assignedAbilities.IndexOf(abilityId);
        return place >= 0 ? AttachmentPlacements[place] : DefaultPlacement;
    }
}
