/*
 * Keeps a set of living characters from the bus, where a revival adds one and a death removes it,
 * and on each update kills those at or below the minimum height.
 */
using ActionKit;

namespace Game;

/// <summary>Kills whoever falls off the world, as nobody's kill.</summary>
public sealed class CharacterHeightObserver : UpdatedScript, IBusListener<LifeEvent>
{
    const float MinimumHeight = -15;

    readonly HashSet<Health> observed = [];
    readonly List<Health> lost = [];

    public void OnBusEvent(LifeEvent e)
    {
        // A death is taken from anything, but only a health with a character is added.
        if (e.Kind == LifeEventKind.Death) observed.Remove(e.Health);
        else if (e.Kind != LifeEventKind.Revive) throw new ArgumentOutOfRangeException(nameof(e), e.Kind, "Expected a death or a revival.");
        else if (e.Health.Character is not null) observed.Add(e.Health);
    }

    public override void CustomUpdate(float deltaTime)
    {
        // Destroyed ones go first, since the loop below reads their transforms.
        observed.RemoveWhere(static health => health.IsDestroyed);

        // First found, then killed: a death changes the set.
        lost.Clear();
        foreach (var health in observed)
            if (health.IsRunning && health.Transform.Position.Y <= MinimumHeight) lost.Add(health);

        foreach (var health in lost)
        {
            // Set before the kill, so that the death already finds its killer.
            health.Killer = Killer.NonPlayer;
            health.Kill();
        }
    }

    protected override void OnActivated()
    {
        base.OnActivated();
        this.ListenToBus();
    }
}
