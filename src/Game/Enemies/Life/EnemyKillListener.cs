/*
 * Listens on the level bus between Enable and Disable, and passes on the player's kills with the
 * type and tier from the enemy's marker.
 */
using ActionKit;

namespace Game;

/// <summary>Reports each enemy that the player kills.</summary>
public sealed class EnemyKillListener(LayerSet enemyMask, Action<LifeEvent, ConcreteEnemyType, TierType> onEnemyKilled)
    : IBusListener<LifeEvent>
{
    public void Enable() => LevelBus.Add(this);
    public void Disable() => LevelBus.Remove(this);

    public void OnBusEvent(LifeEvent e)
    {
        // CommonEnemies.Kill sets Killer.NonPlayer first, so its victims end here.
        if (e is not { Kind: LifeEventKind.Death, Health.Killer: Killer.Player } || !enemyMask.Has(e.Health.Object.Layer)) return;
        if (e.Health.Get<EnemyTypeMarker>() is { } marker) onEnemyKilled(e, marker.Type, marker.Tier);
    }
}
