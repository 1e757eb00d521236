namespace Screens;

/// <summary>A skill's button for the player to press: a small stick.</summary>
public sealed class DraggableButton : BaseDraggableButton
{
    public required TouchJoystick Joystick;

    /// <summary>Shown while it is dragged.</summary>
    public Image? Background;

    /// <summary>Lies on the knob, which shows the frame.</summary>
    public Image? SkillImage;

    public void Initialize(AssetRef<Sprite> knobSprite, Cooldown cooldown, bool isDraggable, CancellationToken cancellation)
    {
        IsDraggable = isDraggable;
        if (!isDraggable) Joystick.Range = 0;
        Bind(knobSprite, cooldown, cancellation);
    }

    public override void OnPointerDrag(Vector2 direction)
    {
        if (!CanUse) Joystick.Reset();
        base.OnPointerDrag(direction);
        Background?.Object.Active = IsInDragState;
    }

    public override void OnPointerUp()
    {
        // The stick has not told of this frame's move yet, and after a flick of none at all: the aim would be that of the last shot.
        if (IsInDragState) OnPointerDrag(Joystick.Direction);
        base.OnPointerUp();
        Background?.Object.Active = false;
    }

    protected override void OnCreated()
    {
        Background?.Object.Active = false;
        ProgressText.Object.Active = false;
    }

    protected override void OnActivated()
    {
        base.OnActivated();
        Joystick.PointerDown.Add(OnPointerDown);
        Joystick.Value.Add(OnPointerDrag);
        Joystick.PointerUp.Add(OnPointerUp);
    }

    protected override void OnDeactivated()
    {
        // Hidden in the middle of a drag, it must not leave the aim lying on the field.
        Joystick.Release();
        Joystick.PointerDown.Remove(OnPointerDown);
        Joystick.Value.Remove(OnPointerDrag);
        Joystick.PointerUp.Remove(OnPointerUp);
        base.OnDeactivated();
    }
}
