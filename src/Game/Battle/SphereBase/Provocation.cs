using ActionKit;

namespace Game;

/// <summary>Enemies that go for the base turn on a robot that shoots them, so it can draw them away.</summary>
public sealed class Provocation : Script, IBusListener<DamageTakenEvent>
{
    public LayerSet Enemies;

    public void OnBusEvent(DamageTakenEvent e)
    {
        if (!Enemies.Has(e.Health.Object.Layer) || LevelManager.Player is not { IsDead: false } robot || e.Instigator != robot.Object) return;
        e.Health.Get<Brain>()?.Target = robot.Transform;
    }

    protected override void OnActivated() => LevelBus.Add(this);
    protected override void OnDeactivated() => LevelBus.Remove(this);
}
