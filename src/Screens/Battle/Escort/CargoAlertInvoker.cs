namespace Screens;

/// <summary>Calls the robot to a cargo that waits for it, and to its defence once it sets off.</summary>
public sealed class CargoAlertInvoker(EnemySpawnContext spawns, CargoPlayerAwaitingObserver awaiting, AlertView banner) : Script
{
    (string Term, AssetRef<AudioClip> Sound)? due;

    protected override void OnActivated()
    {
        Listen(awaiting.OnPlayerAwaitingStarted, CallToFollow);
        Listen(spawns.OnStageChanged, CallToDefence);
    }

    // The timeline starts under the loading screen, where nobody would see the banner.
    protected override void OnFrame(float dt)
    {
        if (due is not { } alert || ApplicationManager.HidesScene) return;
        due = null;
        banner.Show(Texts.Translate(alert.Term), alert.Sound);
    }

    void CallToFollow() => due = ("follow_cargo", "sounds/cargo-call");
    void CallToDefence() => due = ("defence_cargo", "sounds/cargo-departs");
}
