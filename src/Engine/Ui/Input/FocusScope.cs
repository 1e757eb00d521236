namespace Engine;

/// <summary>Opens the controls below it to arrows and d-pad: for screens and popups, not for a battle, where arrows steer.</summary>
public sealed class FocusScope : Component
{
    /// <summary>The main button. The focus begins there, or without one at the top left.</summary>
    public Control? First;

    /// <summary>Leaves the page. It is the main button only where there is no other.</summary>
    public Control? Exit;

    /// <summary>No button is likelier than the others, so Enter presses none before the focus has been seen.</summary>
    public bool IsOpenChoice;

    /// <summary>
    /// Seconds after which a page that has interrupted the player hears directions, and a press of what <see cref="Control.Costs"/> though
    /// he has not gone to it.
    /// </summary>
    public float Calm = 0.5f;

    /// <summary>It asks for what the hands are doing anyway, as a lesson does, so nothing of it is held back.</summary>
    public bool HearsBusyHands;

    /// <summary>
    /// It opened over a fight because the player asked for it, as for a pause, so what takes nothing hears him at once. But his hands still
    /// walk, and their steps must not lead the ring away.
    /// </summary>
    public bool IsAskedFor;

    readonly List<SceneObject> wayToLast = [];

    /// <summary>What the player chose last with the keys, even if it is gone by now.</summary>
    internal Control? Last { get; private set; }

    /// <summary><see cref="Last"/> was pressed to take something, so the next gift is wanted rather than a neighbour.</summary>
    internal bool IsTaking { get; set; }

    /// <summary>None where the player's hands were free for it.</summary>
    internal Interruption? Interruption { get; private set; }

    /// <summary>The player has moved to it by himself, although it <see cref="Control.IsOnlyByChoice"/>.</summary>
    Control? chosen;

    /// <summary>The pixel on which <see cref="Last"/> was seen last.</summary>
    internal Vector2 Place { get; set; }

    /// <summary>Where to look for what stands in its place: if a whole row or panel went with it, only where that was.</summary>
    internal SceneObject Remains =>
        wayToLast.FindLast(part => part.ActiveInScene) is { } left && left != wayToLast[^1] ? left : Object;

    /// <summary>
    /// It has come by itself, or now shows something else, so the player's hands are still busy with what was there: it hears them once
    /// they have rested. What opens over a fight does so anyway.
    /// </summary>
    public void Interrupt()
    {
        if (HearsBusyHands) return;
        Interruption = new() { HearsSteps = Interruption?.HearsSteps ?? default };
        Forget();
        Intent.Forget();
        Focus.ForgetPointer(this);
    }

    /// <summary>A page that interrupts a walk doesn't take its next steps for a choice, least of all to give something up.</summary>
    internal bool HearsStepTo(Control control) =>
        Interruption?.HearsSteps is not { } heard || (heard.Any && (heard.Grave || !control.IsOnlyByChoice));

    /// <summary>False where the focus must not come by itself.</summary>
    internal bool Welcomes(Control control) => !control.IsOnlyByChoice || control == chosen;

    /// <summary>The player's own step led there.</summary>
    internal void Accept(Control control) => chosen = control.IsOnlyByChoice ? control : null;

    internal void Remember(Control control)
    {
        (Last, IsTaking, Place) = (control, false, control.UiRect.ScreenCentre);
        if (control != chosen) chosen = null;
        wayToLast.Clear();
        for (var part = control.Object.Parent; part is not null && part != Object.Parent; part = part.Parent) wayToLast.Insert(0, part);
    }

    internal void Forget() => (Last, IsTaking, chosen) = (null, false, null);

    protected override void OnActivated() => Focus.Open(this);

    protected override void OnDeactivated()
    {
        Forget();
        Interruption = null;
        Focus.Close(this);
    }
}
