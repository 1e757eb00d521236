using System.Collections;
using ActionKit;

namespace Game;

/// <summary>Loses the battle a moment after the robot's death, in a scene that offers no revival.</summary>
public sealed class DefeatOnDeath : Script, IBusListener<LevelEvent>
{
    public ArcadeModeContext Outcome = null!;
    /// <summary>Seconds in which the player sees what happened.</summary>
    public float Delay = 2;

    public void OnBusEvent(LevelEvent e)
    {
        if (e.Kind == LevelEventKind.PlayerDeath) Run(Lose());
    }

    protected override void OnActivated() => LevelBus.Add(this);
    protected override void OnDeactivated() => LevelBus.Remove(this);

    IEnumerator Lose()
    {
        yield return Wait.Seconds(Delay);
        Outcome.TriggerLose();
    }
}
