namespace Game;

/// <summary>A reward that is earned but waits for its moment. It is given once: then, or when its owner goes, or before a save.</summary>
public sealed class PendingGrant
{
    Action? grant;

    public PendingGrant(Script owner, Action grant)
    {
        this.grant = grant;
        PlayerProfile.Owed.Add(this);
        owner.LifeToken.Register(Give);
    }

    public void Give()
    {
        if (grant is not { } due) return;
        grant = null;
        PlayerProfile.Owed.Remove(this);
        Guard.Run(static give => give(), due);
    }
}
