namespace Game;

/// <summary>A button whose target shrinks while it is pressed.</summary>
public sealed class PopButton : Button
{
    public PopButtonTarget? Target;

    public override void OnDown(PointerEvent pointer)
    {
        base.OnDown(pointer);
        if (IsPressed) Target?.OnDown();
    }

    public override void OnUp(PointerEvent pointer)
    {
        base.OnUp(pointer);
        Target?.OnUp();
    }
}
