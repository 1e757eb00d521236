namespace Game;

/// <summary>A reward that is earned but waits for its moment. It is given once: then, or when its owner goes, or the game quits.</summary>
public sealed class PendingGrant
{
    readonly ApplicationManager application = ServiceLocator.GetManager<ApplicationManager>();
    Action? grant;

    public PendingGrant(Script owner, Action grant)
    {
        this.grant = grant;
        PlayerProfile.RewardsOnTheirWay.Add(this);
        application.OnBeforeApplicationQuit += GiveAll;
        application.OnPauseStatusChanged += GiveOnPause;
        owner.LifeToken.Register(Give);
    }

    public void Give()
    {
        if (grant is not { } due) return;
        grant = null;
        PlayerProfile.RewardsOnTheirWay.Remove(this);
        application.OnBeforeApplicationQuit -= GiveAll;
        application.OnPauseStatusChanged -= GiveOnPause;
        Guard.Run(static give => give(), due);
    }

    // One grant can begin another, as when a robot's cards go to the chest stage. That one has missed the event.
    static void GiveAll()
    {
        while (PlayerProfile.RewardsOnTheirWay.OfType<PendingGrant>().FirstOrDefault() is { } next) next.Give();
    }

    // A game that loses the focus saves, and may never be resumed: that save must not hold the price without the reward.
    static void GiveOnPause(bool paused)
    {
        if (paused) GiveAll();
    }
}
