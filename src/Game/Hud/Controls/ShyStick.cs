namespace Game;

/// <summary>Keeps the stick beside it out of sight, unless the pointer is on it or drags it. Keys work it all the same.</summary>
public sealed class ShyStick : Script
{
    const float FadeSeconds = 0.15f;

    UiGroup group = null!;
    bool isWanted;

    protected override void OnCreated() => (group = GetOrAdd<UiGroup>()).Alpha = 0;

    protected override void OnFrame(float dt)
    {
        // A held button keeps what it began with: one who aims across the stick does not mean it.
        if (!Input.IsDown(Key.MouseLeft) || Input.WasPressed(Key.MouseLeft)) isWanted = UiRect.ContainsScreen(Input.Pointer);
        group.Alpha += (isWanted ? 1 : -1) * Clock.RealDelta / FadeSeconds;
    }
}
