namespace Screens;

/// <summary>A skill's button for the player to press: a small stick.</summary>
public sealed class DraggableButton : BaseDraggableButton
{
    public required TouchJoystick Joystick;

    /// <summary>Lies on the knob, which shows the frame.</summary>
    internal Image? SkillImage;

    /// <summary>Shown while it is dragged.</summary>
    SceneObject background = null!;

    /// <param name="key">Its key, and the name of its gamepad's button.</param>
    public static SceneObject Build(int slot, (Key Board, string Pad) key)
    {
        const float Size = SkillHud.ButtonSize, Range = 96, ReachRadius = 160, Window = Size * 0.82f;
        var knob = Ui.Icon("skills/frame", Size).Named("Knob").As(out Image frame).Holding(
            Ui.Icon(size: Size * 0.6f).As(out Image icon),
            Ui.Image(Plates.Rounded(Window / 2)).Named("Veil").Tinted(Theme.Ink.WithAlpha(0.62f)).Sized(Window).As(out var veil),
            SkillHud.Shade(Window, radius: Window / 2, darkness: 0.7f).As(out ProgressBar shade),
            Ui.Label(size: Theme.TitleText).As(out Label seconds),
            Keycaps.Letter(key.Board, key.Pad).Pinned(Alignment.BottomRight, x: -18, y: 22));
        var reach = Ui.Image(Plates.Rounded(ReachRadius)).Tinted(Theme.Ink.WithAlpha(0.3f)).Sized(2 * ReachRadius);
        var keys = new SkillKeys { Slot = slot, Reach = RobotSkills.Reach };
        var stick = new TouchJoystick { Knob = knob.UiRect, Range = Range, Keys = keys };

        var button = Ui.Box($"Skill{slot + 1}").Sized(Size).Inactive().Holding(reach, knob).With(stick)
            .With(new JoystickControls { ControlsType = PlayerControlsType.UseSkill, Joystick = stick });
        return button.With(new DraggableButton
        {
            Joystick = stick, KnobImage = frame, SkillImage = icon, background = reach,
            ProgressBar = shade, ProgressText = seconds, Veil = veil,
            ChargedFeedback = button.Playing(
                new PunchFeedback(knob.Transform) { Amount = new(0.3f), Seconds = 0.45f },
                new SoundFeedback("sounds/skill-ready")),
            RefusedFeedback = button.Playing(
                new PunchFeedback(knob.Transform) { Amount = new(-0.2f), Seconds = 0.3f, Swings = 3 },
                new SoundFeedback("sounds/denied") { Volume = 0.5f }),
        });
    }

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
        background.Active = IsInDragState;
    }

    public override void OnPointerUp()
    {
        if (Joystick.WasTakenAway) Cancel();

        // The stick has not told of this frame's move yet, and after a flick of none at all: the aim would be that of the last shot.
        if (IsInDragState) OnPointerDrag(Joystick.Direction);
        base.OnPointerUp();
        background.Active = false;
    }

    protected override void OnCreated()
    {
        background.Active = false;
        ProgressText.Object.Active = false;
    }

    protected override void OnActivated()
    {
        base.OnActivated();
        Listen(Joystick.PointerDown, OnPointerDown);
        Listen(Joystick.Value, OnPointerDrag);
        Listen(Joystick.PointerUp, OnPointerUp);
    }

    protected override void OnDeactivated()
    {
        // Hidden in the middle of a drag, it must not leave the aim lying on the field.
        Joystick.TakeAway();
        base.OnDeactivated();
    }
}
