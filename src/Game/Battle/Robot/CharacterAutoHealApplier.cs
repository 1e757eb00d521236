using ActionKit;

namespace Game;

/// <summary>Gives the robot a slow regeneration when it spawns.</summary>
public sealed class CharacterAutoHealApplier : Script, IBusListener<LevelEvent>
{
    /// <summary>Seconds between two bursts, and without one after a hit.</summary>
    public const float Beat = 0.5f;

    /// <summary>What each burst gives.</summary>
    public float HealAmount;

    public void OnBusEvent(LevelEvent e)
    {
        if (e.Kind != LevelEventKind.SpawnComplete) return;
        LevelManager.Player?.Object.Add(new HealthRefill { AmountPerBurst = HealAmount, TimeBetweenBursts = Beat, PauseAfterHit = Beat });
    }

    protected override void OnActivated() => this.ListenToBus();
}
