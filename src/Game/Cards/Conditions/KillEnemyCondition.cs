/*
 * Counts deaths heard on the level bus between Apply and Remove, and triggers once the count
 * reaches the current modification's KillsNeed.
 */
using ActionKit;

namespace Game;

/// <summary>Is met whenever the player has made a certain number of kills.</summary>
public sealed class KillEnemyCondition : TriggeredCondition<KillEnemyModification>, IBusListener<LifeEvent>
{
    int kills;

    public override float? Progress => kills;

    public override void Apply() => LevelBus.Add(this);

    public override void Remove() => LevelBus.Remove(this);

    public override void GoOn(float progress, float stays) => kills = (int)progress;

    public void OnBusEvent(LifeEvent e)
    {
        if (e.Kind != LifeEventKind.Death || e.Health.Killer != Killer.Player) return;
        // The layer test comes first, so other victims never reach the increment. With KillsNeed
        // 3, two kills return here and the third resets the count and triggers.
        if (!CurrentModification.TargetLayer.Has(e.Health.Object.Layer) || ++kills < CurrentModification.KillsNeed) return;
        kills = 0;
        Trigger();
    }
}

public sealed class KillEnemyModification
{
    public LayerSet TargetLayer;
    public int KillsNeed = 1;
}
