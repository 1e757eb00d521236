/*
 * Ties an animation to a death through a token that exists only while the script is active;
 * deactivation cancels a run still in progress.
 */
using ActionKit;

namespace Game;

/// <summary>Plays an animation after a death, and takes it back for the next life.</summary>
public sealed class DeathPostAnimation : Script
{
    public Health? Health;
    public IObjectAnimation? DeathAnimation;

    CancellationTokenSource? life;

    protected override void OnStarted() => Health?.Died.Add(OnDied);
    protected override void OnDestroyed() => Health?.Died.Remove(OnDied);

    protected override void OnActivated()
    {
        DeathAnimation?.Reset();
        life = new();
    }

    protected override void OnDeactivated()
    {
        life?.Cancel();
        life?.Dispose();
        life = null;
    }

    void OnDied(Health _)
    {
        // The subscription outlasts deactivation, so a death can arrive while there is no token;
        // it then plays nothing.
        if (life is not null) DeathAnimation?.Play(life.Token).Forget();
    }
}
