/*
 * Hands the five pointer events it receives on to the button given at construction, unchanged, and
 * keeps no other state.
 */
namespace Game;

public sealed class SimpleButtonWrapper(Button button) : ButtonWrapper
{
    public override void OnClick(PointerEvent pointer) => button.OnClick(pointer);
    public override void OnDown(PointerEvent pointer) => button.OnDown(pointer);
    public override void OnUp(PointerEvent pointer) => button.OnUp(pointer);
    public override void OnEnter(PointerEvent pointer) => button.OnEnter(pointer);
    public override void OnExit(PointerEvent pointer) => button.OnExit(pointer);
}
