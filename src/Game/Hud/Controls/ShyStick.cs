namespace Game;

/// <summary>Keeps the stick on this object out of sight, unless the pointer is on it or drags it. Keys work it all the same.</summary>
public sealed class ShyStick : Script
{
    const float FadeSeconds = 0.15f;

    UiGroup group = null!;
    bool isWanted;

    /// <summary>A lesson shows it to whoever plays with the mouse.</summary>
    public bool IsTaught { get; set; }

    protected override void OnCreated() => (group = GetOrAdd<UiGroup>()).Alpha = 0;

    protected override void OnFrame(float dt)
    {
        // Not judged anew during a drag: the stick stays while it is dragged, and stays away when the aim crosses it.
        if (!Input.IsDown(Key.MouseLeft) || Input.WasPressed(Key.MouseLeft)) isWanted = UiRect.ContainsScreen(Input.Pointer);
        group.Alpha += (isWanted || IsTaught && Input.Device == InputDevice.Mouse ? 1 : -1) * Clock.RealDelta / FadeSeconds;
    }
}
