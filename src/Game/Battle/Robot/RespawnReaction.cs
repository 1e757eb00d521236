using System.Collections;
using ActionKit;

namespace Game;

/// <summary>Does something when the robot has come back to life.</summary>
public abstract class RespawnReaction : Script, IBusListener<LevelEvent>
{
    public void OnBusEvent(LevelEvent e)
    {
        if (e.Kind == LevelEventKind.RespawnComplete) OnRespawned();
    }

    protected abstract void OnRespawned();

    protected override void OnActivated() => this.ListenToBus();
}

/// <summary>Clears the air, so that the robot is not shot as it gets up.</summary>
public sealed class DestroyProjectilesOnPlayerRespawn : RespawnReaction
{
    protected override void OnRespawned()
    {
        foreach (var projectile in Objects.All<Projectile>()) projectile.Object.Active = false;
    }
}

/// <summary>Gives the robot a head start on all enemies but the bosses.</summary>
public sealed class FreezeEnemiesOnPlayerRespawn : RespawnReaction
{
    public StatusEffectData StatusEffectData = new();

    internal void Freeze(float seconds)
    {
        if (!ServiceLocator.TryGetManager<StatusEffectsManager>(out var effects))
        {
            CustomDebug.LogWarning("StatusEffectsManager not found");
            return;
        }
        StatusEffectData freeze = new() { EffectType = StatusEffectData.EffectType, Duration = seconds };
        foreach (var enemy in CommonEnemies.Living()) effects.ApplyEffect(enemy.Character, freeze, Object);
    }

    protected override void OnRespawned() => Freeze(StatusEffectData.Duration);
}

/// <summary>
/// Keeps the robot from all harm until it can have walked away: a boss may still stand over it, and whoever is frozen still hurts by touch.
/// </summary>
public sealed class ShelterRobotOnRespawn : RespawnReaction
{
    public required float Seconds;

    float end;

    /// <summary>Seconds for which it still does. The fallen have them all to come.</summary>
    internal float Left => LevelManager.Player is { IsDead: true } ? Seconds : MathF.Max(0, end - Clock.Now);

    /// <summary>For a battle that was left meanwhile. Who still lies there gets it with the revival.</summary>
    internal void Resume(float left)
    {
        if (left <= 0 || CurrentRun.Revivals.IsAwaited) return;
        Objects.First<FreezeEnemiesOnPlayerRespawn>()?.Freeze(left);
        Run(Shelter(left));
    }

    protected override void OnRespawned() => Run(Shelter(Seconds));

    IEnumerator Shelter(float seconds)
    {
        using var shelter = new RobotShelter();
        end = Clock.Now + seconds;
        yield return Wait.Seconds(seconds);
    }
}
