namespace Screens;

/// <summary>Shows how to walk, until the robot does.</summary>
public sealed class MovementTutorialPopup : ControlLessonPopup
{
    /// <summary>Leads a hand round over the stick, for whoever would drag that.</summary>
    public TrajectoryMovingUIElement MovingPointer = null!;

    /// <summary>Covers everything but the stick.</summary>
    public TutorialTouchBlocker Dimmer = null!;

    TouchJoystick? joystick;

    protected override void OnCreated() => joystick = ControlsManager.FindStick(PlayerControlsType.Movement);

    protected override void OnActivated()
    {
        base.OnActivated();
        ReportStep();
        Objects.First<ControlsManager>()?.SetControlActiveByType(PlayerControlsType.Movement, true);
        joystick?.Get<ShyStick>()?.IsTaught = true;
        joystick?.Dragged.Add(Finish);
    }

    protected override void OnDeactivated()
    {
        base.OnDeactivated();
        joystick.Live()?.Get<ShyStick>()?.IsTaught = false;
        joystick?.Dragged.Remove(Finish);
    }

    protected override void OnFrame(float dt)
    {
        // Keys that were down before it opened drag nothing anew.
        if (joystick.Live() is { IsHeld: false } stick) PointAt(stick.TouchPoint, stick.UiRect.Width / 2 * stick.UiRect.Canvas!.Scale);
        else Finish();
        base.OnFrame(dt);
    }

    /// <summary>In every frame: the window may be resized under it.</summary>
    void PointAt(Vector2 pixel, float radius)
    {
        var centre = Dimmer.UiRect.FromScreen(pixel);
        Dimmer.AllowedClickAreas = [centre];
        Dimmer.Radius = Vector2.Distance(centre, Dimmer.UiRect.FromScreen(pixel + new Vector2(radius, 0)));

        var place = UiRect.Canvas!.FromScreen(pixel);
        bool isThere = MovingPointer.IsMoving && Vector2.Distance(MovingPointer.Transform.Position.XY, place) < 1;
        if (isThere || !MovingPointer.IsRunning) return;
        MovingPointer.ResetMovement();
        MovingPointer.Transform.Position = new(place, 0);
        MovingPointer.UpdateInitialPosition();
        MovingPointer.StartMovement();
    }
}
