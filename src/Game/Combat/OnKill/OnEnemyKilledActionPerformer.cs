using ActionKit;

namespace Game;

/// <summary>Something that happens where an enemy was killed.</summary>
public interface IOnEnemyKilledAction
{
    void Perform(Character enemy);
}

/// <summary>Counts the player's kills and performs its action at every so many.</summary>
public sealed class OnEnemyKilledActionPerformer : Script, IBusListener<LifeEvent>
{
    public LayerSet EnemyLayers;

    IOnEnemyKilledAction? action;
    int kills;

    /// <summary>Kills for each action; with 0 or 1 it is every kill.</summary>
    [field: Authored]
    public int DeathToPerform { get; set => field = Math.Max(0, value); }

    public void SetAction(IOnEnemyKilledAction? onKill) => action = onKill;

    public void OnBusEvent(LifeEvent e)
    {
        if (e.Kind != LifeEventKind.Death || e.Health.Killer != Killer.Player || !EnemyLayers.Has(e.Health.Object.Layer)) return;
        if (++kills < DeathToPerform || e.Health.Character is not { } enemy) return;

        kills = 0;
        action?.Perform(enemy);
    }

    protected override void OnActivated() => this.ListenToBus();
}
