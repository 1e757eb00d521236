namespace Screens;

/// <summary>A button that does as another control would, wherever that one lies.</summary>
public sealed class TranslatingButton : Button
{
    ButtonWrapper? target;

    public void SetTargetButton(ButtonWrapper? wrapper) => target = wrapper;

    /// <summary>A key that is drawn on the covered button goes on working.</summary>
    internal void TakeKeysOf(Button covered) => Get<ButtonKeys>()?.Keys = covered.Get<ButtonKeys>()?.Keys ?? [];

    public override void OnClick(PointerEvent pointer)
    {
        base.OnClick(pointer);
        target?.OnClick(pointer);
    }

    public override void OnDown(PointerEvent pointer)
    {
        base.OnDown(pointer);
        target?.OnDown(pointer);
    }

    public override void OnUp(PointerEvent pointer)
    {
        base.OnUp(pointer);
        target?.OnUp(pointer);
    }

    public override void OnEnter(PointerEvent pointer)
    {
        base.OnEnter(pointer);
        target?.OnEnter(pointer);
    }

    public override void OnExit(PointerEvent pointer)
    {
        base.OnExit(pointer);
        target?.OnExit(pointer);
    }
}
