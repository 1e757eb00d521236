namespace Screens;

/// <summary>Takes over what the pointer does to a <see cref="TranslatingButton"/>.</summary>
public abstract class ButtonWrapper
{
    public abstract void OnClick(PointerEvent pointer);
    public abstract void OnDown(PointerEvent pointer);
    public abstract void OnUp(PointerEvent pointer);
    public abstract void OnEnter(PointerEvent pointer);
    public abstract void OnExit(PointerEvent pointer);
}

/// <summary>A stick only knows the finger that holds it.</summary>
public sealed class TouchJoystickWrapper(TouchJoystick joystick) : ButtonWrapper
{
    public override void OnClick(PointerEvent pointer) { }
    public override void OnDown(PointerEvent pointer) => joystick.OnDown(pointer);

    // What was pressed lies over the stick, which would take itself for covered.
    public override void OnUp(PointerEvent pointer) => joystick.Release();

    public override void OnEnter(PointerEvent pointer) { }
    public override void OnExit(PointerEvent pointer) { }
}
