namespace Engine;

/// <summary>Reports a drag across it and moves nothing itself.</summary>
public sealed class DragArea : Control
{
    public Signal Begin { get; } = new();

    /// <summary>How far the pointer moved, in canvas units.</summary>
    public Signal<Vector2> Step { get; } = new();

    /// <summary>Follows every <see cref="Begin"/>.</summary>
    public new Signal End { get; } = new();

    internal override bool TakesDrag(Vector2? direction) => true;
    internal override void OnDragBegin(PointerEvent pointer) => Begin.Raise();
    internal override void OnDrag(PointerEvent pointer) => Step.Raise(pointer.Step / (UiRect.Canvas?.Scale ?? 1));
    internal override void OnDragEnd(PointerEvent pointer) => End.Raise();
}
