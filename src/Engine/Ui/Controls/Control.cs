namespace Engine;

/// <summary>Something the player works with the pointer. It takes touches on its own rectangle and on the graphics below it.</summary>
public abstract class Control : Component
{
    /// <summary>Off: it does nothing, but still swallows the touch.</summary>
    public bool Interactable = true;

    /// <summary>Off: for the pointer and the keys it is not there.</summary>
    public bool TakesTouches = true;

    /// <summary>A press takes something from the player.</summary>
    public bool Costs;

    /// <summary>
    /// A press spends what is dear, undoes, gives up, or leads off the page. So the focus rests here only while the player has moved it
    /// here himself, and no click counts from a pointer that lay here before; and on a page that has interrupted him the space bar doesn't
    /// press it while his hands still walk.
    /// </summary>
    public bool IsOnlyByChoice;

    /// <summary>Something waits here, or on the page of this tab, to be taken. Then the focus goes on to the next such control.</summary>
    public bool Gives;

    /// <summary>Arrows and d-pad may stop on it, inside a <see cref="FocusScope"/>.</summary>
    public bool Focusable;

    /// <summary>Shows while the pointer or the focus is on it. A button's is faded in by its <see cref="ButtonLook"/>.</summary>
    public UiGroup? Highlight;

    /// <summary>Running and interactable, with no group above that forbids it.</summary>
    public bool Reacts => IsRunning && Interactable && UiGroup.LetsReact(Object);

    /// <summary>A touch on it would arrive: it reacts, is on the screen and is not covered. Keys act only where this holds.</summary>
    public bool IsReachable => Touches.WouldArrive(this, TouchPoint);

    /// <summary>The pixel that a key stands for.</summary>
    public virtual Vector2 TouchPoint => UiRect.ScreenCentre;

    /// <summary>A press takes something of any kind.</summary>
    internal bool MustBeMeant => Costs || IsOnlyByChoice;

    internal Control? Outer => Nearest(Object.Parent);

    public virtual void OnDown(PointerEvent pointer) { }

    /// <summary>Follows every <see cref="OnDown"/>, also when the press is taken away.</summary>
    public virtual void OnUp(PointerEvent pointer) { }

    public virtual void OnClick(PointerEvent pointer) { }

    /// <summary>The pointer or the focus came onto it.</summary>
    public virtual void OnEnter(PointerEvent pointer) => Highlight?.Alpha = 1;

    public virtual void OnExit(PointerEvent pointer) => Highlight?.Alpha = 0;

    internal static Control? Nearest(SceneObject? from)
    {
        for (var node = from; node is not null; node = node.Parent)
            foreach (var component in node.ComponentList)
                if (component is Control { IsRunning: true, TakesTouches: true } control) return control;
        return null;
    }

    /// <summary>Asked without a direction when no control wanted that one.</summary>
    internal virtual bool TakesDrag(Vector2? direction) => false;

    internal virtual void OnDragBegin(PointerEvent pointer) { }
    internal virtual void OnDrag(PointerEvent pointer) { }
    internal virtual void OnDragEnd(PointerEvent pointer) { }

    /// <summary>An arrow while it has the focus; true keeps the focus here.</summary>
    internal virtual bool Nudge(Vector2 direction) => false;

    internal virtual void Tick(float dt) { }

    /// <summary>It or the window is going away: ends whatever is in progress, whoever began it.</summary>
    internal virtual void Interrupt() { }

    internal void Send(Action<Control, PointerEvent> handler, PointerEvent pointer) =>
        Guard.Run(static call => call.handler(call.control, call.pointer), (handler, control: this, pointer), context: this);

    protected override void OnActivated() => UiInput.Running.Add(this);

    protected override void OnDeactivated()
    {
        UiInput.Running.Remove(this);
        Touches.LetGo(this);
        Focus.LetGo(this);
        Interrupt();
    }
}
