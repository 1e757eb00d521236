namespace Screens;

/// <summary>Calls the robot to a cargo that waits for it, and to its defence once it sets off.</summary>
public sealed class CargoAlertInvoker : Script
{
    public EnemySpawnContext SpawnContext = null!;
    public CargoPlayerAwaitingObserver PlayerAwaitingObserver = null!;
    public AlertView AlertView = null!;
    public AssetRef<AudioClip> FollowSound, DefenceSound;

    (string Term, AssetRef<AudioClip> Sound)? due;

    protected override void OnActivated()
    {
        PlayerAwaitingObserver.OnPlayerAwaitingStarted += CallToFollow;
        SpawnContext.OnStageChanged += CallToDefence;
    }

    protected override void OnDeactivated()
    {
        PlayerAwaitingObserver.OnPlayerAwaitingStarted -= CallToFollow;
        SpawnContext.OnStageChanged -= CallToDefence;
    }

    // The timeline starts under the loading screen, where nobody would see the banner.
    protected override void OnFrame(float dt)
    {
        if (due is not { } alert) return;
        if (ServiceLocator.TryGetManager(out ApplicationManager? application) && application.IsLoading) return;
        due = null;
        AlertView.Show(Texts.Translate(alert.Term), sound: alert.Sound);
    }

    void CallToFollow() => due = ("follow_cargo", FollowSound);
    void CallToDefence() => due = ("defence_cargo", DefenceSound);
}
