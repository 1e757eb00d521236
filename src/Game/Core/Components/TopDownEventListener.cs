using ActionKit;

namespace Game;

/// <summary>Lets a scene answer one kind of level event and one named event without a script of its own.</summary>
public sealed class TopDownEventListener : Script, IBusListener<LevelEvent>, IBusListener<NamedEvent>
{
    public LevelEventKind EventKind;
    public string? GameEventName;

    public Signal LevelEventHeard { get; } = new();
    public Signal GameEventHeard { get; } = new();

    public void OnBusEvent(LevelEvent e)
    {
        if (e.Kind == EventKind) LevelEventHeard.Raise();
    }

    public void OnBusEvent(NamedEvent e)
    {
        if (e.Name == GameEventName) GameEventHeard.Raise();
    }

    protected override void OnActivated() => this.ListenToBus();
}
